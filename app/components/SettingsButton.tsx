import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system/QvButton';
import { QvIcons } from '@/design-system/QvIcons';
import { hasAppSettings, openAppSettings } from '@/platform/links';

/** Leads to where a refused permission can be given. Browsers ask beside their address line. */
export const SettingsButton = () =>
  hasAppSettings && (
    <QvButton variant="primary" iconRight={QvIcons.ActionOut} onPress={openAppSettings}>
      {loc.t('messages_settings_page_automatic_messages_descr_settings_link')}
    </QvButton>
  );
