export { getStoreClient } from './client/getStoreClient';
export { useLazyQuery, useMutation, useQuery } from './hooks/queries';
