/*
 * Finds the prepared answer for a request and counts it down. Answers are tried in the order they
 * were added, so an older one goes before a newer one that also matches.
 */
import type { Call } from '../http/call';
import type { PreparedAnswer, World } from '../world';

type Target = Pick<Call, 'service' | 'market' | 'method' | 'path'>;

/**
 * A field that was left out matches everything.
 */
const isSame = (wanted: string | undefined, given: string) => !wanted || wanted === given;

const matches = (answer: PreparedAnswer, { service, market, method, path }: Target) =>
  isSame(answer.service, service) &&
  isSame(answer.market, market) &&
  isSame(answer.method?.toUpperCase(), method) &&
  (answer.path.endsWith('*') ? path.startsWith(answer.path.slice(0, -1)) : path === answer.path);

/** The first prepared answer for a request, which this uses up by one. */
export function takePrepared(world: World, target: Target): PreparedAnswer | undefined {
  const answer = world.answers.find((each) => matches(each, target));
  // With `times` 2, the first request leaves 1 and the second removes the answer.
  if (answer && --answer.times <= 0) world.answers.splice(world.answers.indexOf(answer), 1);
  return answer;
}
