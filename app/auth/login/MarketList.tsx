/*
 * Lists every entry of countries under its translated name; the modal is visible for as long as it
 * is mounted, so the parent closes it by no longer rendering it.
 */
import { SelectModal } from '@/components/inputs/select/SelectModal';
import { loc } from '@/core/localisation';
import { countries, type MarketKey } from '@/core/markets';

interface MarketListProps {
  value: string;
  onChange: (countryCode: string) => void;
  onGoBack: () => void;
}

/** All markets, by name. */
export const MarketList = ({ value, onChange, onGoBack }: MarketListProps) => (
  <SelectModal
    visible
    data={Object.values(countries)}
    value={value as MarketKey}
    labelExtractor={({ nameKey }) => loc.t(nameKey)}
    onChange={onChange}
    onGoBack={onGoBack}
  />
);
