import type { ApolloClient } from '@apollo/client';

/** Holds the store client, for code that may read it but must not create it. */
class Client {
  private _instance: ApolloClient | null = null;

  get instance(): ApolloClient | null {
    return this._instance;
  }

  set instance(client: ApolloClient | null | undefined) {
    if (client) this._instance = client;
  }
}

export const clientInstance = new Client();
