/*
 * Offers a switch for each message about a new visit and warns when some can't be sent. The start
 * gives the nearness, the patient and the recurrence give the facts, and from both follows what is
 * blocked. That in turn disables switches and limits the defaults, which are proposed into the
 * form's notifications, while the user's presses are written to the same place. The check-in
 * message stands apart: it depends on an account setting that is fetched here and not on the
 * blocking rules.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { FailedPart, getFailed } from '@/components/fetched/FailedPart';
import { FormRow } from '@/components/inputs/FormRow';
import { Switch } from '@/components/inputs/Switch';
import { loc } from '@/core/localisation';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { useQuery } from '@/store';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { FEATURES, usePackaging } from '@/store/packaging';
import type { ScheduleForBooking } from '@/store/schedules/types';
import { useCommercialTypeAccesses } from '@/store/user/useCommercialTypeAccesses';

import { GET_CHECKIN_SETTINGS } from '../requests';
import { useAppointmentValues } from '../useAppointmentValues';
import { useDefaults } from '../useDefaults';
import { getBlocked, getDefaults, getNearness, readVisit, type Switches } from './rules';
import { useNotifications } from './useNotifications';

/**
 * Finds out which of the optional messages can be offered at all, before any rule about the visit
 * applies.
 */
function useOffers(scheduleId?: number) {
  const hasNewCheckIn = useUnleashFeatureToggle(UNLEASH_REGISTRY.PatientCheckinSaasV2);
  // With the new check-in turned on the settings aren't needed, so the query is skipped and the
  // switch stays hidden.
  const checkIn = useQuery(GET_CHECKIN_SETTINGS, { skip: hasNewCheckIn });
  const { isPackagingEnabled, hasFeatureBySchedule } = usePackaging();
  const { canViewAdvanceBookingInputs } = useCommercialTypeAccesses();
  // Check-in is offered only on an explicit true, so it stays hidden during loading and after a
  // failure, which is returned beside it to be shown. For the earlier appointment, packaging
  // decides by schedule where it is enabled; otherwise the user's commercial type does.
  return {
    offersCheckIn: !hasNewCheckIn && checkIn.data?.checkInActive?.value === true,
    failedCheckIn: getFailed(checkIn),
    offersAdvance: isPackagingEnabled
      ? hasFeatureBySchedule(FEATURES.ADVANCE_APPOINTMENT, scheduleId)
      : canViewAdvanceBookingInputs,
  };
}

/** Which messages the patient gets about a new visit. */
export function NotificationSwitches({ schedule }: { schedule?: ScheduleForBooking }) {
  // The start is taken out because it is measured separately; the rest goes to readVisit as it is.
  const { startDateTime, ...visit } = useAppointmentValues(
    'startDateTime',
    'patient',
    'recurrentSettings',
  );
  const { notifications, change, propose } = useNotifications();
  const { offersCheckIn, failedCheckIn, offersAdvance } = useOffers(schedule?.id);

  // Measured once for each start: a limit that passes meanwhile must not undo what the user has chosen.
  const nearness = useMemo(() => getNearness(startDateTime), [startDateTime]);
  // Worked out on each drawing, unlike the nearness, so a patient whose record arrives late
  // changes the blocked switches at once.
  const facts = readVisit(visit);
  const blocked = getBlocked(nearness, facts);
  const { patient } = visit;

  // Names everything on which the defaults depend: another schedule, patient, check-in offer or
  // set of blocked messages gives another string. A string is compared by its content, whereas
  // blocked is a new object on each drawing. A missing schedule or patient becomes null in it.
  const reason = JSON.stringify([schedule?.id, patient?.id, offersCheckIn, blocked]);
  // notifyPatient stands for the whole set, since getDefaults gives all five switches together. A
  // stored false counts as a value too; only undefined means that nothing has been set. Without a
  // patient nothing is proposed, as the rules would block everything.
  useDefaults(reason, notifications?.notifyPatient !== undefined, () => {
    if (patient) propose({ ...getDefaults(schedule, blocked), notifyCheckIn: offersCheckIn });
  });

  const checkInText = loc.t('mobile_revidorida_create_appointment_toggle');
  // Each name is a key of Switches and serves four times: to read the value, to look up whether it
  // is blocked, to write the change and as the testID. The reminder's explanation follows the
  // 36-hour limit: a visit in 30 hours gets the 24-hour text, one in 72 hours the 48-hour text.
  const rows: { name: keyof Switches; label: string; infoContent: string; isHidden?: boolean }[] = [
    {
      name: 'notifyAdminBooking',
      label: loc.t('booking_flow_communications_visit_confirmation'),
      infoContent: loc.t('notifications_by_appointment_creation_modal_tooltip_details'),
    },
    {
      name: 'notifyPatient',
      label: loc.t('booking_flow_communications_visit_reminder'),
      infoContent: loc.t(
        nearness.isWithin36
          ? 'notifications_by_appointment_creation_modal_tooltip_24h_before'
          : 'notifications_by_appointment_creation_modal_tooltip_48h_before',
      ),
    },
    {
      name: 'notifyAdvanceAppointment',
      label: loc.t('communications_to_patients_before_bring_appointment_forward_title'),
      infoContent: loc.t('advance_appointment_create_appointment_toggle_tooltip'),
      isHidden: !offersAdvance,
    },
    {
      name: 'suggestNextBookingOnline',
      label: loc.t('booking_flow_communications_online_booking'),
      infoContent: loc.t('next_time_book_online_admin_booking_tooltip'),
    },
    {
      name: 'notifyPatientReview',
      label: loc.t('booking_flow_communications_opinion_request_checkbox_creation_mode'),
      infoContent: loc.t('booking_flow_communications_opinion_request_tooltip_creation_mode'),
    },
  ];

  // A blocked switch is disabled but still drawn, so the user sees that the message exists; one
  // that isn't offered is left out. Values are compared with true, so unset notifications show as
  // off.
  return (
    <View testID="notification-container">
      {failedCheckIn && (
        <FormRow>
          <FailedPart name={checkInText} {...failedCheckIn} />
        </FormRow>
      )}
      {offersCheckIn && (
        <FormRow>
          <Switch
            label={checkInText}
            value={notifications?.notifyCheckIn === true}
            onValueChange={(isOn) => change({ notifyCheckIn: isOn })}
            testID="check-in-switch"
          />
        </FormRow>
      )}
      {rows
        .filter(({ isHidden }) => !isHidden)
        .map(({ name, label, infoContent }) => (
          <FormRow key={name}>
            <Switch
              label={label}
              infoContent={infoContent}
              value={notifications?.[name] === true}
              disabled={blocked[name]}
              onValueChange={(isOn) => change({ [name]: isOn })}
              testID={name}
            />
          </FormRow>
        ))}
      <Warnings {...nearness} {...facts} />
    </View>
  );
}

/**
 * Filled by spreading the nearness and the facts, so these names must stay the same as in the
 * rules.
 */
interface WarningsProps {
  isPast: boolean;
  isWithin36: boolean;
  hasContact: boolean;
  isRecurrent: boolean;
}

/**
 * Several warnings can show together: a single visit in 20 hours for a patient without phone and
 * email gets the first and the third. A past visit of a series gets none. With no patient picked,
 * hasContact is false, so a future visit shows the first.
 */
function Warnings({ isPast, isWithin36, hasContact, isRecurrent }: WarningsProps) {
  const warnings = [
    {
      isShown: !hasContact && !isPast,
      testID: 'contact-details-warning',
      text: loc.t('notifications_by_appointment_creation_modal_add_contact_details'),
    },
    {
      isShown: isPast && !isRecurrent,
      testID: 'tooltip-past-date-warning',
      text: loc.t('notifications_by_appointment_creation_modal_tooltip_the_past_is_past'),
    },
    {
      isShown: !isPast && isWithin36 && !isRecurrent,
      testID: 'tooltip-same-date-warning',
      text: loc.t('notifications_by_appointment_creation_modal_tooltip_same_day'),
    },
  ];
  return warnings
    .filter(({ isShown }) => isShown)
    .map(({ testID, text }) => (
      <FormRow key={testID} testID={testID}>
        <QvText type={textTypes.body.smallRegular} color="yellowDark">
          {text}
        </QvText>
      </FormRow>
    ));
}
