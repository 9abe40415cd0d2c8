/** Thrown anywhere in a handler; the server turns it into the answer. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly headers: Record<string, string> = {},
    readonly body: unknown = { message },
  ) {
    super(message);
  }
}

export const badRequest = (message: string) => new Refusal(400, message);
export const notAllowed = (message = 'You do not have permission for this action') =>
  new Refusal(403, message);
export const notFound = (what: string) => new Refusal(404, `${what} not found`);

/** Without a reason the app takes it for an expired token and refreshes. */
export const notSignedIn = (reason?: 'user-not-found') =>
  new Refusal(401, 'Unauthorized', reason ? { 'x-authenticate-error': reason } : {});
