/*
 * Shows how a series ends and lets the user change it in a modal. EndField draws the end it is
 * given, while EndChoice keeps a draft of its own, so that typing or switching between the two
 * ways changes nothing outside. Only save passes the draft on, as an End with one side filled and
 * the other null.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DateInput } from '@/components/inputs/dates/DateInput';
import { FormRow } from '@/components/inputs/FormRow';
import { InputButton } from '@/components/inputs/InputButton';
import { RadioField } from '@/components/inputs/RadioField';
import { TextField } from '@/components/inputs/TextField';
import { Modal } from '@/components/modal/Modal';
import { ModalHeader } from '@/components/modal/ModalHeader';
import { getDateFormat, parse } from '@/core/dates';
import { loc } from '@/core/localisation';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { DEFAULT_REPETITIONS, getUsualEnd, readRepetitions, toLastMoment } from './recurrence';

/**
 * Saving fills one field and nulls the other, so that an old end can't linger beside the new one.
 * Where both are set, endOn wins: the text and the first choice in the modal look at it first.
 */
interface End {
  endAfter: number | null;
  endOn: string | null;
}

interface EndFieldProps extends End {
  /** Of the first visit. */
  start: Date | string;
  /**
   * Called when the user saves, not while they type.
   */
  onChange: (end: End) => void;
}

/** When the series ends: on a date, or after a number of visits. */
export function EndField({ start, endAfter, endOn, onChange }: EndFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <FormRow testID="repeat-end-container">
      <InputButton
        label={loc.t('ends')}
        onPress={() => setIsOpen(true)}
        testID="recursivity-options-end"
      >
        <QvText testID={endOn ? 'show-end-on-day' : 'show-after-x-times'}>
          {endOn
            ? loc.t('mobile_ends_on_day_x', { Date: getDateFormat(endOn) })
            : loc.t('mobile_ends_after_x_times', { xtimes: endAfter ?? DEFAULT_REPETITIONS })}
        </QvText>
      </InputButton>
      <Modal responsive visible={isOpen} onRequestClose={close}>
        <EndChoice
          start={start}
          endAfter={endAfter}
          endOn={endOn}
          onClose={close}
          onChange={(end) => {
            close();
            onChange(end);
          }}
        />
      </Modal>
    </FormRow>
  );
}

/**
 * The props only give the states their first values; while this stays mounted, later changes of
 * the props don't reach the draft.
 */
function EndChoice({
  start,
  endAfter,
  endOn,
  onChange,
  onClose,
}: EndFieldProps & { onClose: () => void }) {
  const [isByDate, setIsByDate] = useState(Boolean(endOn));
  // Undefined means that the field has been emptied, which differs from a number that is too low:
  // readRepetitions raises that to 1.
  const [repetitions, setRepetitions] = useState<number | undefined>(
    endAfter ?? DEFAULT_REPETITIONS,
  );
  // The function form runs parse or getUsualEnd at the first render only. Without an end date the
  // draft starts a month after the first visit: 28 February gives 28 March.
  const [date, setDate] = useState(() => (endOn ? parse(endOn) : getUsualEnd(start)));

  // With an emptied number nothing is passed on, and since closing hangs on onChange, the modal
  // stays open too.
  function save() {
    // Moves the date to the end of its day: 1 March is saved as 23:59, so a visit at 10:00 on that
    // day still belongs to the series.
    if (isByDate) onChange({ endAfter: null, endOn: toLastMoment(date) });
    else if (repetitions) onChange({ endAfter: repetitions, endOn: null });
  }

  return (
    <>
      <ModalHeader
        size="md"
        onClose={onClose}
        renderLeft={
          <QvLink emphasis="medium" onPress={save}>
            {loc.t('guardar')}
          </QvLink>
        }
      />
      <View style={styles.choices}>
        <QvText type={textTypes.heading.h3SemiBold}>
          {loc.t('mobile_select_when_the_appointment_ends')}
        </QvText>
        <RadioField
          label={loc.t('mobile_by_repetition')}
          value={!isByDate}
          onValueChange={() => {
            setIsByDate(false);
            // Coming back to repetitions fills an emptied field with 10 again, but keeps a number
            // typed before.
            setRepetitions(repetitions ?? DEFAULT_REPETITIONS);
          }}
        />
        {!isByDate && (
          <View style={styles.repetitions}>
            <TextField
              keyboardType="number-pad"
              accessibilityLabel={loc.t('mobile_by_repetition')}
              value={String(repetitions ?? '')}
              onChangeText={(text) => setRepetitions(readRepetitions(text))}
              testID="repetitions"
            />
          </View>
        )}
        <RadioField
          label={loc.t('mobile_by_date')}
          value={isByDate}
          onValueChange={() => setIsByDate(true)}
        />
        {isByDate && (
          <DateInput
            label={loc.t('day_period')}
            date={date}
            minimumDate={parse(start)}
            onConfirm={setDate}
            testID="end-date"
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 16, padding: 16 },
  repetitions: { width: 120 },
});
