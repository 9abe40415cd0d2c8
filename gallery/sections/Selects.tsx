/*
 * Shows the select fields for one value and for several. Each field's choice lives in state here
 * and returns to the field as its value. The list of cities is also filtered here, from the search
 * text that the select reports, so the select gets only the matches.
 */
import { useState } from 'react';

import { InputValue } from '@/components/inputs/InputValue';
import { MultiSelect } from '@/components/inputs/select/MultiSelect';
import { Select } from '@/components/inputs/select/Select';
import { SelectValueItem } from '@/components/inputs/select/SelectValueItem';
import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';

import { Sample } from '../Sample';

/**
 * Two entries have a subtitle and a colour, the third an icon in their place, so one renderer is
 * seen with each shape.
 */
const addresses = [
  { id: 1, title: 'Calle Mayor 1', name: 'Calle Mayor 1', subtitle: 'Madrid', color: palette.blue },
  {
    id: 2,
    title: 'Gran Vía 20',
    name: 'Gran Vía 20',
    subtitle: 'Bilbao',
    color: palette.red,
    badges: [{ name: 'New', color: 'turquoise' as const }],
  },
  { id: 3, title: 'Online', name: 'Online', icon: 'media-video-consultation' },
];

/**
 * Codes count from 0 and names from 1: the code c4000 belongs to "City 4001".
 */
const cities = Array.from({ length: 8000 }, (_, index) => ({
  code: `c${index}`,
  city: `City ${index + 1}`,
}));

const days = { mon: 'Monday', tue: 'Tuesday', wed: 'Wednesday' };

export function Selects() {
  const [address, setAddress] = useState<number>(1);
  const [city, setCity] = useState('c4000');
  // Matched as a case-sensitive part of the name: "City 799" leaves 11 cities, 799 itself and 7990
  // to 7999, while "city 799" leaves none and brings up the empty component.
  const [search, setSearch] = useState('');
  // Maps a day's key to whether it is chosen; a missing key counts as not chosen. The text follows
  // the order of the days, not that of choosing: { wed: true, mon: true } reads "Monday,
  // Wednesday".
  const [chosen, setChosen] = useState<Readonly<Record<string, boolean>>>({ mon: true });
  return (
    <>
      <Sample title="One out of a list">
        <Select
          testID="address"
          label="Address"
          data={addresses}
          value={address}
          onChange={setAddress}
          renderValue={SelectValueItem}
          hideSubtitleInInput
        />
        <Select
          testID="city"
          label="City, out of 8000"
          data={cities.filter((each) => each.city.includes(search))}
          itemValueField="code"
          itemLabelField="city"
          value={city}
          onChange={setCity}
          renderValue={(each) => <InputValue>{each.city}</InputValue>}
          placeholder="Choose a city"
          onSearchChange={setSearch}
          EmptySelectorListComponent={<QvText align="center">No such city</QvText>}
        />
        <Select data={addresses} placeholder="Nothing chosen" renderValue={SelectValueItem} />
        <Select data={addresses} value={2} renderValue={SelectValueItem} disabled />
        <Select data={addresses} loading />
      </Sample>
      <Sample title="Several">
        <MultiSelect
          testID="days"
          label="Days"
          data={days}
          value={chosen}
          onSave={setChosen}
          renderValue={(value) => (
            <InputValue>
              {Object.entries(days)
                .filter(([key]) => value[key])
                .map(([, name]) => name)
                .join(', ')}
            </InputValue>
          )}
        />
      </Sample>
    </>
  );
}
