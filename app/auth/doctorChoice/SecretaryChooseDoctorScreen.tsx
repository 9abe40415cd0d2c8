import { useEffect } from 'react';

import { loc } from '@/core/localisation';
import { hideBootSplash } from '@/shell/bootSplashState';

import { ChoiceMessage } from './ChoiceMessage';
import { ChooseDoctor } from './ChooseDoctor';
import { useChooseHost } from './useChooseHost';

/** After a login: whom does the user act for? */
export function SecretaryChooseDoctorScreen() {
  const { error, refetch, ...choice } = useChooseHost();
  useEffect(hideBootSplash, []);
  if (error) {
    return (
      <ChoiceMessage text={loc.t('mobile_app_doctors_general_error_message')} onRetry={refetch} />
    );
  }
  return <ChooseDoctor {...choice} />;
}
