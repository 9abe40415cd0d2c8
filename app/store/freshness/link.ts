import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';

import { NoAnswerError } from '../link/openOperations';
import { noteChange } from './changes';
import { noteDeletion } from './deletions';
import { isReference, noteAnswer } from './policies';
import { isDeletion, readSubjects } from './subjects';

/** Notes which reference data is fresh, and what each mutation has changed. */
export const createFreshnessLink = () =>
  new ApolloLink((operation, forward) => {
    const { query, variables, operationType } = operation;
    if (operationType === 'query') {
      if (!isReference(query)) return forward(operation);
      return forward(operation).pipe(tap(() => noteAnswer(query, variables)));
    }
    const changed = readSubjects(query, 'changes');
    if (changed.length === 0) return forward(operation);
    return forward(operation).pipe(
      tap({
        complete() {
          if (isDeletion(query)) noteDeletion(query, variables);
          noteChange(changed, true);
        },
        error(failure) {
          // It may have reached the server all the same, and what is refused has often changed there.
          if (!(failure instanceof NoAnswerError)) noteChange(changed, true);
        },
      }),
    );
  });
