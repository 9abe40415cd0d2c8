/*
 * Joins the choice from `useChooseHost` to the shared list of doctors and adds an error page for a
 * failed fetch.
 */
import { LaunchErrorPage } from '@/components/errorPage/LaunchErrorPage';
import { loc } from '@/core/localisation';

import { ChooseDoctor } from './ChooseDoctor';
import { useChooseHost } from './useChooseHost';

/** After a login: whom does the user act for? */
export function SecretaryChooseDoctorScreen() {
  const choice = useChooseHost();
  const message = loc.t('mobile_app_doctors_general_error_message');
  // Reloading refreshes the same fetched list that the chooser draws.
  const failed = <LaunchErrorPage message={message} onClickReload={choice.doctors.refresh} />;
  return <ChooseDoctor {...choice} failed={failed} />;
}
