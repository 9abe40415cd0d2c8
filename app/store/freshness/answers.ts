import type { DocumentNode, OperationVariables } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities/internal';
import type { OperationDefinitionNode } from 'graphql';

import { whenLeaving } from '@/core/forgetting';

import { getLastChange, untilKnown } from './changes';
import { kindOf } from './kinds';

export interface Question {
  document: DocumentNode;
  variables?: OperationVariables;
  /** Names the view that asks: what isn't kept, it has for itself. */
  asker?: string;
}

function toKey({ document, variables = {}, asker }: Question) {
  const { name } = getMainDefinition(document) as OperationDefinitionNode;
  const owner = kindOf(document) === 'uncached' ? asker : '';
  return `${owner} ${name?.value} ${JSON.stringify(variables)}`;
}

/** The last change that each answer knows of. */
const known = new Map<string, number>();
whenLeaving('doctor', () => known.clear());

/**
 * An answer knows what had changed when it was asked for, not when it comes. Gives the function to call once
 * it has come.
 */
export function noteQuestion(question: Question) {
  const lastChange = getLastChange(question.document);
  const isTooEarly = untilKnown(question.document) > 0;
  return () => {
    if (!isTooEarly) known.set(toKey(question), lastChange);
  };
}

/** Until an answer has come that knows the last change. */
export const isOld = (question: Question) =>
  known.get(toKey(question)) !== getLastChange(question.document);

/** For what may have changed unheard since. */
export const letGrowOld = (question: Question) => known.delete(toKey(question));
