/*
 * Answers for the small services around the app: configuration, analytics, push events, test
 * environments and pictures. Analytics and push work on the shared `world`, where the first
 * collects events and the second joins its listeners. Handlers return plain values, or a `Reply`
 * or `EventStream` where JSON won't do.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Fields, fields, text } from '../http/checks';
import { notFound, Refusal } from '../http/refusal';
import { EventStream, Reply } from '../http/reply';
import type { Routes } from '../http/router';

/** Stands in for services that don't belong to a market: see `services.ts` for their prefixes. */
export const remoteConfig: Routes = {
  'GET /': ({ data }) => data.remoteConfig,
};

export const analytics: Routes = {
  'POST /': ({ world, body }) => {
    // A single event is treated as a list of one.
    for (const event of Array.isArray(body) ? body : [body]) {
      const { name, params } = fields(event, 'name');
      world.events.push({ name: text(name, 'name'), params: (params ?? {}) as Fields });
    }
  },
};

export const push: Routes = {
  'GET /': ({ world, query }) => {
    // Has to come before the stream opens, since its status is sent at once.
    if (!query.get('token')) throw new Refusal(400, 'Required: token');
    return new EventStream(world.push);
  },
};

const REGISTRY_TOKEN = 'local-registry';

/** The internal test environments; the local one is this same server. */
export const registry: Routes = {
  'GET /api/testings': ({ headers }) => {
    if (headers.authorization !== `Bearer ${REGISTRY_TOKEN}`)
      throw new Refusal(401, 'Unauthorized');
    // The addresses use the host that the request named, so they work from wherever the caller
    // reached the server. `monolith` in `es` gets the path `/marketplace/es`, service first and
    // then market.
    const environment = (name: string, status: string, locale: string) => ({
      name,
      status,
      parameters: { locale },
      applications: [
        ['nuvo', 'nuvo'],
        ['sso', 'sso'],
        ['package', 'package'],
        ['monolith', 'marketplace'],
        ['patient-request', 'patient-request'],
      ].map(([application, service]) => ({
        name: application,
        url: `http://${headers.host}/${service}/${locale}`,
      })),
    });
    return [
      environment('local-es', 'Created', 'es'),
      environment('local-pl', 'Updated', 'pl'),
      environment('local-old', 'Deleted', 'it'),
    ];
  },
};

const pictures = ['doctor.png'];

export const files: Routes = {
  'GET /{name}': ({ params }) => {
    // The name must be in the list before it becomes part of a path; for another name no file is
    // read.
    if (!pictures.includes(params.name ?? '')) throw notFound('Picture');
    const picture = readFileSync(join(__dirname, 'files', String(params.name)));
    return new Reply(200, picture, { 'Content-Type': 'image/png' });
  },
};
