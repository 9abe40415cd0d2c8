import { LaunchErrorPage } from '@/components/errorPage/LaunchErrorPage';
import { loc } from '@/core/localisation';

import { ChooseDoctor } from './ChooseDoctor';
import { useChooseHost } from './useChooseHost';

/** After a login: whom does the user act for? */
export function SecretaryChooseDoctorScreen() {
  const { error, refetch, ...choice } = useChooseHost();
  if (error && !choice.isLoading) {
    const message = loc.t('mobile_app_doctors_general_error_message');
    return <LaunchErrorPage message={message} onClickReload={refetch} />;
  }
  return <ChooseDoctor {...choice} />;
}
