import type { DocumentNode, OperationVariables } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities/internal';
import type { OperationDefinitionNode } from 'graphql';

import { whenLeaving } from '@/core/forgetting';

import { getLastChange, untilKnown } from './changes';

const toQuestion = (document: DocumentNode, variables: OperationVariables = {}) => {
  const { name } = getMainDefinition(document) as OperationDefinitionNode;
  return `${name?.value} ${JSON.stringify(variables)}`;
};

/** The last change that each answer knows of, by what was asked. */
const known = new Map<string, number>();
whenLeaving('doctor', () => known.clear());

/**
 * An answer knows what had changed when it was asked for, not when it comes. Gives the function to call once
 * it has come.
 */
export function noteQuestion(document: DocumentNode, variables: OperationVariables) {
  const lastChange = getLastChange(document);
  const isTooEarly = untilKnown(document) > 0;
  return () => {
    if (!isTooEarly) known.set(toQuestion(document, variables), lastChange);
  };
}

/** Until an answer has come that knows the last change. */
export const isOld = (document: DocumentNode, variables?: OperationVariables) =>
  known.get(toQuestion(document, variables)) !== getLastChange(document);

/** For what may have changed unheard since. */
export const letGrowOld = (document: DocumentNode, variables?: OperationVariables) =>
  known.delete(toQuestion(document, variables));
