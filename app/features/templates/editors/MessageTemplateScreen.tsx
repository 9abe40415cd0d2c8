import type { MESSAGE_TEMPLATE_SCREEN_KEY, MessageScreens } from '@/navigation/screens/messages';

import { MessagesEditCustomTemplate } from './MessagesEditCustomTemplate';

/** For older links. Its requests call the text by another name. */
export const MessageTemplateScreen = ({
  text,
  ...template
}: MessageScreens[typeof MESSAGE_TEMPLATE_SCREEN_KEY]) => (
  <MessagesEditCustomTemplate {...template} customText={text} textField="text" />
);
