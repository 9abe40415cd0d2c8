/*
 * Answers GraphQL requests by operation name, without executing the query text. The fields a query
 * selects are therefore ignored, and each operation returns its whole fixed shape.
 */
import type { Call } from '../http/call';
import { type Fields, fields } from '../http/checks';
import { Refusal } from '../http/refusal';
import { Reply } from '../http/reply';
import { referralOperations } from './referral';

/** By operation name: `getOpinions: (variables, call) => ({ opinions: ... })`. */
const operations: Record<string, (variables: Fields, call: Call) => Fields> = {
  ...referralOperations,
};

const failed = (message: string, code: string) => ({
  data: null,
  errors: [{ message, extensions: { code } }],
});

export function graphql(call: Call) {
  const { query, operationName, variables } = fields(call.body);
  if (typeof query !== 'string') {
    const answer = failed('Must provide query string.', 'BAD_REQUEST');
    return new Reply(400, JSON.stringify(answer), { 'Content-Type': 'application/json' });
  }
  // The explicit name wins; otherwise "query GetCustomerInfo { me }" gives "GetCustomerInfo". An
  // anonymous query ends up with an empty name.
  const name = String(operationName ?? /\b(?:query|mutation)\s+(\w+)/.exec(query)?.[1] ?? '');
  const run = Object.hasOwn(operations, name) ? operations[name] : undefined;
  if (!run) return failed(`Unknown operation "${name}"`, 'OPERATION_RESOLUTION_FAILURE');
  try {
    return { data: run(variables ? fields(variables) : {}, call) };
  } catch (error) {
    // Refusals become GraphQL errors in a normal answer, so their HTTP status is lost; other
    // errors go on to the server.
    if (error instanceof Refusal) return failed(error.message, 'REFUSED');
    throw error;
  }
}
