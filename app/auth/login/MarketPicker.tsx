/*
 * Shows the current market's translated name beside a button that opens the list of markets. The
 * market itself belongs to the parent: a choice goes up through onChange and comes back as
 * countryCode. Only whether the list is open is kept here, and onGoBack is what closes it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { lazyScreen } from '@/components/loading/lazyScreen';
import { loc } from '@/core/localisation';
import { countries } from '@/core/markets';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';

const MarketList = lazyScreen(async () => (await import('./MarketList')).MarketList);

/**
 * isFixed leaves the change button out, while disabled shows it without letting it be pressed.
 */
interface MarketPickerProps {
  countryCode: string;
  onChange: (countryCode: string) => void;
  isFixed: boolean;
  disabled: boolean;
}

/** Names the market that the login goes to, and lets the user choose another. */
export function MarketPicker({ countryCode, onChange, isFixed, disabled }: MarketPickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  // A code that matches no entry's id is shown as it is.
  const market = Object.values(countries).find(({ id }) => id === countryCode);

  return (
    <View style={styles.row}>
      <QvText>{market ? loc.t(market.nameKey) : countryCode}</QvText>
      {!isFixed && (
        <QvButton
          variant="primary"
          emphasis="low"
          size="sm"
          disabled={disabled}
          onPress={() => setIsOpen(true)}
          testID="change-market"
        >
          {loc.t('mobile_login_main_screen_country_change')}
        </QvButton>
      )}
      {isOpen && (
        <MarketList value={countryCode} onChange={onChange} onGoBack={() => setIsOpen(false)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
