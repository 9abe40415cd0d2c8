import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { type Call, Reply } from './http/call';
import { corsHeaders, preflightHeaders } from './http/cors';
import { notFound, Refusal } from './http/refusal';
import { services } from './services';
import { accountOf } from './sso/tokens';
import { createWorld, type World } from './world';

async function bodyOf(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  const text = Buffer.concat(chunks).toString();
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const json = (status: number, body: unknown, headers?: Record<string, string>) =>
  new Reply(status, body === undefined ? undefined : JSON.stringify(body), {
    ...(body !== undefined && { 'Content-Type': 'application/json' }),
    ...headers,
  });

async function answer(world: World, request: IncomingMessage): Promise<Reply> {
  const url = new URL(request.url ?? '/', 'http://localhost');
  const [, service = '', market = '', ...rest] = url.pathname.split('/');
  const path = `/${rest.join('/')}`;
  const { method = 'GET', headers } = request;
  const body = await bodyOf(request);
  const log = { service, market, method, path, query: url.search.slice(1), headers, body };
  const logged = { ...log, status: 0 };
  world.requests.push(logged);

  const target = services[service];
  const route = target?.find(method, path);
  const call: Call = {
    ...log,
    data: world.data,
    params: route?.params ?? {},
    query: url.searchParams,
    get account() {
      return accountOf(this);
    },
  };
  let reply: Reply;
  try {
    if (!target) throw notFound('Service');
    if (!target.open) accountOf(call);
    if (!route) throw notFound(`${method} ${path}`);
    const result = await route.handle(call);
    reply = result instanceof Reply ? result : json(200, result);
  } catch (error) {
    if (!(error instanceof Refusal)) console.error(error);
    const refusal = error instanceof Refusal ? error : new Refusal(500, 'Internal error');
    reply = json(refusal.status, refusal.body, refusal.headers);
  }
  logged.status = reply.status;
  return reply;
}

function send(response: ServerResponse, { status, body, headers }: Reply, cors: object) {
  response.writeHead(status, { 'Cache-Control': 'no-store', ...headers, ...cors });
  response.end(body);
}

export function createBackend() {
  const world = createWorld();
  return createServer(async (request, response) => {
    if (request.method === 'OPTIONS') {
      send(response, new Reply(204), preflightHeaders(request));
      return;
    }
    send(response, await answer(world, request), corsHeaders(request));
  });
}
