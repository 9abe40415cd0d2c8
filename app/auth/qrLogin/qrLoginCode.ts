import { application } from '@/core/errorTracking';
import { isMarketKey } from '@/core/markets';

const SEPARATOR = '@@';

/** The one-time code of a login QR code: a market key, "@@" and a record with the token. */
export function readQrLoginCode(text: string): { token: string } {
  const [, json = ''] = text.split(SEPARATOR);
  try {
    const { token } = JSON.parse(json);
    if (token && typeof token === 'string') return { token };
  } catch {
    // Its message would carry a part of the code into the report.
  }
  throw new Error('The QR code holds no login');
}

/** The market key before the separator; real users can only log in to real markets. */
export function getCountryFromQrCodeData(text: string): string {
  const [market = ''] = text.toLowerCase().split(SEPARATOR);
  return !application.production || isMarketKey(market) ? market : '';
}
