import { useState } from 'react';

import { Select } from '@/components/inputs/select/Select';
import { SelectValueItem } from '@/components/inputs/select/SelectValueItem';
import { TextField } from '@/components/inputs/TextField';
import { loc } from '@/core/localisation';
import { showToast, TOAST_DURATION } from '@/core/logger';
import { useHalfFilledBy } from '@/navigation/halfFilled';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_SCHEDULE_ADDRESS_EDIT } from '@/navigation/screens/schedules';
import { useMutation } from '@/store';
import type { ColorSchema } from '@/store/colorSchemas/queries';
import { UPDATE_SCHEDULE_COLOR_SCHEMA } from '@/store/schedules/mutations';
import { GET_SCHEDULE, GET_SCHEDULE_COLOR_SCHEMAS } from '@/store/schedules/queries';
import type { ScheduleDetails } from '@/store/schedules/types';

import { FormPage, PendingPage } from '../FormPage';
import { fetchedTogether } from '../fetchedTogether';
import { useFreshAnswer } from '../useFreshAnswer';
import { useSaveAndLeave } from '../useSaveAndLeave';

type Params = ScreenParams[typeof SCREEN_KEY_SCHEDULE_ADDRESS_EDIT];

/** Where a schedule is, and the colour in which the calendar draws it: only that is chosen here. */
export function ScheduleAddressEditScreen(params: Params) {
  const { scheduleId = 0 } = params;
  const schedule = useFreshAnswer(GET_SCHEDULE, {
    variables: { scheduleId },
    select: (data) => data.getSchedule ?? undefined,
  });
  const colors = useFreshAnswer(GET_SCHEDULE_COLOR_SCHEMAS, {
    variables: {},
    select: (data) => data.getScheduleColorSchemas ?? undefined,
  });
  const fetched = fetchedTogether({ schedule, colors });
  if (fetched.status === 'ready') return <AddressForm {...params} {...fetched.data} />;
  return <PendingPage title={loc.t('mobile_address_edit_title')} fetched={fetched} />;
}

interface AddressFormProps extends Params {
  schedule: ScheduleDetails;
  colors: readonly ColorSchema[];
}

interface Draft {
  colorId?: number;
}

function AddressForm({ schedule, colors, draft }: AddressFormProps) {
  const [{ colorId }, setChosen] = useState<Draft>((draft as Draft | undefined) ?? {});
  useHalfFilledBy(colorId);
  const { action: updateColor } = useMutation(UPDATE_SCHEDULE_COLOR_SCHEMA);
  const { isSaving, saveAndLeave } = useSaveAndLeave();

  async function send() {
    if (!colorId) return;
    await updateColor({
      variables: { scheduleId: schedule.id, colorSchemaId: colorId, input: {} },
    });
    showToast({
      type: 'info',
      // The calendar below shows its new colour itself.
      duration: TOAST_DURATION.SHORT,
      message: loc.t('agenda_actualizada_correctamente'),
    });
  }
  const save = () =>
    saveAndLeave(send, {
      screenId: SCREEN_KEY_SCHEDULE_ADDRESS_EDIT,
      params: { scheduleId: schedule.id, draft: { colorId } },
    });

  const place = [
    { label: loc.t('direccion'), value: schedule.address },
    { label: loc.t('provincia'), value: schedule.provinceName },
    { label: loc.t('codigo_postal'), value: schedule.postalCode },
    { label: loc.t('ciudad'), value: schedule.cityName },
  ];
  const fields = [
    { label: loc.t('nombre_de_la_consulta'), value: schedule.name },
    ...(schedule.isVirtual ? [] : place),
    { label: loc.t('telefono'), value: schedule.phone },
  ];

  return (
    <FormPage
      title={loc.t('mobile_address_edit_title')}
      onSave={save}
      isSaveDisabled={!colorId}
      isSaving={isSaving}
      testID="schedule-edit-form"
    >
      {fields.map(({ label, value }) => (
        <TextField key={label} disabled label={label} value={value ?? ''} />
      ))}
      <Select
        label={loc.t('color')}
        data={colors.map(({ id, name, baseColor }) => ({ id, title: name, color: baseColor }))}
        value={colorId ?? schedule.colorSchemas?.id}
        itemLabelField="title"
        renderValue={SelectValueItem}
        onChange={(id) => setChosen({ colorId: id })}
        // The colours of a medical centre are its own.
        disabled={Boolean(schedule.medicalCenterName)}
      />
    </FormPage>
  );
}
