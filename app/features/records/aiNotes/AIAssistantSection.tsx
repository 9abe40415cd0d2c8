/*
 * Shows where the AI notes of a visit stand and leads on to them. The shared hook supplies the
 * state and the press action, and the card only chooses a look: failure, nothing, a placeholder,
 * an invitation to start, or a compact row. The order of these checks matters, since the first
 * that applies wins. Both pressable forms go through one handler, so they are tracked alike.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { FailedPart } from '@/components/fetched/FailedPart';
import { Circle } from '@/components/views/Circle';
import { loc, type TranslationKey } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';
import type { Appointment } from '@/store/appointments/types';

import { useAIAssistantLogic } from '../shared/useAIAssistantLogic';
import { type NotesStatus, STATUS_TYPES } from './status';

/**
 * Shared by the icon and its placeholder, so the row doesn't jump when loading ends.
 */
const CIRCLE = 32;

/**
 * Typed as a full record, so a new status doesn't compile until it has a title.
 */
const titles: Record<NotesStatus, TranslationKey> = {
  [STATUS_TYPES.NOT_STARTED]: 'ai_assistant_in_doctors_app_patient_section_ai_notes_title',
  [STATUS_TYPES.PROCESSING]:
    'ai_assistant_in_doctors_app_patient_section_ai_notes_desc_in_progress',
  [STATUS_TYPES.FINISHED]: 'ai_assistant_in_doctors_app_patient_section_ai_notes_desc_ok',
  [STATUS_TYPES.FAILED]: 'ai_assistant_in_doctors_app_patient_section_generating_error_title',
};

/** The card above an episode that leads to the AI notes of its visit. */
export function AIAssistantSection({ appointment }: { appointment: Appointment }) {
  // The hook's failed value is either falsy or the props that FailedPart needs, which is why it is
  // spread there.
  const { failed, isVisible, isLoading, status, handleOnPress } = useAIAssistantLogic({
    appointment,
    withPolling: true,
  });
  // Comes before the visibility check, so a failure is shown even while isVisible is false. The
  // status may not be known then, so the part goes by the not-started title.
  if (failed) {
    return (
      <View style={styles.card}>
        <FailedPart name={loc.t(titles[STATUS_TYPES.NOT_STARTED])} {...failed} />
      </View>
    );
  }
  if (!isVisible) return null;
  // A grey circle and bar stand in for the icon and title until the status can be trusted to pick
  // a text.
  if (isLoading) {
    return (
      <View style={[styles.card, styles.row]}>
        <Circle size={CIRCLE} color={palette.gray200} />
        <View style={styles.line} />
      </View>
    );
  }

  // Tracks the press before handing over to the hook, which decides where it leads.
  function press() {
    trackEvent('dappAIAssistant', 'aiAssistantFromEpisode');
    handleOnPress();
  }
  const title = loc.t(titles[status]);
  const icon = (
    <Circle size={CIRCLE} color={palette.blueLight}>
      <QvIcon name={QvIcons.SymbolsSmart} size="sm" color="blue" />
    </Circle>
  );

  // Only this status gets the tall card with a description and a button; here the card itself
  // can't be pressed.
  if (status === STATUS_TYPES.NOT_STARTED) {
    return (
      <View style={styles.card}>
        <View style={styles.row}>
          {icon}
          <QvText type={textTypes.heading.h3SemiBold}>{title}</QvText>
        </View>
        <QvText>{loc.t('ai_assistant_in_doctors_app_patient_section_ai_notes_desc')}</QvText>
        <QvButton variant="primary" iconLeft={QvIcons.SymbolsSmart} onPress={press}>
          {loc.t('ai_assistant_in_doctors_app_patient_section_ai_notes_cta')}
        </QvButton>
      </View>
    );
  }
  // Processing, finished and failed share this row and differ by title; failed also swaps the
  // icon. The row stays pressable in all three.
  return (
    <Touchable onPress={press} style={[styles.card, styles.row]}>
      {status === STATUS_TYPES.FAILED ? <QvIcon name={QvIcons.ActionInfo} /> : icon}
      <QvText style={styles.fill}>{title}</QvText>
      <QvIcon name={QvIcons.CaretCaretRight} />
    </Touchable>
  );
}

/**
 * The card style carries the padding and background, and row turns it sideways, so the two are
 * combined for the placeholder and the compact form.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, backgroundColor: palette.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  line: { height: 18, width: '60%', borderRadius: 4, backgroundColor: palette.gray200 },
});
