/*
 * Lists the schedules in two groups, those that can take online payments and those that can't,
 * with a header for each group that isn't empty. Each row has its own saving state from
 * usePaymentsSwitch, so one row being saved doesn't block the others. A row that can't be switched
 * explains why in a bottom sheet instead.
 */
import { View } from 'react-native';

import { trackEvent } from '@/analytics';
import { FetchedView } from '@/components/fetched/FetchedView';
import { useFetched } from '@/components/fetched/useFetched';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { StretchedScrollView } from '@/components/list/StretchedScrollView';
import { showTextOnlyBottomSheet } from '@/components/sheets/show';
import { Background } from '@/components/views/Background';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvDivider } from '@/design-system/QvDivider';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import { GET_PAYMENTS_SCHEDULES } from '@/store/payments/queries';
import type { PaymentsSchedule } from '@/store/payments/types';

import { ScheduleSwitch } from './ScheduleSwitch';
import { usePaymentsSwitch } from './usePaymentsSwitch';

/** One switch a schedule: whether its patients can pay online. */
export function PaymentsScreen() {
  // A null list becomes undefined, so it counts as no result and not as a list without schedules.
  const fetched = useFetched(GET_PAYMENTS_SCHEDULES, {
    select: ({ OnlinePaymentsSchedules }) => OnlinePaymentsSchedules ?? undefined,
  });
  useOnMount(() => trackEvent('dappPayments', 'openPaymentsConfigurationScreen'));

  return (
    <Background>
      <QvScreenHeader
        align="left"
        onGoBack={popScreen}
        title={loc.t('mobile_main_menu_settings_payments')}
      />
      <FetchedView fetched={fetched}>
        {(schedules) => (
          <StretchedScrollView loading={fetched.isRefreshing} onRefresh={fetched.refresh}>
            <Sections schedules={schedules} />
          </StretchedScrollView>
        )}
      </FetchedView>
    </Background>
  );
}

/**
 * Both filters keep the order in which the schedules came. A schedule lands in exactly one group,
 * as the two conditions are opposites.
 */
function Sections({ schedules }: { schedules: readonly PaymentsSchedule[] }) {
  const available = schedules.filter(({ canActivatePayments }) => canActivatePayments);
  const others = schedules.filter(({ canActivatePayments }) => !canActivatePayments);
  // Picks the subtitle of the available group. Two available schedules that are both on give true,
  // but one more schedule that can't be activated makes it false. With no schedules at all it is
  // true too, which doesn't show, since the header needs at least one available schedule.
  const areAllOn =
    others.length === 0 && available.every(({ isOnlinePaymentEnabled }) => isOnlinePaymentEnabled);

  // Shared by both groups: the row finds out for itself which kind of schedule it has.
  const renderSchedule = (schedule: PaymentsSchedule) => (
    <ScheduleRow key={schedule.id} schedule={schedule} />
  );
  return (
    <ResponsiveContainer noPadding>
      {available.length > 0 && (
        <SectionHeader
          title={loc.t('mobile_payments_section_settings_activate_in_calendars_available_title')}
          subtitle={loc.t(
            areAllOn
              ? 'mobile_payments_section_settings_activate_in_calendars_available_desc_all_active'
              : 'mobile_payments_section_settings_activate_in_calendars_available_desc',
          )}
        />
      )}
      {available.map(renderSchedule)}
      {others.length > 0 && (
        <SectionHeader
          title={loc.t(
            'mobile_payments_section_settings_activate_in_calendars_not_available_title',
          )}
          subtitle={loc.t(
            'mobile_payments_section_settings_activate_in_calendars_not_available_desc',
            { count: others.length },
          )}
        />
      )}
      {others.map(renderSchedule)}
    </ResponsiveContainer>
  );
}

const SectionHeader = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <View style={{ paddingHorizontal: 24, paddingVertical: 16 }}>
    <QvText type={textTypes.body.medium} accessibilityRole="header">
      {title}
    </QvText>
    <QvText type={textTypes.body.smallRegular} color="gray600">
      {subtitle}
    </QvText>
  </View>
);

/**
 * For a bundled schedule, whose switch is disabled: the explanation hangs on the press of the row,
 * not on the switch.
 */
function explainBundled() {
  trackEvent('dappPayments', 'pressOnAnActiveByDefaultSchedule');
  showTextOnlyBottomSheet({
    title: loc.t('payments_section_settings_list_online_payments_badge_active_by_default'),
    content: loc.t('online_payments_contact_administrator'),
  });
}

/**
 * Reached through the switch itself, which therefore has to stay enabled on these schedules.
 */
function explainUnavailable() {
  trackEvent('dappPayments', 'pressOnNonAvailableSchedule');
  showTextOnlyBottomSheet({
    content: loc.t('online_payments_toggle_tooltip_change_configurations'),
  });
}

/**
 * Three kinds of schedule meet here. A bundled one is disabled and explains itself through
 * onPress. One that can't activate payments stays enabled even during a save, as a disabled switch
 * couldn't call press and bring up the explanation. The rest are disabled just while their change
 * is being saved.
 */
function ScheduleRow({ schedule }: { schedule: PaymentsSchedule }) {
  const { id, isBundled, canActivatePayments } = schedule;
  // The switch shows the value of the hook and not the field of the schedule, so the hook decides
  // what is seen during a save.
  const { value: isOn, choose, isSaving } = usePaymentsSwitch(schedule);

  function press() {
    // Returns before the tracking and the change, so such a tap is counted as an explanation and
    // not as a switch.
    if (!canActivatePayments) return explainUnavailable();
    trackEvent(
      'dappPayments',
      isOn ? 'deactivatePaymentForSchedule' : 'activatePaymentForSchedule',
    );
    // Passes the wanted value and not a mere toggle: with isOn true, the event is
    // 'deactivatePaymentForSchedule' and the hook gets false.
    choose(!isOn);
  }

  return (
    <>
      <ScheduleSwitch
        schedule={schedule}
        isOn={isOn}
        isDisabled={Boolean(isBundled || (canActivatePayments && isSaving))}
        onPress={isBundled ? explainBundled : undefined}
        onSwitch={press}
        testID={`payments-schedule-${id}`}
      />
      <QvDivider />
    </>
  );
}
