/*
 * Shows the marketplace's onboarding in a web view, with the access token in a request header. The
 * web view reports back in two ways: navigation states, which feed the back handling, and
 * messages, of which one ends the page. Finishing returns to the entry screen, and leaving in
 * whatever way notes a change to the payments when the page unmounts.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { trackEvent } from '@/analytics';
import { useAuthTokens } from '@/auth/useAuthTokens';
import { WebPage } from '@/components/webPage/WebPage';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { palette } from '@/design-system/palette';
import { useSystemBack } from '@/design-system/useSystemBack';
import { popScreen, popToScreen } from '@/navigation';
import { SCREEN_KEY_PAYMENTS_ONBOARDING_ENTRY } from '@/navigation/screens/account';
import type { WebPageHandle } from '@/platform/webPage.types';
import { useQuery } from '@/store';
import { getTestVortaMarketplaceAppUrl } from '@/store/environment/registry';
import { noteChange } from '@/store/freshness/changes';
import { GET_TEST_PROPERTIES } from '@/store/general/queries';

/**
 * Appended to the host as it is, so the host has to bring the scheme and no slash at its end.
 */
const PATH = '/payments/onboarding';

/**
 * Runs inside the web page and can't use anything from the app. It waits for DOMContentLoaded
 * because document.head may not exist yet when the script is injected.
 */
const fitToWidth = `document.addEventListener('DOMContentLoaded', function () {
  var meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=0';
  document.head.appendChild(meta);
});`;

/** A test environment has a marketplace of its own; the candidate uses the real one. */
function useMarketplaceHost() {
  // Both the flag and a name are needed for a test host. Until the query has answered, the empty
  // object leads to the production host.
  const { isTestVorta, testVortaName } = useQuery(GET_TEST_PROPERTIES).data ?? {};
  return isTestVorta && testVortaName
    ? getTestVortaMarketplaceAppUrl(testVortaName)
    : getLocalCountry().env.production.marketplaceHost;
}

/**
 * Text that isn't JSON gives undefined instead of an exception, and so does valid JSON without an
 * event: "null" parses to null, and the optional chaining covers that.
 */
function readEvent(text: string): unknown {
  try {
    return JSON.parse(text)?.event;
  } catch {
    return undefined;
  }
}

/** The marketplace's own page, on which a doctor opens the payment account. */
export function PaymentsOnboardingPage() {
  const page = useRef<WebPageHandle>(null);
  const { accessToken = '' } = useAuthTokens();
  const host = useMarketplaceHost();
  // Follows the web view through onNavigationState and starts with no way back, so a press before
  // the first report leaves the screen.
  const [place, setPlace] = useState({ url: '', canGoBack: false });

  // Steps back within the web page first and leaves the screen once there is no step left. The
  // system's back is handled by the same function, so it agrees with the arrow in the header.
  const goBack = () => (place.canGoBack ? page.current?.goBack() : popScreen());
  useSystemBack(place.canGoBack, goBack);
  // What the doctor does there, only the server knows.
  useOnMount(() => () => void noteChange(['payments']));

  function onMessage(text: string) {
    if (readEvent(text) !== 'ONBOARDING_FINISHED') return;
    trackEvent('dappPayments', 'paymentsOnboardingWebviewClosed', {
      properties: { page_location: place.url },
    });
    // Goes to the entry screen by its key and not one step back. That screen gets the focus again,
    // which lets it move on to the switches if the account is onboarded.
    popToScreen(SCREEN_KEY_PAYMENTS_ONBOARDING_ENTRY);
  }

  return (
    <View style={{ flex: 1, backgroundColor: palette.white }}>
      <QvScreenHeader
        align="left"
        onGoBack={goBack}
        title={loc.t('mobile_main_menu_settings_payments')}
      />
      <WebPage
        ref={page}
        uri={host + PATH}
        headers={{ 'qv-revenue-token': accessToken }}
        scripts={fitToWidth}
        onMessage={onMessage}
        onNavigationState={setPlace}
      />
    </View>
  );
}
