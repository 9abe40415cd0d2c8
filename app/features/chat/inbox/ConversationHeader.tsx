/*
 * Draws the bar above the conversation list, with the current list's title as a button on the left
 * and shortcuts to settings on the right. It keeps no state: a press hands the opposite of
 * isSelectorOpened to the parent, and the new value comes back as a prop that changes colour,
 * caret and aria-expanded together. The icons on the right push their screens themselves.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { WorkSans } from '@/design-system/ScaledText';
import { Touchable } from '@/design-system/Touchable';
import { openScreenWithPush } from '@/navigation';
import { MESSAGE_SETTINGS_STACK, SCREEN_KEY_REPLY_TIME } from '@/navigation/screens/messages';
import { usePublicPractitioner } from '@/store/user/usePublicPractitioner';

import { categoryTitles } from './categories';
import type { ListCategory } from './queries';

interface ConversationHeaderProps {
  /**
   * Looked up in categoryTitles for the title, so the header and the selector name a list alike.
   */
  listCategory: ListCategory;
  isSelectorOpened: boolean;
  setSelectorOpened: (isOpened: boolean) => void;
}

/** Names the list on screen, and opens the choice of the other one. */
export function ConversationHeader({
  listCategory,
  isSelectorOpened,
  setSelectorOpened,
}: ConversationHeaderProps) {
  return (
    <QvHeader
      size="md"
      safeArea
      renderLeft={
        <Touchable
          onPress={() => setSelectorOpened(!isSelectorOpened)}
          aria-expanded={isSelectorOpened}
          testID="conversation-header-button"
        >
          <View style={styles.title}>
            <WorkSans
              size="xl"
              color={isSelectorOpened ? 'blueDark' : 'gray900'}
              numberOfLines={1}
              style={styles.text}
            >
              {loc.t(categoryTitles[listCategory])}
            </WorkSans>
            <QvIcon
              name={isSelectorOpened ? QvIcons.CaretCaretTop : QvIcons.CaretCaret}
              size="xs"
            />
          </View>
        </Touchable>
      }
      renderRight={<SettingsIcons />}
    />
  );
}

/** The settings belong to the doctor; whoever else answers sees the reply time alone. */
function SettingsIcons() {
  // The clock stands outside the condition and shows whatever the hook answers; the settings icon
  // appears only once the doctor type is true.
  const { isUserDoctorType } = usePublicPractitioner();
  return (
    <>
      <QvIcon
        name={QvIcons.ActionClock}
        onPress={() => openScreenWithPush(SCREEN_KEY_REPLY_TIME)}
        accessibilityLabel={loc.t('chat_for_doctors_sidebar_reply_time_title')}
      />
      {isUserDoctorType && (
        <QvIcon
          name={QvIcons.ActionSettings}
          offset="right"
          onPress={() => openScreenWithPush(MESSAGE_SETTINGS_STACK)}
          accessibilityLabel={loc.t('mobile_app_messages_settings_title')}
        />
      )}
    </>
  );
}

/**
 * The text may shrink, so a long title is cut to its one line and the caret beside it stays
 * visible. The minimum height keeps the button easy to hit though the text is lower.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  text: { flexShrink: 1 },
});
