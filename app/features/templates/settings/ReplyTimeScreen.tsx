/*
 * Puts the same profile message settings under two headers, one modal with a close button and one
 * with a way back. Both leave through popScreen, which does nothing where there is no screen to
 * return to.
 */
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { popScreen } from '@/navigation';

import { MessagesFromProfile } from './MessagesFromProfile';

/**
 * Called at each render, so the text isn't fixed when the module loads.
 */
const title = () => loc.t('chat_for_doctors_sidebar_reply_time_title');

/** On top of the messages tab. */
export const ReplyTimeScreen = () => (
  <Background type="secondary" testID="reply-time">
    <QvScreenHeader isModal safeArea title={title()} onClose={popScreen} />
    <MessagesFromProfile />
  </Background>
);

/** The same among the messaging settings. */
export const MessagesProfile = () => (
  <Background type="secondary" testID="messages-from-profile">
    <QvScreenHeader align="left" safeArea title={title()} onGoBack={popScreen} />
    <MessagesFromProfile />
  </Background>
);
