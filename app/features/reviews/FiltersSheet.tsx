/*
 * Lets the user choose reviews by reply status and by address in a bottom sheet. The choice lives
 * in the sheet's own state, which starts from the filters in the payload, and it reaches the
 * caller through `onApply` when the button is pressed. Clearing hands over the empty filters at
 * once, and closing drops the choice without a call.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { CustomActionSheet } from '@/components/sheets/frames/CustomActionSheet';
import { useSheetInsets } from '@/components/sheets/frames/sheetInsets';
import type { SheetProps } from '@/components/sheets/registry';
import { hideBottomSheet } from '@/components/sheets/show';
import { loc } from '@/core/localisation';
import { QvCheckboxField } from '@/design-system/choices/QvCheckboxField';
import { RadioField } from '@/design-system/choices/RadioField';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import type { ReviewAddress } from '@/store/reviews/types';

import { type ChosenFilters, getAddressLabel, NO_FILTERS, REPLY_STATUSES } from './filters';

/**
 * Merged into the map of sheet payloads, so that `SheetProps<'OPINIONS_FILTERS'>` below knows the
 * type of what this sheet is opened with.
 */
declare module '@/components/sheets/ids' {
  interface SheetPayloads {
    OPINIONS_FILTERS: {
      filters: ChosenFilters;
      /** Chosen from where there are several. */
      addresses: readonly ReviewAddress[];
      /**
       * Gets the complete filters, from applying and clearing alike, so the caller replaces its
       * own with them and has nothing to merge.
       */
      onApply: (filters: ChosenFilters) => void;
    };
  }
}

/** Which reviews the list shows; nothing counts until it is applied. */
export function FiltersSheet({ sheetId, payload }: SheetProps<'OPINIONS_FILTERS'>) {
  // Read on the first render only: a payload that changes while the sheet is open doesn't
  // overwrite what has been chosen since. Without a payload the sheet starts unfiltered.
  const [filters, setFilters] = useState(payload?.filters ?? NO_FILTERS);
  // With one address or none, the section for addresses is left out, as there is nothing to choose
  // between. Address IDs that came with the filters still stay in the state and are applied with
  // the rest.
  const addresses = payload?.addresses ?? [];
  const hide = () => hideBottomSheet(sheetId);
  const insets = useSheetInsets();

  function apply() {
    // The caller gets the filters before the sheet is hidden, and the event reports the same
    // values.
    payload?.onApply(filters);
    trackEvent('opinions', 'opinionFilters', {
      properties: { object_value: filters.status, address_id: filters.addressIds },
    });
    hide();
  }
  // Doesn't wait for the apply button and leaves the sheet's own state alone, since the sheet
  // closes right away. No filter event is sent for it.
  function clear() {
    payload?.onApply(NO_FILTERS);
    hide();
  }
  // Works on the latest state and builds a new array each time, so neither the caller's filters
  // nor the shared `NO_FILTERS` are changed in place. From [3, 5], ticking 7 gives [3, 5, 7], and
  // unticking 3 gives [5].
  const choose = (id: number, isChosen: boolean) =>
    setFilters(({ addressIds, ...rest }) => ({
      ...rest,
      addressIds: isChosen ? [...addressIds, id] : addressIds.filter((each) => each !== id),
    }));

  // The header and the button are passed apart from the body, which holds the choices alone. The
  // status is a single choice among radio fields, while the addresses can be combined.
  return (
    <CustomActionSheet
      id={sheetId}
      showCloseButton={false}
      contentStyle={[styles.white, insets]}
      HeaderComponent={
        <>
          <View style={styles.header}>
            <QvIcon
              name={QvIcons.ActionClose}
              color="gray600"
              accessibilityLabel={loc.t('close')}
              onPress={hide}
            />
            <QvText
              type={textTypes.heading.h3SemiBold}
              accessibilityRole="header"
              style={styles.title}
            >
              {loc.t('filters_generic')}
            </QvText>
            <QvLink onPress={clear}>{loc.t('mobile_app_search_clear_all_cta')}</QvLink>
          </View>
          <QvDivider />
        </>
      }
      BottomComponent={
        <View style={styles.white}>
          <QvDivider />
          <View style={styles.button}>
            <QvButton variant="primary" onPress={apply}>
              {loc.t('mobile_opinions_apply_filters')}
            </QvButton>
          </View>
        </View>
      }
    >
      <View style={styles.body}>
        <QvText type={textTypes.heading.h3SemiBold}>{loc.t('qvw_all_filter')}</QvText>
        <QvSpacer size={2} />
        {REPLY_STATUSES.map(({ key, label }) => (
          <RadioField
            key={key}
            label={loc.t(label)}
            isChecked={filters.status === key}
            onChange={() => setFilters({ ...filters, status: key })}
          />
        ))}
        {addresses.length > 1 && (
          <>
            <QvSpacer size={4} />
            <QvText type={textTypes.heading.h3SemiBold}>
              {loc.t('qvw_opinions_filter_address')}
            </QvText>
            <QvSpacer size={2} />
            {addresses.map((address) => (
              <QvCheckboxField
                key={address.id}
                label={getAddressLabel(address)}
                isChecked={filters.addressIds.includes(address.id)}
                onChange={(isChosen) => choose(address.id, isChosen)}
              />
            ))}
          </>
        )}
      </View>
    </CustomActionSheet>
  );
}

/**
 * The title takes the width that is left in the header, which pushes the link for clearing to the
 * far edge.
 */
const styles = StyleSheet.create({
  white: { backgroundColor: palette.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    minHeight: 56,
  },
  title: { flex: 1 },
  body: { padding: 20 },
  button: { padding: 8 },
});
