import type { DocumentNode, OperationVariables } from '@apollo/client';
import { argumentsObjectFromField, getMainDefinition } from '@apollo/client/utilities/internal';
import type { FieldNode, OperationDefinitionNode } from 'graphql';

import { fillPath } from '../link/path';
import { directive, isSet, textArgument } from '../link/shape';

/**
 * What an answer is about, and what a mutation changes: their REST directives say it by `about` and
 * `changes`. What no mutation changes needs none.
 */
const SUBJECTS = [
  /** The profile, with its rights and settings. */
  'account',
  'alerts',
  'conversations',
  /** With the AI notes. */
  'episodes',
  /** With their files. */
  'patients',
  'payments',
  'reviews',
  /** With their hours, exceptions, channels and colours. */
  'schedules',
  'templates',
  /** With what else stands in the calendar: blocks and reminders. */
  'visits',
] as const;

export type Subject = (typeof SUBJECTS)[number];

const isSubject = (name: string): name is Subject => SUBJECTS.includes(name as Subject);

const fieldsOf = (document: DocumentNode) =>
  (getMainDefinition(document) as OperationDefinitionNode).selectionSet.selections as FieldNode[];

/** Reads "visits patients" from a document. */
export function readSubjects(document: DocumentNode, argument: 'about' | 'changes'): Subject[] {
  const names = fieldsOf(document).flatMap(
    (field) => textArgument(directive(field, 'rest'), argument)?.split(' ') ?? [],
  );
  return names.map((name) => {
    if (!isSubject(name)) throw new Error(`No data is called "${name}"`);
    return name;
  });
}

/** Whether the server's answer follows a change only after that time. */
export const isLagging = (document: DocumentNode) =>
  fieldsOf(document).some((field) => isSet(directive(field, 'rest'), 'lags'));

/** Where on the server the data of a document is; the marketplace's have no address of their own. */
export const readAddresses = (document: DocumentNode, variables: OperationVariables = {}) =>
  fieldsOf(document).flatMap((field) => {
    const path = textArgument(directive(field, 'rest'), 'path');
    const args = argumentsObjectFromField(field, variables) ?? {};
    return path ? fillPath(path, args as OperationVariables) : [];
  });

export const isDeletion = (document: DocumentNode) =>
  fieldsOf(document).some((field) => textArgument(directive(field, 'rest'), 'method') === 'DELETE');
