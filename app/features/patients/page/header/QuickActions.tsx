/*
 * Draws up to three round buttons for a patient: a message, an appointment and a phone call. Which
 * of them appear depends on the user's access, a feature toggle and the patient's phone number.
 * Each press is tracked first and then opens a screen or the device's dialler.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { linkingUrl, linkTo } from '@/core/links';
import { loc } from '@/core/localisation';
import { getPatientFullName } from '@/core/utils/texts';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_FORM } from '@/navigation/screens/appointments';
import { CONVERSATION_SCREEN_KEY } from '@/navigation/screens/messages';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import type { Patient } from '@/store/patients/types';
import { useProfileAccesses } from '@/store/user/useProfileAccesses';

/** The ways to reach the patient. */
export function QuickActions({ patient }: { patient: Patient }) {
  const { hasAccessToMessages } = useProfileAccesses();
  // When this is on, the message button is left out even for a user with access to messages. The
  // call button doesn't depend on it.
  const callsByService = useUnleashFeatureToggle(UNLEASH_REGISTRY.DoctorIntegratedWithQvPhone);
  const { id: patientId, phone } = patient;

  function write() {
    trackEvent('ehrPatientProfile', 'chat');
    // The conversation gets the name along with the id, while the appointment form gets the id
    // alone.
    const patientName = getPatientFullName(patient);
    openScreenWithPush(CONVERSATION_SCREEN_KEY, { patientId, patientName });
  }

  function book() {
    trackEvent('ehrPatientProfile', 'appointment');
    openScreenWithPush(SCREEN_KEY_APPOINTMENT_FORM, { patientId });
  }

  function call() {
    trackEvent('ehrPatientProfile', 'phonecall');
    // The button is drawn only when there is a number, so the empty fallback merely satisfies the
    // type.
    linkingUrl(linkTo.tel(phone ?? ''));
  }

  return (
    <View style={styles.row}>
      {hasAccessToMessages && !callsByService && (
        <RoundButton
          icon={QvIcons.ContentBubbleChatTexting}
          label={loc.t('send_message_to_patient')}
          onPress={write}
          testID="patient-chat"
        />
      )}
      <RoundButton
        icon={QvIcons.ActionCalendar}
        label={loc.t('new_appointment')}
        onPress={book}
        testID="patient-book"
      />
      {Boolean(phone) && (
        <RoundButton
          icon={QvIcons.ActionPhone}
          label={`${loc.t('telefono')}: ${phone}`}
          onPress={call}
        />
      )}
    </View>
  );
}

interface RoundButtonProps {
  icon: string;
  /**
   * Read aloud by screen readers, as the button shows nothing but its icon. For the call it
   * includes the number itself.
   */
  label: string;
  onPress: () => void;
  /**
   * Left out for the call button, which can be found by its label.
   */
  testID?: string;
}

/**
 * `rest` carries the press and the test's name on to the icon, which is the button itself. In the
 * style, a radius of 24 on a side of 48 makes it a circle.
 */
const RoundButton = ({ icon, label, ...rest }: RoundButtonProps) => (
  <QvIcon {...rest} name={icon} size="md" accessibilityLabel={label} style={styles.button} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 16 },
  button: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: palette.gray300,
  },
});
