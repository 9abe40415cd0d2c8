/*
 * Shows the web page of a visit's video call under a header and keeps the screen lit meanwhile.
 * useCallAccess decides when the page may appear and whether the header warns of missing access to
 * the camera or microphone. The page is signed in by cookies made from the session's tokens. Its
 * messages come back through onMessage, and the one that reports a disconnection closes the
 * screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebPage } from '@/components/webPage/WebPage';
import { loc } from '@/core/localisation';
import { getStateAuthTokens } from '@/core/session/tokens';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { ScreenTitle } from '@/design-system/headers/ScreenTitle';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { popScreen } from '@/navigation';
import type {
  AppointmentScreens,
  SCREEN_VIDEO_SESSION_WEB_VIEW,
} from '@/navigation/screens/appointments';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useLitScreen } from '@/platform/keepAwake';
import { useQuery } from '@/store';
import { getSaasHost } from '@/store/environment';
import { GET_ENVIRONMENT_PROPERTIES } from '@/store/general/queries';
import { getAPIEnvironment } from '@/store/link/authLink';

import { useCallAccess } from './useCallAccess';
import { getSignInCookies, getVideoPageUrl, isDisconnected } from './videoPage';

/** A visit's video call, in the practice's own web page; it closes when the call ends. */
export function VideoSessionWebView({
  eventId = 0,
}: AppointmentScreens[typeof SCREEN_VIDEO_SESSION_WEB_VIEW]) {
  useLitScreen();
  const close = useCloseScreen();
  const { isAccessMissing, canPageAsk, askAgain } = useCallAccess();
  // Made once, when the screen opens: tokens renewed during the call don't change the cookies
  // given to the page.
  const [signIn] = useState(() => getSignInCookies(getStateAuthTokens()));
  // Undefined until the query has data, hence the optional access in the next line.
  const local = useQuery(GET_ENVIRONMENT_PROPERTIES).data;
  const environment = getAPIEnvironment(local?.isCandidate, local?.isTestVorta);
  const host = getSaasHost({ environment });

  // The page is mounted only once canPageAsk is true. A refusal doesn't keep it away: it appears
  // all the same, with the warning icon above, and pressing that asks again. Other messages than
  // the disconnection leave the screen open.
  return (
    <View style={styles.screen}>
      <QvHeader
        align="left"
        safeArea
        onGoBack={popScreen}
        renderContent={
          <ScreenTitle>{loc.t('appointment_details_online_consultation_title')}</ScreenTitle>
        }
        renderRight={
          isAccessMissing && (
            <QvIcon
              name={QvIcons.ActionWarning}
              color="red"
              offset="right"
              onPress={askAgain}
              accessibilityLabel={loc.t('app_waiting_room_wizard_access_camera_cta')}
            />
          )
        }
      />
      {canPageAsk && (
        <WebPage
          uri={getVideoPageUrl(host, eventId)}
          staysOn={host}
          cookies={signIn}
          onMessage={(message) => isDisconnected(message) && close()}
          testID="video-session"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });
