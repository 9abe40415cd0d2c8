import { application } from '@/core/errorTracking';
import { isMarketKey } from '@/core/markets';

const SEPARATOR = '@@';

/** The one-time code of a login QR code: a market key, "@@" and a record with the token. */
export function readQrLoginCode(text: string): { token: string } {
  const [, json = ''] = text.split(SEPARATOR);
  const { token } = JSON.parse(json);
  return { token };
}

/** The market key before the separator; real users can only log in to real markets. */
export function getCountryFromQrCodeData(text: string): string {
  const [market = ''] = text.toLowerCase().split(SEPARATOR);
  return !application.production || isMarketKey(market) ? market : '';
}
