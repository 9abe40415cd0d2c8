/*
 * Shows the entry screen of the message settings, a short menu whose rows each open a further
 * screen. The rows for templates and for the public profile are always there, while the one for
 * automatic messages depends on the doctor's profile. It changes nothing itself and reads just
 * that one setting.
 */
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { Background } from '@/components/views/Background';
import { loc, type TranslationKey } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush, popScreen } from '@/navigation';
import {
  MESSAGE_AUTOMATIC_KEY,
  MESSAGE_PROFILE_KEY,
  MESSAGES_TEMPLATES_KEY,
} from '@/navigation/screens/messages';
import { useQuery } from '@/store';
import { GET_PROFILE } from '@/store/user/queries';

/** Where the doctor says what patients are written. */
export function MessagesSettings() {
  // Undefined until the profile has loaded, so the row for automatic messages is absent at first
  // and may appear a moment later.
  const settings = useQuery(GET_PROFILE).data?.getProfile?.userSettings;
  // `Boolean` turns a missing setting into false, which renders nothing. Without it, a value such
  // as 0 would itself be rendered, and React Native throws on a bare number outside a text.
  return (
    <Background type="secondary" testID="message-settings">
      <QvScreenHeader
        isModal
        safeArea
        title={loc.t('mobile_app_messages_settings_title')}
        onClose={popScreen}
      />
      <QvDivider />
      <ResponsiveContainer noPadding>
        <SettingRow
          title="templates_generic"
          opens={MESSAGES_TEMPLATES_KEY}
          testID="message-setting-template-item"
        />
        {Boolean(settings?.chatEventNotification) && (
          <SettingRow
            title="messages_settings_page_automatic_messages_title"
            opens={MESSAGE_AUTOMATIC_KEY}
            testID="message-setting-automatic-message-item"
          />
        )}
        <SettingRow
          title="messages_settings_page_messages_from_profile_title"
          opens={MESSAGE_PROFILE_KEY}
          testID="message-setting-from-profile-item"
        />
      </ResponsiveContainer>
    </Background>
  );
}

interface SettingRowProps {
  /**
   * A translation key, not the finished text; the row looks it up.
   */
  title: TranslationKey;
  /**
   * Limited to three screens, which are opened without params; a screen that needs some can't
   * simply be added here.
   */
  opens: typeof MESSAGES_TEMPLATES_KEY | typeof MESSAGE_AUTOMATIC_KEY | typeof MESSAGE_PROFILE_KEY;
  testID: string;
}

/**
 * Brings its own divider, so a row left out leaves no stray line behind.
 */
const SettingRow = ({ title, opens, testID }: SettingRowProps) => (
  <>
    <ListItem
      onPress={() => openScreenWithPush(opens)}
      renderRight={<QvIcon name={QvIcons.CaretCaretRight} />}
      testID={testID}
    >
      <ListItemTitle>{loc.t(title)}</ListItemTitle>
    </ListItem>
    <QvDivider />
  </>
);
