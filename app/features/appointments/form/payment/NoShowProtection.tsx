/*
 * Lets the user of a new visit choose the protection, and states for an existing one what was
 * chosen. The default follows the schedule's upfront setting and whether the patient is new, and
 * is proposed until the form holds a value; a press on the checkbox writes one. The box is drawn
 * only if the feature, the user's payment rights and the visit itself allow it. Where the schedule
 * doesn't take online payment, the checkbox is disabled and a link leads to the settings.
 */
import { StyleSheet, View } from 'react-native';

import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { loc } from '@/core/localisation';
import { FB_REMOTE_CONFIG_REGISTRY, useRemoteConfig } from '@/core/remoteConfig';
import { QvCheckboxField } from '@/design-system/choices/QvCheckboxField';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_PAYMENTS_ONBOARDING_ENTRY } from '@/navigation/screens/account';
import { usePaymentsAccess } from '@/store/payments/usePaymentsAccess';
import type { ScheduleForBooking } from '@/store/schedules/types';

import { useAppointmentValues } from '../useAppointmentValues';
import { useDefaults } from '../useDefaults';
import { canBeProtected, getDefaultProtection } from './noShowProtection';

/** Has the patient pay in advance to keep the visit. */
export function NoShowProtection({ schedule }: { schedule?: ScheduleForBooking }) {
  // What remains in visit, such as the start, the patient and the recurrence, is what
  // canBeProtected judges by.
  const { isNewPatient, noShowProtection, write, propose, ...visit } = useAppointmentValues(
    'isNewPatient',
    'noShowProtection',
    'isEditing',
    'scheduledBy',
    'startDateTime',
    'patient',
    'recurrentSettings',
  );
  const isAvailable = useRemoteConfig(FB_REMOTE_CONFIG_REGISTRY.hasPaymentsNoShowProtection);
  const access = usePaymentsAccess();
  const upfront = schedule?.upfrontPaymentsMandatoryForAdminBookings;

  // An existing visit keeps what was agreed.
  const isOwn = visit.isEditing || noShowProtection !== undefined;
  // The string changes with the schedule's setting or with the patient's being new, the two inputs
  // of the default. As a hook, this has to stay above the early return below.
  useDefaults(`${upfront} ${isNewPatient}`, isOwn, () => {
    // A second guard for an existing visit, so that no default can replace what is stored.
    if (!visit.isEditing)
      propose({ noShowProtection: getDefaultProtection(upfront, isNewPatient) });
  });

  // Either right will do, since the link can lead to the schedule's settings or to the account's
  // onboarding.
  const canPay = access.canConfigurePayments || access.canOpenAccount;
  // Hides the box but leaves the form's value as it is.
  if (!isAvailable || !canPay || !canBeProtected(visit)) return null;
  // Without a schedule the checkbox is disabled as well.
  const canBeTicked = schedule?.isOnlinePaymentEnabled === true;
  const label = loc.t('mobile_app_doctors_new_appointment_no_show_protection_checkbox_payments_on');
  // Both branches compare the value with true, so a visit with none stored reads as not protected,
  // and a new one starts unticked.
  return (
    <View style={styles.box} testID="no-show-protection">
      {visit.isEditing ? (
        <AgreedProtection isOn={noShowProtection === true} />
      ) : (
        <>
          <QvCheckboxField
            hasLeadingIcon
            isChecked={noShowProtection === true}
            disabled={!canBeTicked}
            onChange={(isOn) => write({ noShowProtection: isOn })}
            label={<QvText color={canBeTicked ? 'gray900' : 'gray600'}>{label}</QvText>}
            accessibilityLabel={label}
          />
          <Explanation schedule={schedule} canConfigurePayments={access.canConfigurePayments} />
        </>
      )}
    </View>
  );
}

/**
 * Only states the choice and offers nothing to press.
 */
function AgreedProtection({ isOn }: { isOn: boolean }) {
  // Becomes part of the text keys below, so these two words must match them: false gives the key
  // ending in _disabled_title.
  const state = isOn ? 'enabled' : 'disabled';
  return (
    <>
      <View style={styles.row}>
        <QvIcon
          name={isOn ? QvIcons.ActionProtect : QvIcons.ActionNegativeFilled}
          color={isOn ? 'blue' : 'red'}
        />
        <QvText style={styles.text}>
          {loc.t(`mobile_app_doctors_booking_flow_no_show_protection_${state}_title`)}
        </QvText>
      </View>
      <QvText color="gray600">
        {loc.t(`mobile_app_doctors_booking_flow_no_show_protection_${state}_desc`)}
      </QvText>
    </>
  );
}

interface ExplanationProps {
  schedule?: ScheduleForBooking;
  canConfigurePayments: boolean;
}

/**
 * Tells what ticking the box means or, where online payment is off for the schedule, why it can't
 * be ticked and where to turn it on.
 */
function Explanation({ schedule, canConfigurePayments }: ExplanationProps) {
  // The common beginning of three text keys; each use adds its own ending.
  const text = 'mobile_app_doctors_new_appointment_no_show_protection_checkbox_payments';
  // The sheet works on one schedule, so it needs both the right to configure and a schedule. If
  // either is missing, the onboarding opens instead.
  const activate = () =>
    canConfigurePayments && schedule
      ? showBottomSheet({ sheetId: SHEETS_IDS.SCHEDULE_PAYMENT_SETTINGS, payload: { schedule } })
      : openScreenWithPush(SCREEN_KEY_PAYMENTS_ONBOARDING_ENTRY);
  // The link is a text nested in the sentence, so it wraps with it, and the full stop follows
  // directly.
  return (
    <View style={styles.row}>
      <QvIcon name={QvIcons.ActionProtect} color="gray600" />
      {schedule?.isOnlinePaymentEnabled ? (
        <QvText color="gray600" style={styles.text}>
          {loc.t(`${text}_on_desc`)}
        </QvText>
      ) : (
        <QvText color="gray600" style={styles.text}>
          {loc.t(`${text}_off_in_this_calendar_desc`)}
          <QvText
            color="blue"
            accessibilityRole="link"
            onPress={activate}
            testID="activate-payments"
          >
            {loc.t(`${text}_off_in_this_calendar_desc2`)}
          </QvText>
          .
        </QvText>
      )}
    </View>
  );
}

/**
 * In a row the text takes the width left by the icon, so long explanations wrap instead of running
 * out of the box.
 */
const styles = StyleSheet.create({
  box: {
    gap: 8,
    marginBottom: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.gray300,
  },
  row: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
