import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';

import { isNotFound, isRefusal } from '@/core/logger';

import { NoAnswerError } from '../link/openOperations';
import { noteQuestion } from './answers';
import { noteChange } from './changes';
import { noteFound, noteMissing } from './missing';
import { isDeletion, readSubjects } from './subjects';

/** Notes what the server has answered, what each mutation has changed, and what is gone. */
export const createFreshnessLink = () =>
  new ApolloLink((operation, forward) => {
    const { query, variables, operationType } = operation;
    const changed = readSubjects(query, 'changes');

    if (operationType === 'query') {
      const noteAnswer = noteQuestion({
        document: query,
        variables,
        asker: operation.getContext().asker,
      });
      return forward(operation).pipe(
        tap({
          next() {
            noteAnswer();
            noteFound(query, variables);
          },
          error(failure: unknown) {
            if (isRefusal(failure)) noteAnswer();
            // Someone else has deleted it: the list that led here is old.
            if (isNotFound(failure) && noteMissing(query, variables)) {
              noteChange(readSubjects(query, 'about'));
            }
          },
        }),
      );
    }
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
    return changed.length > 0 ? forward(operation).pipe(tap(followMutation)) : forward(operation);
  });
