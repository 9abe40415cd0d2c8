/*
 * Draws a confirmation with up to two ticks and hands their state to the caller on confirm. The
 * first tick, to inform the patient, is kept here and depends on the contact details; the second,
 * to offer the free time to others, comes from useAdvanceOffer. The modal saves nothing and
 * doesn't hide itself: the caller acts on onConfirm and onClose and steers it through isVisible
 * and isLoading.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvCheckboxField } from '@/design-system/choices/QvCheckboxField';
import { getColorWithOpacity } from '@/design-system/colors';
import { ModalWindow } from '@/design-system/ModalWindow';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { useAdvanceOffer } from './useAdvanceOffer';

/** Whom to tell. */
export interface Notices {
  /** The patient learns of the change. */
  isInformChecked: boolean;
  /** Other patients are offered the time that becomes free. */
  isAdvanceAppointmentChecked: boolean;
}

export interface NotifyPatientModalProps {
  /**
   * Left out, the question about later visits isn't sent and the second tick isn't offered.
   */
  appointmentId?: number;
  /**
   * Left out, no schedule is read, and the second tick counts as unset until the user sets it.
   */
  scheduleId?: number | null;
  /**
   * Owned by the caller. Neither button changes it, so the modal stays until the caller sets it to
   * false.
   */
  isVisible: boolean;
  /**
   * Disables both buttons while the caller works, so that a second press can't confirm twice.
   */
  isLoading: boolean;
  title: string;
  /** Whose visit it is, so that nobody answers for another one. */
  about: string;
  description?: string;
  /**
   * Used as the first tick's visible text and as its accessibility label, since the label itself
   * is an element.
   */
  notifyPatientText: string;
  confirmText: string;
  cancelText: string;
  /** An e-mail address or a phone number. */
  hasPatientContactInfo?: boolean;
  /**
   * Gets the ticks as they stand at the press, with isInformChecked false whenever the patient has
   * no contact details.
   */
  onConfirm: (notices: Notices) => void;
  onClose: () => void;
}

/** Confirms a change of a visit, and asks who is to be told. Its ticks stay when it is closed. */
export function NotifyPatientModal({
  appointmentId,
  scheduleId,
  isVisible,
  isLoading,
  title,
  about,
  description,
  notifyPatientText,
  confirmText,
  cancelText,
  hasPatientContactInfo = false,
  onConfirm,
  onClose,
}: NotifyPatientModalProps) {
  // Holds the user's wish, apart from whether it can be met. It starts as true, so the patient is
  // informed unless the user says otherwise.
  const [isInformed, setIsInformed] = useState(true);
  // What is shown and sent. Without contact details it is false whatever the wish, and the wish
  // itself is kept: if the details arrive later, the tick comes back as the user left it.
  const isInformChecked = hasPatientContactInfo && isInformed;
  // isOffered decides only whether the second tick is drawn. isChecked goes to onConfirm either
  // way, so a schedule set to notify gives true even where the tick isn't shown.
  const { isOffered, isChecked, setIsChecked } = useAdvanceOffer({ appointmentId, scheduleId });

  return (
    <ModalWindow transparent visible={isVisible} animationType="fade" onCovered={onClose}>
      <View style={styles.layer}>
        <View style={styles.card} testID="notify-patient-confirmation-modal">
          <QvText type={textTypes.body.medium} style={styles.title} accessibilityRole="header">
            {title}
          </QvText>
          <QvText type={textTypes.body.smallRegular} color="gray600" style={styles.about}>
            {about}
          </QvText>
          <ScrollView style={styles.body}>
            {description && <QvText type={textTypes.body.smallRegular}>{description}</QvText>}
            <QvCheckboxField
              hasLeadingIcon
              isChecked={isInformChecked}
              disabled={!hasPatientContactInfo}
              onChange={setIsInformed}
              accessibilityLabel={notifyPatientText}
              label={
                <Explained
                  text={notifyPatientText}
                  color={hasPatientContactInfo ? 'gray900' : 'gray600'}
                  explanation={
                    hasPatientContactInfo
                      ? undefined
                      : loc.t('calendar_appointment_edition_modal_descr_no_patient_details')
                  }
                  explanationColor="yellowDark"
                />
              }
              wrapStyle={styles.choice}
              testID="notify-patient"
            />
            {isOffered && (
              <QvCheckboxField
                hasLeadingIcon
                isChecked={isChecked}
                onChange={setIsChecked}
                label={
                  <Explained
                    text={loc.t(
                      'calendar_appointment_edition_modal_checkbox_notify_other_patients_advance_appointment',
                    )}
                    explanation={loc.t(
                      'calendar_appointment_edition_modal_checkbox_notify_other_patients_advance_appointment_explanation',
                    )}
                  />
                }
                wrapStyle={styles.choice}
              />
            )}
          </ScrollView>
          <View style={styles.actions}>
            <QvButton disabled={isLoading} onPress={onClose}>
              {cancelText}
            </QvButton>
            <QvButton
              variant="primary"
              disabled={isLoading}
              onPress={() => onConfirm({ isInformChecked, isAdvanceAppointmentChecked: isChecked })}
              testID="notify-patient-confirmation-modal-confirm-button"
            >
              {confirmText}
            </QvButton>
          </View>
        </View>
      </View>
    </ModalWindow>
  );
}

interface ExplainedProps {
  text: string;
  color?: string;
  /**
   * Left out, the text stands alone, as it does for the first tick when the patient can be
   * reached.
   */
  explanation?: string;
  /**
   * Falls back to gray600; the first tick passes yellowDark, so that the reason why it is disabled
   * stands out.
   */
  explanationColor?: string;
}

/**
 * A label of two lines for a checkbox: what is ticked, and smaller below it what that means or why
 * it can't be.
 */
const Explained = ({ text, color, explanation, explanationColor = 'gray600' }: ExplainedProps) => (
  <View style={styles.explained}>
    <QvText color={color}>{text}</QvText>
    {explanation && (
      <QvText type={textTypes.body.smallRegular} color={explanationColor}>
        {explanation}
      </QvText>
    )}
  </View>
);

/**
 * The card grows with its content up to 90% of the height. From there the body gives way and
 * scrolls, because it alone has flexShrink, so the title and the buttons stay in view. Its
 * flexGrow of 0 keeps a short text from stretching the card.
 */
const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: getColorWithOpacity(palette.black, 0.5),
  },
  card: {
    width: '100%',
    maxWidth: 496,
    maxHeight: '90%',
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  title: { paddingHorizontal: 14, paddingTop: 16, paddingBottom: 8 },
  about: { paddingHorizontal: 14 },
  body: { flexGrow: 0, flexShrink: 1, marginVertical: 8, paddingHorizontal: 16 },
  // The box stays beside the first line.
  choice: { alignItems: 'flex-start', paddingVertical: 10 },
  explained: { gap: 2 },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 10,
    paddingTop: 20,
    paddingBottom: 16,
  },
});
