/*
 * Runs the HTTP server and leads a request to the service that its address names. `readCall` turns
 * the request into a `Call`, `answer` logs it and picks a prepared answer or the service's own,
 * and `write` sends the result, opens a stream or cuts the connection. Requests to one server
 * share one `world`, which holds the data, the log and the prepared answers.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { takePrepared } from './control/prepared';
import type { Call } from './http/call';
import { corsHeaders, preflightHeaders } from './http/cors';
import { notFound, Refusal } from './http/refusal';
import { EventStream, Reply } from './http/reply';
import { services } from './services';
import { accountOf } from './sso/tokens';
import { createWorld, type PreparedAnswer, type World } from './world';

type Answer = Reply | EventStream | 'drop';

const MOST_LOGGED = 20_000;

/**
 * An empty body is undefined, and one that isn't JSON stays text. Handlers that need the exact
 * bytes have `raw`.
 */
function parsed(raw: Buffer): unknown {
  const text = raw.toString();
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * Undefined sends no body and no content type, while null is sent as JSON.
 */
const json = (status: number, body: unknown, headers?: Record<string, string>) =>
  new Reply(status, body === undefined ? undefined : JSON.stringify(body), {
    ...(body !== undefined && { 'Content-Type': 'application/json' }),
    ...headers,
  });

async function readCall(world: World, request: IncomingMessage): Promise<Call> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  const raw = Buffer.concat(chunks);
  const url = new URL(request.url ?? '/', 'http://localhost');
  const [, service = '', ...rest] = url.pathname.split('/');
  // `/nuvo/es/api/x` gives service `nuvo`, market `es` and path `/api/x`. A global service has no
  // market in its address. The shift must happen before `path` is built from what remains.
  const market = services.get(service)?.isGlobal ? '' : (rest.shift() ?? '');
  const call: Call = {
    world,
    data: world.data,
    service,
    market,
    method: request.method ?? 'GET',
    path: `/${rest.join('/')}`,
    params: {},
    query: url.searchParams,
    queryText: url.search.slice(1),
    headers: request.headers,
    body: parsed(raw),
    raw,
    // A getter, so the account is looked up when a handler asks for it, and open routes can do
    // without a token.
    get account() {
      return accountOf(call);
    },
  };
  return call;
}

/** The service's own answer. */
async function serve(call: Call): Promise<Reply | EventStream> {
  try {
    const service = services.get(call.service);
    if (!service) throw notFound('Service');
    // Of an answer to HEAD, only the head is sent.
    const method = call.method === 'HEAD' ? 'GET' : call.method;
    // Open routes come first and need no token. For others the token is checked before the path,
    // so an unknown path without a token is refused for the token.
    const open = service.findOpen(method, call.path);
    if (!open && service.needsToken) accountOf(call);
    const route = open ?? service.findSignedIn(method, call.path);
    if (!route) throw notFound(`${call.method} ${call.path}`);
    call.params = route.params;
    const result = await route.handle(call);
    return result instanceof Reply || result instanceof EventStream ? result : json(200, result);
  } catch (error) {
    // A refusal is an ordinary answer; other errors are logged and go out as a plain 500.
    if (!(error instanceof Refusal)) console.error(error);
    const refusal = error instanceof Refusal ? error : new Refusal(500, 'Internal error');
    return json(refusal.status, refusal.body, refusal.headers);
  }
}

async function prepared(call: Call, answer: PreparedAnswer): Promise<Answer> {
  // Waits until somebody calls the function left in `world.held`. The delay starts after that, and
  // a drop comes last, so a connection can also break late.
  if (answer.held) await new Promise<void>((send) => call.world.held.push(send));
  if (answer.delayMs) await pause(answer.delayMs);
  if (answer.drop) return 'drop';
  const { status, headers, body } = answer;
  // With no status, headers or body prepared, the service still answers, just held or delayed.
  if (status === undefined && headers === undefined && body === undefined) return serve(call);
  // A string is sent as it stands, so a test can prepare HTML or even broken JSON.
  if (typeof body !== 'string') return json(status ?? 200, body, headers);
  const type = body.trimStart().startsWith('<') ? 'text/html' : 'application/json';
  return new Reply(status ?? 200, body, { 'Content-Type': type, ...headers });
}

async function answer(call: Call): Promise<Answer> {
  // Control calls skip the log and the prepared answers, so a test's own steering doesn't show up
  // in what it checks.
  if (services.get(call.service)?.isControl) {
    // Tests name no origin. A page does, and any website could else read the tokens there.
    return call.headers.origin ? json(403, { message: 'Not for pages' }) : serve(call);
  }
  const { world, service, market, method, path, headers, body } = call;
  const request = { service, market, method, path, query: call.queryText, headers, body };
  // Logged before the answer is ready, so a held request is already visible. Its status stays 0
  // until then, and for good after a drop.
  const logged = { ...request, status: 0 };
  world.requests.push(logged);
  if (world.requests.length > MOST_LOGGED) world.requests.shift();
  const wanted = takePrepared(world, call);
  const result = await (wanted ? prepared(call, wanted) : serve(call));
  if (result !== 'drop') logged.status = result instanceof Reply ? result.status : 200;
  return result;
}

function stream(response: ServerResponse, { listeners }: EventStream, cors: object) {
  response.writeHead(200, { 'Content-Type': 'text/event-stream', ...cors });
  // A line that starts with a colon is a comment in an event stream, so clients ignore it.
  response.write(': connected\n\n');
  const leave = listeners.add({
    send: (event) => response.write(`data: ${JSON.stringify(event)}\n\n`),
    close: () => response.end(),
  });
  // Takes the listener out once the connection closes; otherwise later events would be written to
  // a dead response.
  response.on('close', leave);
}

function write(response: ServerResponse, result: Answer, cors: object) {
  // The client sees a broken connection, not a status.
  if (result === 'drop') response.destroy();
  else if (result instanceof EventStream) stream(response, result, cors);
  else {
    const { status, headers, body } = result;
    response.writeHead(status, { ...headers, ...cors }).end(body);
  }
}

export function createBackend() {
  const world = createWorld();
  return createServer(async (request, response) => {
    // Preflight requests are answered before the call is read, so they neither fill the log nor
    // use up a prepared answer.
    if (request.method === 'OPTIONS') {
      response.writeHead(204, preflightHeaders(request)).end();
      return;
    }
    try {
      write(response, await answer(await readCall(world, request)), corsHeaders(request));
    } catch {
      // The client left in the middle of its request.
      response.destroy();
    }
  });
}
