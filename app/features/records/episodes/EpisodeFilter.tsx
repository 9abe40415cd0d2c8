/*
 * Controls the order of an episode list and the section it is narrowed to. The component holds no
 * filter of its own: it shows the one it is given and reports each choice through onChange as a
 * new object, which the parent must pass back for the change to appear. The order is chosen in an
 * action sheet opened through a ref, the section in a select filled from the patient's sections.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { InputValue } from '@/components/inputs/InputValue';
import { Select } from '@/components/inputs/select/Select';
import { ActionSheet, type ActionSheetHandle } from '@/components/modal/ActionSheet';
import { loc, type TranslationKey } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { Roboto } from '@/design-system/ScaledText';
import { Touchable } from '@/design-system/Touchable';
import { useQuery } from '@/store';
import { GET_EPISODE_SECTIONS } from '@/store/records/queries';

export interface EpisodeListFilter {
  /** The field that the episodes must have filled. */
  customFieldId?: number;
  order: 'asc' | 'desc';
}

interface EpisodeFilterProps {
  patientId: number;
  filter: EpisodeListFilter;
  onChange: (filter: EpisodeListFilter) => void;
}

/** The newest first, unless the user wants it otherwise. */
const orders: { order: EpisodeListFilter['order']; copy: TranslationKey }[] = [
  { order: 'desc', copy: 'ehr_patient_page_dropdown_selector_recent' },
  { order: 'asc', copy: 'ehr_patient_page_dropdown_selector_oldest' },
];

/**
 * Stands for no filter and must stay falsy: choose relies on that to clear customFieldId and to
 * leave the choice untracked.
 */
const EVERY_SECTION = 0;

/** Orders the episodes and picks those that say something on a subject. */
export function EpisodeFilter({ patientId, filter, onChange }: EpisodeFilterProps) {
  const sheet = useRef<ActionSheetHandle>(null);
  // The select counts as loading only while there is no data at all, so a repeated request does
  // not put it back into that state.
  const { data, loading } = useQuery(GET_EPISODE_SECTIONS, {
    variables: { patientId, search: '' },
  });
  const isRecentFirst = filter.order === 'desc';
  const current = orders.find(({ order }) => order === filter.order);

  // The spread keeps the chosen section, so a new order does not clear the filter.
  function sort(order: EpisodeListFilter['order']) {
    trackEvent('ehrEpisodes', 'sort');
    onChange({ ...filter, order });
  }

  // Turns the select's id into the filter's form: 7 gives customFieldId 7, while 0 gives
  // undefined. The zero therefore never leaves this component as a field id. The order is kept.
  function choose(id: number) {
    if (id) trackEvent('ehrEpisodes', 'filter');
    onChange({ ...filter, customFieldId: id || undefined });
  }

  // The entry that clears the filter comes first and does not depend on the answer, so it can be
  // chosen even while the sections are loading or after their request has failed.
  const sections = [
    { id: EVERY_SECTION, label: loc.t('ehr_patient_page_filter_by_section_empty_state_cta') },
    ...(data?.getEpisodeSections ?? []),
  ];

  return (
    <View style={styles.row}>
      <Touchable
        style={styles.order}
        onPress={() => sheet.current?.show()}
        accessibilityLabel={loc.t('order_by_generic')}
      >
        <Roboto color="gray600" size="sm" numberOfLines={1} style={styles.copy}>
          {current && loc.t(current.copy)}
        </Roboto>
        <QvIcon
          name={isRecentFirst ? QvIcons.ArrowArrowUp : QvIcons.ArrowArrowDown}
          color="gray600"
          size="xs"
        />
      </Touchable>
      <View style={styles.section}>
        <Select
          isSmall
          data={sections}
          value={filter.customFieldId}
          itemLabelField="label"
          loading={loading && !data}
          placeholder={
            <View style={styles.placeholder}>
              <QvIcon name={QvIcons.ActionFilters} size="xs" />
              <InputValue numberOfLines={1}>{loc.t('filters_generic')}</InputValue>
            </View>
          }
          renderValue={({ label }) => <InputValue numberOfLines={1}>{label}</InputValue>}
          onChange={choose}
        />
      </View>
      <ActionSheet
        ref={sheet}
        title={loc.t('order_by_generic')}
        options={orders.map(({ order, copy }) => ({
          title: loc.t(copy),
          // Each option carries its own order, so the sheet needs to know nothing about the
          // filter.
          action: () => sort(order),
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
  },
  order: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, flexShrink: 1 },
  copy: { flexShrink: 1 },
  section: { minWidth: 150, maxWidth: '55%' },
  placeholder: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
