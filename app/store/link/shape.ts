import type { DirectiveNode, FieldNode, FragmentDefinitionNode, SelectionSetNode } from 'graphql';

type Data = Record<string, unknown>;
export type TypePatchers = Record<string, (answer: Data) => Data>;

export const directive = (field: FieldNode, name: string) =>
  field.directives?.find((entry) => entry.name.value === name);

export function textArgument(node: DirectiveNode | undefined, name: string): string | undefined {
  const value = node?.arguments?.find((argument) => argument.name.value === name)?.value;
  return value?.kind === 'StringValue' ? value.value : undefined;
}

/** "[Appointment]" names the type of a list's entries. */
const bareType = (type: string | undefined) => type?.replace(/^\[|\]$/g, '');
const isListType = (type: string | undefined) => type?.startsWith('[');
const isEmpty = (value: unknown) => typeof value === 'object' && !Object.keys(value ?? {}).length;

/**
 * Brings a server's answer into the form that a selection asks for. A selected field that the
 * answer lacks is stored as empty: otherwise the cache would count the whole record as missing.
 */
export class AnswerShaper {
  constructor(
    private readonly fragments: Record<string, FragmentDefinitionNode>,
    private readonly typePatchers: TypePatchers,
  ) {}

  shape(value: unknown, field: FieldNode, type: string | undefined): unknown {
    if (value === undefined || value === null) return null;
    if (!field.selectionSet) return value;
    if (Array.isArray(value)) {
      const entries = value.map((entry) => this.shape(entry, field, bareType(type)));
      return entries.filter((entry) => entry !== null);
    }
    if (isListType(type)) {
      // No screen could tell such an answer from an empty list.
      if (!isEmpty(value)) throw new Error(`The answer for ${field.name.value} is no list`);
      return [];
    }
    if (typeof value !== 'object') return null;
    const typeName = bareType(type);
    const patch = typeName ? this.typePatchers[typeName] : undefined;
    const record = patch ? patch(value as Data) : (value as Data);
    const shaped: Data = { __typename: typeName ?? record.__typename ?? null };
    this.select(record, field.selectionSet, shaped);
    return shaped;
  }

  private select(record: Data, selectionSet: SelectionSetNode, into: Data) {
    for (const selection of selectionSet.selections) {
      if (selection.kind === 'FragmentSpread') {
        const fragment = this.fragments[selection.name.value];
        if (fragment) this.select(record, fragment.selectionSet, into);
      } else if (selection.kind === 'InlineFragment') {
        this.select(record, selection.selectionSet, into);
      } else if (selection.name.value !== '__typename') {
        const type = textArgument(directive(selection, 'type'), 'name');
        into[selection.alias?.value ?? selection.name.value] = this.shape(
          record[selection.name.value],
          selection,
          type,
        );
      }
    }
  }
}
