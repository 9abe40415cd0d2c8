import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';

import { RefusedError } from '@/core/logger';

import { NoAnswerError } from '../link/openOperations';
import { noteChange } from './changes';
import { noteFound, noteMissing } from './missing';
import { noteAnswer } from './policies';
import { isDeletion, readSubjects } from './subjects';

const NOT_FOUND = 404;

/** Notes what the server has answered, what each mutation has changed, and what is gone. */
export const createFreshnessLink = () =>
  new ApolloLink((operation, forward) => {
    const { query, variables, operationType } = operation;
    const changed = readSubjects(query, 'changes');

    const followQuery = {
      next() {
        noteAnswer(query, variables);
        noteFound(query, variables);
      },
      error(failure: unknown) {
        // Someone else has deleted it: the list that led here is old.
        const isGone = failure instanceof RefusedError && failure.status === NOT_FOUND;
        if (isGone && noteMissing(query, variables)) noteChange(readSubjects(query, 'about'));
      },
    };
    const followMutation = {
      complete() {
        if (isDeletion(query)) noteMissing(query, variables);
        noteChange(changed, true);
      },
      error(failure: unknown) {
        // It may have reached the server all the same, and what is refused has often changed there.
        if (!(failure instanceof NoAnswerError)) noteChange(changed, true);
      },
    };
    if (operationType === 'query') return forward(operation).pipe(tap(followQuery));
    return changed.length > 0 ? forward(operation).pipe(tap(followMutation)) : forward(operation);
  });
