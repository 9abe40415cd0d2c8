import { openLink } from '@/platform/links';

/** For addresses out of messages, which may name anything: nothing but a web page opens. */
export function openWebPage(address: unknown) {
  if (typeof address !== 'string' || !/^https?:\/\//i.test(address)) return;
  openLink(address).catch(() => undefined);
}
