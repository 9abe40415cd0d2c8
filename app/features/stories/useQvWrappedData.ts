import { useFetched } from '@/components/fetched/useFetched';
import { useOnChange } from '@/core/effects';
import { useMutation, useQuery } from '@/store';
import { UPDATE_QV_WRAPPED_STATUS } from '@/store/user/mutations';
import { GET_PROFILE, GET_QV_WRAPPED } from '@/store/user/queries';

/** The year's record, and whose it is. From now on the account tab doesn't call for it any more. */
export function useQvWrappedData() {
  const record = useFetched(GET_QV_WRAPPED, { select: ({ qvWrapped }) => qvWrapped ?? {} });
  const profile = useQuery(GET_PROFILE).data?.getProfile;
  const { action: updateQvWrappedStatus } = useMutation(UPDATE_QV_WRAPPED_STATUS);

  useOnChange(profile?.id, () => {
    if (profile?.id) updateQvWrappedStatus({ variables: { qvWrappedShown: true } });
  });

  return { record, profile: { name: profile?.firstName || profile?.name } };
}
