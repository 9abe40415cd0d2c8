import { createRouter, type Routes } from './http/router';
import { nuvo } from './nuvo';
import { sso } from './sso';

interface Service {
  find: ReturnType<typeof createRouter>;
  /** Without it every request must carry a valid access token. */
  open?: boolean;
}

const service = (routes: Routes, open?: boolean): Service => ({ find: createRouter(routes), open });

const practice = service(nuvo);

/** What stands under `/SERVICE/MARKET`. */
export const services: Record<string, Service> = {
  nuvo: practice,
  'nuvo-candidate': practice,
  sso: service(sso, true),
};
