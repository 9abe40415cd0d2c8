import { useSetAtom } from 'jotai';

import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_CALENDAR } from '@/navigation/screens/shell';
import { STATUS } from '@/store/startGuide/queries';

import { showCreateVisitGuideAtom } from '../shared/atoms';
import { ActionCard } from './ActionCard';

export function VisitCard({ status }: { status?: number }) {
  const setShowGuide = useSetAtom(showCreateVisitGuideAtom);
  const isOver = status === STATUS.isLocked || status === STATUS.isCompleted;

  function addVisit() {
    trackEvent('startGuides', 'addAb');
    setShowGuide(true);
    openScreenWithPush(SCREEN_KEY_CALENDAR);
  }
  return (
    <ActionCard
      status={status}
      title={loc.t('doctor_app_start_guide_landing_page_action_visit_header')}
      badge={
        isOver
          ? undefined
          : loc.t('doctor_app_start_guide_landing_page_action_visit_header_time_label')
      }
      subtitle={
        isOver ? undefined : loc.t('doctor_app_start_guide_landing_page_action_visit_descr1')
      }
      onPress={addVisit}
    />
  );
}
