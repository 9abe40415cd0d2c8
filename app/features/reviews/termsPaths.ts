/*
 * Maps each market to the path of its terms page; the Record type makes a new MarketKey fail to
 * compile until it has a path.
 */
import type { MarketKey } from '@/core/markets/types';

const spanish = 'terminos-y-condiciones';
const portuguese = 'termos-e-condicoes';

/** Below the market's own host. */
export const termsPaths: Record<MarketKey, string> = {
  ar: spanish,
  cl: spanish,
  co: spanish,
  es: spanish,
  mx: spanish,
  pe: spanish,
  br: portuguese,
  pt: portuguese,
  cz: 'podminky',
  de: 'allgemeine-geschaeftsbedingungen',
  it: 'termini-e-condizioni',
  pl: 'regulamin',
  tr: 'sartname',
};
