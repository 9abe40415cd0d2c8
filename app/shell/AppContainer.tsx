import type { ApolloClient } from '@apollo/client';
import { useEffect, useState } from 'react';

import { setupLocale } from '@/core/localisation';
import { getStoreClient, StoreProvider } from '@/store';

import { Routes } from './Routes';

/** The root of everything on screen: waits for the store, then shows the navigators. */
export function AppContainer() {
  const [client, setClient] = useState<ApolloClient>();

  useEffect(() => {
    getStoreClient().then(async (created) => {
      await setupLocale();
      setClient(created);
    });
  }, []);

  if (!client) return null;
  return (
    <StoreProvider client={client}>
      <Routes />
    </StoreProvider>
  );
}
