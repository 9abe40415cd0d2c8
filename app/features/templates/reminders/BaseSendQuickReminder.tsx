/*
 * Lays out the screen that the quick reminders share: a header with an edit link, the scrolling
 * message and a footer with the send button. It keeps no state of its own. The callers in this
 * folder take `isSending`, `onSend` and `onEdit` from `useQuickReminder` and pass a
 * `MessagesPreview` as children.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Footer } from '@/components/footer/Footer';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { StretchedScrollView } from '@/components/list/StretchedScrollView';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvButton } from '@/design-system/QvButton';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';

interface BaseSendQuickReminderProps {
  /**
   * While true, the button shows its loading state and the edit link is disabled, so the text
   * can't be opened for change during sending.
   */
  isSending: boolean;
  /**
   * Called straight from the press, without asking for confirmation first.
   */
  onSend: () => void;
  /** None until there is something to change. */
  onEdit?: () => void;
  /** The message as the patient will see it. */
  children: ReactNode;
}

/**
 * The edit link stays in place but disabled while `onEdit` is undefined, so the header doesn't
 * shift once the template arrives.
 */
export const BaseSendQuickReminder = ({
  isSending,
  onSend,
  onEdit,
  children,
}: BaseSendQuickReminderProps) => (
  <Background type="secondary">
    <QvScreenHeader
      align="left"
      safeArea
      title={loc.t('messages_settings_page_quick_reminders_title')}
      onGoBack={popScreen}
      ContentRight={
        <QvLink emphasis="medium" disabled={!onEdit || isSending} onPress={onEdit}>
          {loc.t('edit')}
        </QvLink>
      }
    />
    <StretchedScrollView>
      <ResponsiveContainer style={styles.content}>
        <QvText type={textTypes.heading.h3SemiBold}>{loc.t('message_generic')}</QvText>
        {children}
      </ResponsiveContainer>
    </StretchedScrollView>
    <Footer>
      <QvButton
        variant="primary"
        iconRight={QvIcons.ActionPaperPlane}
        isLoading={isSending}
        onPress={onSend}
        testID="send-reminder"
      >
        {loc.t('send')}
      </QvButton>
    </Footer>
  </Background>
);

const styles = StyleSheet.create({ content: { gap: 16, paddingHorizontal: 16 } });
