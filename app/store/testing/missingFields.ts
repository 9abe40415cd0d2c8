/*
 * Compares a REST answer with the selection of a GraphQL document and lists the paths of absent
 * fields. `listMissingFields` picks the request's field, then `listMissing` walks down selection
 * and answer together. Only a missing key counts: a field that is present with null is not
 * reported.
 */
import type { DocumentNode } from '@apollo/client';
import type { FieldNode, OperationDefinitionNode, SelectionSetNode } from 'graphql';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

function listMissing(answer: unknown, selection: SelectionSetNode, path: string): string[] {
  // The first element stands for the whole list. An empty list gives `undefined` here, for which
  // nothing is reported.
  if (Array.isArray(answer)) return listMissing(answer[0], selection, `${path}[0]`);
  if (!isRecord(answer)) return [];
  // Expects plain fields: a fragment would break the cast, and an alias is ignored in favour of
  // the field's own name.
  return (selection.selections as FieldNode[]).flatMap(({ name, selectionSet }) => {
    if (name.value === 'NoResponse') return [];
    // If the first service has `schedules: [{ id: 1 }]`, the result includes
    // `getServicesList[0].schedules[0].name`.
    if (!(name.value in answer)) return [`${path}.${name.value}`];
    return selectionSet
      ? listMissing(answer[name.value], selectionSet, `${path}.${name.value}`)
      : [];
  });
}

/** The fields that a document of one request asks for and the server's answer doesn't have. */
export function listMissingFields(document: DocumentNode, answer: unknown) {
  // Only the first field of the first definition is looked at, so a fragment must not come first.
  const operation = document.definitions[0] as OperationDefinitionNode;
  const field = operation.selectionSet.selections[0] as FieldNode;
  return field.selectionSet ? listMissing(answer, field.selectionSet, field.name.value) : [];
}
