import { trackEvent } from '@/analytics';
import { linkingUrl } from '@/core/links';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_SCHEDULES } from '@/navigation/screens/schedules';
import { STATUS } from '@/store/startGuide/queries';

import { ActionCard } from './ActionCard';

interface AddressCardProps {
  status?: number;
  hasWorkPeriods: boolean;
  /** One that has no working hours yet. */
  address: string;
}

/** The address is added in the browser, its hours in the app. */
export function AddressCard({ status, hasWorkPeriods, address }: AddressCardProps) {
  const lacksHours = !hasWorkPeriods && address !== '';

  function openWizard() {
    trackEvent('startGuides', 'addAddress');
    const { activationWizard } = getLocalCountry().env.production;
    linkingUrl(`${activationWizard}/welcome?redirect_uri=kelvora://callback`);
  }
  function addHours() {
    trackEvent('startGuides', 'addWh');
    openScreenWithPush(SCREEN_KEY_SCHEDULES);
  }

  return (
    <ActionCard
      status={lacksHours ? STATUS.isCompleted : status}
      title={loc.t('doctor_app_start_guide_landing_page_action_address_header')}
      badge={loc.t('doctor_app_start_guide_landing_page_action_address_header_time_label')}
      subtitle={
        lacksHours || status === STATUS.isCompleted
          ? undefined
          : loc.t('doctor_app_start_guide_landing_page_action_address_descr')
      }
      onPress={openWizard}
    >
      {lacksHours && (
        <>
          <QvText type={textTypes.body.smallRegular}>
            {loc.t('doctor_app_start_guide_landing_page_action_address_missing_hours_descr')}
          </QvText>
          <QvText type={textTypes.body.smallMedium}>{address}</QvText>
          <QvLink inline size="sm" onPress={addHours}>
            {loc.t('doctor_app_start_guide_landing_page_action_address_missing_hours_cta_add')}
          </QvLink>
        </>
      )}
    </ActionCard>
  );
}
