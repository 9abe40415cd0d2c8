/*
 * Shows the support chat of the local country as a web page under a header, and posts the user's
 * details to it once it has loaded. The page isn't mounted before the profile is there, so
 * introduceUser has something to tell when onLoadEnd calls it.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { WebPage } from '@/components/webPage/WebPage';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { palette } from '@/design-system/palette';
import { popScreen } from '@/navigation';
import { LIVE_AGENT_SCREEN_KEY } from '@/navigation/screens/account';
import type { WebPageHandle } from '@/platform/webPage.types';
import { useQuery } from '@/store';
import { GET_PROFILE } from '@/store/user/queries';

/** The market's support chat, which learns who is asking. */
export function LiveAgentScreen() {
  // Null until the page is mounted, hence the optional call in introduceUser.
  const page = useRef<WebPageHandle>(null);
  const profile = useQuery(GET_PROFILE).data?.getProfile;

  // The page's own origin alone gets it: a user may have followed a link elsewhere.
  function introduceUser() {
    // culture and loginUsername go out under other names, cultureCode and email. JSON.stringify
    // leaves out fields that are undefined but writes those that are null.
    const { culture, loginUsername, firstName, lastName } = profile ?? {};
    const message = { cultureCode: culture, email: loginUsername, firstName, lastName };
    page.current?.postMessage(JSON.stringify(message));
  }

  // The header doesn't wait for the profile, so the user can go back even if it never comes.
  return (
    <View style={{ flex: 1, backgroundColor: palette.white }} testID={LIVE_AGENT_SCREEN_KEY}>
      <QvScreenHeader
        align="left"
        onGoBack={popScreen}
        title={loc.t('mobile_main_menu_settings_send_feedback')}
      />
      {profile && (
        <WebPage
          ref={page}
          uri={getLocalCountry().env.production.salesForceChatEndpoint}
          onLoadEnd={introduceUser}
        />
      )}
    </View>
  );
}
