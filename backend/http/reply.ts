import type { Listeners } from './listeners';

/** What a handler gives when a plain JSON answer with status 200 isn't enough. */
export class Reply {
  constructor(
    readonly status: number,
    readonly body?: string | Buffer,
    readonly headers: Record<string, string> = {},
  ) {}
}

const escapes: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** A text as it may stand in a page, also within an attribute. */
export const escaped = (text: string) => text.replace(/[&<>"']/g, (sign) => escapes[sign] ?? sign);

export const page = (html: string, status = 200) =>
  new Reply(status, html, { 'Content-Type': 'text/html; charset=utf-8' });

export const redirect = (to: string) => new Reply(302, undefined, { Location: to });

/** An answer that stays open and sends events until the client leaves. */
export class EventStream {
  constructor(readonly listeners: Listeners) {}
}
