/*
 * Edits how a visit repeats: its kind, its interval, its days and its end. The stored settings are
 * null or missing for a visit that doesn't repeat. What is drawn comes from followStart, which
 * works out unset days and an outdated end from the start time, while edits are laid over the
 * stored settings and written to the form. Weekly, Monthly and EndField all report through the one
 * change function.
 */
import { StyleSheet, View } from 'react-native';

import { FormRow } from '@/components/inputs/FormRow';
import { MultiSelect } from '@/components/inputs/select/MultiSelect';
import { Select } from '@/components/inputs/select/Select';
import { loc } from '@/core/localisation';
import { QvText } from '@/design-system/QvText';
import type { SeriesSettings } from '@/store/appointments/requestTypes';

import { useAppointmentValues } from '../useAppointmentValues';
import { EndField } from './EndField';
import {
  followStart,
  getDayNames,
  getDaysText,
  RECURRENCE,
  readDays,
  withType,
  writeDays,
} from './recurrence';

interface Option {
  id: number;
  name: string;
}

const drawName = ({ name }: Option) => <QvText numberOfLines={1}>{name}</QvText>;

/** Whether and how the visit repeats. */
export function RecurrenceField() {
  const { recurrentSettings, startDateTime, write } = useAppointmentValues(
    'recurrentSettings',
    'startDateTime',
  );
  // Worked out at each render and not written back. A weekly series without chosen days shows the
  // weekday of its start, so moving the visit from Wednesday to Friday moves the shown day from
  // bit 8 to bit 32.
  const series = recurrentSettings && followStart(recurrentSettings, startDateTime);
  // Without settings there is no kind to read, and -1 selects the option for no repetition.
  const type = series?.recurrentType ?? RECURRENCE.never;
  // Spreads the stored settings and not series, or the derived days would be saved along with any
  // other edit. Setting the interval to 2 thus leaves unset days null, and they go on following
  // the start. Without settings nothing is written.
  const change = (changes: Partial<SeriesSettings>) =>
    recurrentSettings && write({ recurrentSettings: { ...recurrentSettings, ...changes } });

  return (
    <>
      <FormRow>
        <Select<Option>
          label={loc.t('recurring_visits')}
          data={[
            { id: RECURRENCE.never, name: loc.t('mobile_is_never_repeated') },
            { id: RECURRENCE.weekly, name: loc.t('mobile_is_repeated_weekly') },
            { id: RECURRENCE.monthly, name: loc.t('mobile_is_repeated_monthly') },
          ]}
          value={type}
          renderValue={drawName}
          onChange={(next) => write({ recurrentSettings: withType(recurrentSettings, next) })}
          testID="recursivitySelector"
        />
      </FormRow>
      {series && type !== RECURRENCE.never && (
        <View style={styles.details}>
          {type === RECURRENCE.weekly ? (
            <Weekly settings={series} change={change} />
          ) : (
            <Monthly settings={series} change={change} />
          )}
          <EndField
            start={startDateTime}
            endAfter={series.endAfter}
            endOn={series.endOn}
            onChange={change}
          />
        </View>
      )}
    </>
  );
}

interface DetailsProps {
  /**
   * Already filled in by followStart, so it can hold days that the form doesn't.
   */
  settings: SeriesSettings;
  /**
   * Takes only the fields that change; the rest is kept from the stored settings.
   */
  change: (changes: Partial<SeriesSettings>) => void;
}

/**
 * The position gives the stored value: the first key is an interval of 1, the last one of 4.
 * Changing the order would give saved series another text.
 */
const weeklyIntervals = [
  'mobile_repeat_every_week',
  'mobile_repeat_every_2_weeks',
  'mobile_repeat_every_3_weeks',
  'mobile_repeat_every_4_weeks',
] as const;

/**
 * Here repeatSettings is a sum of day bits. readDays splits it into a record of flags for the
 * MultiSelect, and writeDays adds the saved flags up again: Monday and Friday are 2 + 32 = 34.
 */
function Weekly({ settings, change }: DetailsProps) {
  return (
    <View testID="repeat-weekly-container">
      <FormRow>
        <Select<Option>
          label={loc.t('repeat_every')}
          data={weeklyIntervals.map((key, index) => ({ id: index + 1, name: loc.t(key) }))}
          value={settings.interval ?? 1}
          renderValue={drawName}
          onChange={(interval) => change({ interval })}
          testID="weekly-options-container"
        />
      </FormRow>
      <FormRow testID="recursivity-options-repeat-days">
        <MultiSelect
          label={loc.t('mobile_select_which_days_are_repeated')}
          data={getDayNames()}
          value={readDays(settings.repeatSettings ?? 0)}
          renderValue={(chosen) => <QvText>{getDaysText(chosen)}</QvText>}
          onSave={(chosen) => change({ repeatSettings: writeDays(chosen) })}
          testID="recursivity-options-repeat-days-multiselect"
        />
      </FormRow>
    </View>
  );
}

/**
 * The longest interval on offer, in months; the ids run from 1 up to and including it.
 */
const MOST_MONTHS = 11;

/**
 * Here repeatSettings is no sum of bits but a choice: 1 for the same weekday of the month, 2 for
 * the same date. Since the field means something else in a weekly series, withType resets it when
 * the kind changes.
 */
function Monthly({ settings, change }: DetailsProps) {
  const intervals = Array.from({ length: MOST_MONTHS }, (_, index) => {
    const id = index + 1;
    // One month has a text of its own, without a number to fill in.
    const name =
      id === 1
        ? loc.t('mobile_repeat_every_month')
        : loc.t('mobile_repeat_every_x_months', { xtimes: id });
    return { id, name };
  });
  return (
    <View testID="repeat-monthly-container">
      <FormRow>
        <Select<Option>
          label={loc.t('repeat_every')}
          data={intervals}
          value={settings.interval ?? 1}
          renderValue={drawName}
          onChange={(interval) => change({ interval })}
          testID="recursivity-options-month"
        />
      </FormRow>
      <FormRow>
        <Select<Option>
          label={loc.t('repeat_on')}
          data={[
            { id: 1, name: loc.t('mobile_of_the_week') },
            { id: 2, name: loc.t('mobile_of_the_month') },
          ]}
          value={settings.repeatSettings}
          renderValue={drawName}
          onChange={(repeatSettings) => change({ repeatSettings })}
          testID="recursivity-options-repeat-on"
        />
      </FormRow>
    </View>
  );
}

const styles = StyleSheet.create({ details: { marginLeft: 40, marginVertical: 16 } });
