import { ApolloLink, Observable } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities/internal';

/** A request that was held back or dropped: there is nothing to show and nothing to report. */
export class NoAnswerError extends Error {
  constructor() {
    super('The request was not sent');
    this.name = 'NoAnswerError';
  }
}

interface OpenOperation {
  operation: ApolloLink.Operation;
  drop: () => void;
  restart: () => void;
}

const openOperations = new Map<AbortSignal, OpenOperation>();
const dropped = new WeakSet<AbortSignal>();

/** Of those that nobody has asked for: a refresh that fails is tried again. */
const quiet = new WeakSet<AbortSignal>();
export const isQuiet = (signal?: AbortSignal | null) => Boolean(signal && quiet.has(signal));

/** Fails what still waits for an answer, so that a late one can't show in another user's session. */
export function dropOpenOperations() {
  for (const { drop } of [...openOperations.values()]) drop();
}

/** Whether the session that the request belonged to has ended. */
export const wasDropped = (signal?: AbortSignal | null) => Boolean(signal && dropped.has(signal));

/** Asks anew for what was asked for another doctor or before a change. */
export function restartOpenQueries(
  isAffected: (operation: ApolloLink.Operation) => boolean = () => true,
) {
  for (const { operation, restart } of [...openOperations.values()]) {
    if (isAffected(operation)) restart();
  }
}

/** A refused request ends with its refusal, even when that ends the session. */
export const keepRefusal = (signal?: AbortSignal | null) => signal && openOperations.delete(signal);

/** Gives each operation the signal by which its request ends when nobody waits for it any more. */
export const createOpenOperationsLink = () =>
  new ApolloLink((operation, forward) => {
    const definition = getMainDefinition(operation.query);
    const isMutation = 'operation' in definition && definition.operation === 'mutation';
    // A change that is under way must reach the server once, even when its screen is gone.
    const isChange = isMutation || operation.getContext().isChange;

    return new Observable((observer) => {
      let leave = () => {};

      function send() {
        const abort = new AbortController();
        if (operation.getContext().isQuiet) quiet.add(abort.signal);
        operation.setContext({ fetchOptions: { signal: abort.signal } });
        const subscription = forward(operation).subscribe({
          next: (result) => observer.next(result),
          error: (failure) => observer.error(failure),
          complete: () => observer.complete(),
        });
        leave = () => {
          openOperations.delete(abort.signal);
          subscription.unsubscribe();
          if (!isChange) abort.abort();
        };
        if (observer.closed) return leave();
        openOperations.set(abort.signal, {
          operation,
          drop() {
            dropped.add(abort.signal);
            observer.error(new NoAnswerError());
          },
          restart() {
            if (isChange) return;
            leave();
            send();
          },
        });
      }

      send();
      return () => leave();
    });
  });
