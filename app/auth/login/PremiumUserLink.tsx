/*
 * Shows a short text for people without an account and a button that opens the sales contact page
 * of their market.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { DEFAULT_COUNTRY_CODE, getSalesContactUrl, isMarketKey } from '@/core/markets';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openLink } from '@/platform/links';

/** Leads who has no account yet to the market's sales contact. */
export function PremiumUserLink({ countryCode }: { countryCode: string }) {
  // The country code is a plain string, so it is checked first; one that is no market key leads to
  // the default country's contact instead of a lookup that can't succeed.
  const market = isMarketKey(countryCode) ? countryCode : DEFAULT_COUNTRY_CODE;
  return (
    <View style={styles.block}>
      <QvText type={textTypes.body.medium} align="center">
        {loc.t('mobile_app_for_patients_home_not_registered_title')}
      </QvText>
      <QvButton emphasis="low" onPress={() => openLink(getSalesContactUrl(market))}>
        {loc.t('mobile_app_for_patients_home_not_registered_link')}
      </QvButton>
    </View>
  );
}

const styles = StyleSheet.create({ block: { alignItems: 'center' } });
