import type { DirectiveNode, FieldNode, FragmentDefinitionNode, SelectionSetNode } from 'graphql';

type Data = Record<string, unknown>;
export type TypePatchers = Record<string, (answer: Data) => Data>;

export const directive = (field: FieldNode, name: string) =>
  field.directives?.find((entry) => entry.name.value === name);

export function textArgument(node: DirectiveNode | undefined, name: string): string | undefined {
  const value = node?.arguments?.find((argument) => argument.name.value === name)?.value;
  return value?.kind === 'StringValue' ? value.value : undefined;
}

/** Whether a directive says so: "nullable: true". */
export const isSet = (node: DirectiveNode | undefined, name: string) =>
  Boolean(
    node?.arguments?.some(
      (argument) =>
        argument.name.value === name &&
        argument.value.kind === 'BooleanValue' &&
        argument.value.value,
    ),
  );

/** "[Appointment]" names the type of a list's entries. */
const bareType = (type: string | undefined) => type?.replace(/^\[|\]$/g, '');
const isListType = (type: string | undefined) => type?.startsWith('[');

const isNothing = (value: unknown) => value === undefined || value === null;
const isEmpty = (value: unknown) => typeof value === 'object' && !Object.keys(value ?? {}).length;
/** A bare number, text or boolean stands for a record that has only an `id`. */
const isBare = (value: unknown) => !isNothing(value) && typeof value !== 'object';
const isRecord = (value: unknown): value is Data =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Brings a server's answer into the form that a selection asks for. A selected field that the
 * answer lacks is stored as empty: otherwise the cache would count the whole record as missing.
 */
export class AnswerShaper {
  constructor(
    private readonly fragments: Record<string, FragmentDefinitionNode>,
    private readonly typePatchers: TypePatchers,
  ) {}

  /**
   * The whole answer to a field with a REST directive. No screen could tell another kind of data from a
   * practice without any, so that fails, unless it answers a change, which has been made by then.
   * `undefined` is the status "No content".
   */
  shapeAnswer(value: unknown, field: FieldNode, isChange: boolean) {
    const rest = directive(field, 'rest');
    const type = textArgument(rest, 'type');
    if (value === undefined && isListType(type)) return [];
    if (!isChange) {
      const isAbsent = isNothing(value) || isEmpty(value);
      if (isAbsent && isSet(rest, 'nullable')) return isListType(type) ? [] : null;
      if (!this.isAskedFor(value, field, type)) {
        throw new Error(`The answer for ${field.name.value} is of another kind`);
      }
    }
    return this.shape(isBare(value) ? { id: value } : value, field, type);
  }

  private isAskedFor(value: unknown, field: FieldNode, type: string | undefined): boolean {
    if (!field.selectionSet) return true;
    if (isListType(type)) {
      const isEntry = (entry: unknown) => this.isAskedFor(entry, field, bareType(type));
      return Array.isArray(value) && value.every((entry) => isNothing(entry) || isEntry(entry));
    }
    const names = this.fieldsOf(field.selectionSet).map(({ name }) => name.value);
    if (isBare(value)) return names.every((name) => name === 'id');
    return isRecord(value) && names.some((name) => name in value);
  }

  private shape(value: unknown, field: FieldNode, type: string | undefined): unknown {
    if (isNothing(value)) return null;
    if (!field.selectionSet) return value;
    if (Array.isArray(value)) {
      const entries = value.map((entry) => this.shape(entry, field, bareType(type)));
      return entries.filter((entry) => entry !== null);
    }
    if (isListType(type)) {
      if (!isEmpty(value)) throw new Error(`The answer for ${field.name.value} is no list`);
      return [];
    }
    if (!isRecord(value)) return null;
    const typeName = bareType(type);
    const patch = typeName ? this.typePatchers[typeName] : undefined;
    const record = patch ? patch(value) : value;
    const shaped: Data = { __typename: typeName ?? record.__typename ?? null };
    for (const selected of this.fieldsOf(field.selectionSet)) {
      shaped[selected.alias?.value ?? selected.name.value] = this.shape(
        record[selected.name.value],
        selected,
        textArgument(directive(selected, 'type'), 'name'),
      );
    }
    return shaped;
  }

  /** Those of its fragments included. */
  private fieldsOf({ selections }: SelectionSetNode): FieldNode[] {
    return selections.flatMap((selection) => {
      if (selection.kind === 'Field') return selection.name.value === '__typename' ? [] : selection;
      const part =
        selection.kind === 'FragmentSpread' ? this.fragments[selection.name.value] : selection;
      return part ? this.fieldsOf(part.selectionSet) : [];
    });
  }
}
