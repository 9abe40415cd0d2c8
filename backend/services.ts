/*
 * Turns a table of services into a map from name to what is needed to answer a request: two route
 * finders and the flags. Signed-in and open routes go through createRouter separately, so that a
 * caller can tell which of the two sets a path belongs to. The map is built once, when the module
 * loads.
 */
import { chat } from './chat';
import { control } from './control';
import { createRouter, type Routes } from './http/router';
import { marketplace, marketplacePages } from './marketplace';
import { nuvo, nuvoOpen } from './nuvo';
import { analytics, files, push, registry, remoteConfig } from './outside';
import { device } from './outside/device';
import { liveAgent, practicePages, recorder } from './outside/messagePages';
import { activationWizard, appStore, forms, upgradePage } from './outside/pages';
import { packages } from './package';
import { sso } from './sso';
import { stats } from './stats';

interface Service {
  /** Each request must carry a valid access token of the market. */
  signedIn?: Routes;
  open?: Routes;
  /** Stands under `/SERVICE` instead of `/SERVICE/MARKET`. */
  isGlobal?: boolean;
  /** Kept out of the request log and of prepared answers. */
  isControl?: boolean;
}

/**
 * One object stands under two names in the table, but the map builds separate route finders for
 * each name.
 */
const practice: Service = { signedIn: nuvo, open: nuvoOpen };

const table: Record<string, Service> = {
  nuvo: practice,
  'nuvo-candidate': practice,
  sso: { open: sso },
  stats: { signedIn: stats },
  package: { signedIn: packages },
  marketplace: { signedIn: marketplace, open: marketplacePages },
  'patient-request': { signedIn: {} },
  chat: { open: chat },
  'remote-config': { open: remoteConfig },
  'activation-wizard': { open: activationWizard },
  recorder: { open: recorder },
  saas: { open: practicePages },
  upgrade: { open: upgradePage },
  'live-agent': { open: liveAgent },

  analytics: { open: analytics, isGlobal: true },
  push: { open: push, isGlobal: true },
  registry: { open: registry, isGlobal: true },
  files: { open: files, isGlobal: true },
  device: { open: device, isGlobal: true },
  'app-store': { open: appStore, isGlobal: true },
  forms: { open: forms, isGlobal: true },
  _control: { open: control, isGlobal: true, isControl: true },
};

/**
 * An empty signedIn still counts as present: patient-request has no routes, yet its needsToken is
 * true. A side that is left out gets a finder over no routes, so callers need no check for
 * undefined.
 */
export const services = new Map(
  Object.entries(table).map(([name, { signedIn, open, ...rest }]) => [
    name,
    {
      ...rest,
      needsToken: signedIn !== undefined,
      findSignedIn: createRouter(signedIn ?? {}),
      findOpen: createRouter(open ?? {}),
    },
  ]),
);
