export { resetStore } from './client/carryOver';
export { getStoreClient } from './client/getStoreClient';
export { mmkvAuthStorage, storage } from './client/storage';
export { useLazyQuery, useMutation, useQuery } from './hooks/queries';
export { useStore } from './hooks/useStore';
