/*
 * Compiles a table of route keys into patterns once, then finds the handler for each request. The
 * first route that fits in method and path wins, and routes with equally many placeholders keep
 * the order in which they were declared. When none fits, the result is undefined and the caller
 * has to answer.
 */
import type { Call } from './call';
import { badRequest } from './refusal';

/**
 * `'GET /api/reminders/{id}': (call) => ...`. The value returned is the answer's JSON;
 * nothing returned is an empty answer.
 */
export type Routes = Record<string, (call: Call) => unknown>;

interface Route {
  method: string;
  pattern: RegExp;
  names: string[];
  handle: Routes[string];
}

function compile([key, handle]: [string, Routes[string]]): Route {
  const [method = '', path = ''] = key.split(' ');
  const names = [...path.matchAll(/\{(\w+)\}/g)].map(([, name = '']) => name);
  // Braces are left out of the escaping so that the placeholders can still be found: "/a.b/{id}"
  // becomes "/a\.b/([^/]+)".
  const source = path.replace(/[.*+?^$()|[\]\\]/g, '\\$&').replace(/\{\w+\}/g, '([^/]+)');
  return { method, names, handle, pattern: new RegExp(`^${source}$`) };
}

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    throw badRequest('The address is not encoded correctly');
  }
}

export function createRouter(routes: Routes) {
  // Fixed paths first: "/schedules/colors" isn't the schedule with the id "colors".
  const table = Object.entries(routes)
    .map(compile)
    .sort((a, b) => a.names.length - b.names.length);

  return (method: string, path: string) => {
    for (const { method: own, pattern, names, handle } of table) {
      const found = own === method && pattern.exec(path);
      if (!found) continue;
      // Decoding comes after matching, so an encoded slash stays inside its parameter.
      const params = names.map((name, i) => [name, decoded(found[i + 1] ?? '')]);
      return { handle, params: Object.fromEntries(params) as Record<string, string> };
    }
  };
}
