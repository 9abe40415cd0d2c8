/*
 * Draws the list row that follows a visit's AI notes from not started to finished or failed. The
 * decisions come from useAIAssistantLogic: whether the row appears, which status applies, whether
 * something is still loading and what a press does. The component turns them into a failure
 * notice, nothing at all, grey bars or a title with its subtitle. A divider belongs to each drawn
 * row, so a hidden row leaves no stray line behind.
 */
import { StyleSheet, View } from 'react-native';

import { FailedPart } from '@/components/fetched/FailedPart';
import { loc, type TranslationKey } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { palette } from '@/design-system/palette';
import { QvBadge } from '@/design-system/QvBadge';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';

import { type NotesStatus, STATUS_TYPES } from '../aiNotes/status';
import { type AIAssistantProps, useAIAssistantLogic } from './useAIAssistantLogic';

/**
 * Keyed by the status type, so a status added there without its two texts here fails to compile.
 */
const STATUS_TEXTS: Record<NotesStatus, [title: TranslationKey, subtitle: TranslationKey]> = {
  [STATUS_TYPES.NOT_STARTED]: [
    'ai_assistant_in_doctors_app_appointment_details_section_start_title',
    'ai_assistant_in_doctors_app_appointment_details_section_start_desc',
  ],
  [STATUS_TYPES.PROCESSING]: [
    'ai_assistant_in_doctors_app_appointment_details_section_preparing_title',
    'ai_assistant_in_doctors_app_appointment_details_section_preparing_desc',
  ],
  [STATUS_TYPES.FINISHED]: [
    'ai_assistant_in_doctors_app_appointment_details_section_ready_title',
    'ai_assistant_in_doctors_app_appointment_details_section_ready_desc',
  ],
  [STATUS_TYPES.FAILED]: [
    'ai_assistant_in_doctors_app_appointment_details_section_generating_error_title',
    'ai_assistant_in_doctors_app_appointment_details_section_generating_error_desc',
  ],
};

/** The row of a visit that tells how far its AI notes are, and leads to them. */
export function AIAssistantItem(props: AIAssistantProps) {
  // Polling is set after the spread and so wins over whatever the caller passes.
  const { failed, isVisible, isLoading, status, handleOnPress } = useAIAssistantLogic({
    ...props,
    withPolling: true,
  });
  // Has to come before the visibility check: the hook reports isVisible as false whenever there is
  // a failure, so the other order would hide the notice.
  if (failed) {
    return (
      <>
        <ListItem renderLeft={<QvIcon name={QvIcons.SymbolsSmart} />}>
          <FailedPart
            name={loc.t('ai_assistant_in_doctors_app_patient_section_ai_notes_title')}
            {...failed}
          />
        </ListItem>
        <QvDivider />
      </>
    );
  }
  if (!isVisible) return null;
  // Decides on both the badge and its grey bar, so the loading row has the same parts as the
  // loaded one.
  const isNew = status === STATUS_TYPES.NOT_STARTED;
  // While the notes are being prepared there is nothing to open: the row loses its press and its
  // caret, and the hook ignores a press in that state as well. Failed notes can still be pressed,
  // which takes the user back to opening the visit's notes.
  const canBeOpened = status !== STATUS_TYPES.PROCESSING;
  const [title, subtitle] = STATUS_TEXTS[status];
  // isLoading is also true while a press is opening notes. That flag is shared between the places
  // that offer notes, so a press on one visit shows the bars in other mounted rows too.
  return (
    <>
      <ListItem
        onPress={canBeOpened ? handleOnPress : undefined}
        renderLeft={
          <QvIcon
            name={status === STATUS_TYPES.FAILED ? QvIcons.ActionInfo : QvIcons.SymbolsSmart}
          />
        }
        renderRight={canBeOpened && <QvIcon name={QvIcons.CaretCaretRight} />}
        testID="ai-notes-row"
      >
        {isLoading ? (
          <View>
            {isNew && <View style={[styles.bar, styles.badge]} />}
            <View style={[styles.bar, { width: '90%', marginBottom: 6 }]} />
            <View style={[styles.bar, { width: '70%' }]} />
          </View>
        ) : (
          <>
            {isNew && (
              <QvBadge color="purple" emphasis="low">
                {loc.t('new')}
              </QvBadge>
            )}
            <ListItemTitle numberOfLines={undefined}>{loc.t(title)}</ListItemTitle>
            <ListItemSubtitle numberOfLines={undefined}>{loc.t(subtitle)}</ListItemSubtitle>
          </>
        )}
      </ListItem>
      <QvDivider />
    </>
  );
}

/**
 * The bars' widths are set where they are used; only the badge's is fixed.
 */
const styles = StyleSheet.create({
  bar: { height: 18, marginBottom: 4, borderRadius: 4, backgroundColor: palette.gray200 },
  badge: { width: 50 },
});
