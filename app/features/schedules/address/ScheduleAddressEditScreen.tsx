/*
 * Shows a schedule's name, address and phone as disabled fields, with its calendar colour as the
 * one field that can be edited. The screen asks for the schedule and the available colours, and
 * joins both fetches so that AddressForm is rendered with both at hand. The form starts from the
 * schedule's present colour. Saving sends the chosen colour in a mutation and shows a toast, and
 * onSaved closes the screen.
 */
import { fetchedTogether } from '@/components/fetched/fetchedTogether';
import { useFreshAnswer } from '@/components/fetched/useFreshAnswer';
import { FormSelect } from '@/components/inputs/formFields';
import { SelectValueItem } from '@/components/inputs/select/SelectValueItem';
import { TextField } from '@/components/inputs/TextField';
import { FetchedForm, FormPage } from '@/components/saving/FormPage';
import { formAbout } from '@/components/saving/formMemory';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { loc } from '@/core/localisation';
import { showToast, TOAST_DURATION } from '@/core/logger';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_SCHEDULE_ADDRESS_EDIT } from '@/navigation/screens/schedules';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';
import type { ColorSchema } from '@/store/colorSchemas/queries';
import { UPDATE_SCHEDULE_COLOR_SCHEMA } from '@/store/schedules/mutations';
import { GET_SCHEDULE, GET_SCHEDULE_COLOR_SCHEMAS } from '@/store/schedules/queries';
import type { ScheduleDetails } from '@/store/schedules/types';

/**
 * Called with a schedule's id below, so that what is remembered of the form belongs to that one
 * schedule.
 */
const colorOf = formAbout<{ colorId?: number }>('scheduleColor');

/** Where a schedule is, and the colour in which the calendar draws it: only that is chosen here. */
export function ScheduleAddressEditScreen({
  scheduleId = 0,
}: ScreenParams[typeof SCREEN_KEY_SCHEDULE_ADDRESS_EDIT]) {
  const schedule = useFreshAnswer(GET_SCHEDULE, {
    variables: { scheduleId },
    // A null answer is turned into undefined, so select has a single value for "nothing there".
    select: (data) => data.getSchedule ?? undefined,
  });
  const colors = useFreshAnswer(GET_SCHEDULE_COLOR_SCHEMAS, {
    variables: {},
    select: (data) => data.getScheduleColorSchemas ?? undefined,
  });
  // AddressForm is a component of its own because its starting value has to be read from a
  // schedule that has already come.
  return (
    <FetchedForm
      title={loc.t('mobile_address_edit_title')}
      fetched={fetchedTogether({ schedule, colors })}
    >
      {(data) => <AddressForm {...data} />}
    </FetchedForm>
  );
}

interface AddressFormProps {
  schedule: ScheduleDetails;
  colors: readonly ColorSchema[];
}

function AddressForm({ schedule, colors }: AddressFormProps) {
  // The id comes from the fetched schedule, so the form's memory, the place to return to and the
  // mutation all name the schedule that is on screen.
  const { id: scheduleId } = schedule;
  const { action: updateColor } = useMutation(UPDATE_SCHEDULE_COLOR_SCHEMA);
  const close = useCloseScreen();
  // about and place tell whose form this is and which screen, with which parameters, shows it;
  // start is what it begins with, undefined for a schedule that has no colour.
  const { form } = useSavedForm({
    about: colorOf(scheduleId),
    place: { screenId: SCREEN_KEY_SCHEDULE_ADDRESS_EDIT, params: { scheduleId } },
    start: { colorId: schedule.colorSchemas?.id },
    onSaved: () => close(),
    async send({ colorId }, { noteSent }) {
      // Without a colour nothing is sent, noted or announced.
      if (!colorId) return;
      // Stands after the check and right before the request, so a try that ended early is not
      // noted as sent.
      noteSent();
      // Awaited so that the toast appears only after success; a rejection leaves send before it.
      await updateColor({ variables: { scheduleId, colorSchemaId: colorId, input: {} } });
      showToast({
        type: 'info',
        // The calendar below shows its new colour itself.
        duration: TOAST_DURATION.SHORT,
        message: loc.t('agenda_actualizada_correctamente'),
      });
    },
  });

  // Kept apart from the other fields because a virtual schedule has no place to show.
  const place = [
    { label: loc.t('direccion'), value: schedule.address },
    { label: loc.t('provincia'), value: schedule.provinceName },
    { label: loc.t('codigo_postal'), value: schedule.postalCode },
    { label: loc.t('ciudad'), value: schedule.cityName },
  ];
  // A virtual schedule shows two fields, name and phone; any other shows six, with the four of
  // place between them. Each label is also the React key of its field, so no two may be the same.
  const fields = [
    { label: loc.t('nombre_de_la_consulta'), value: schedule.name },
    ...(schedule.isVirtual ? [] : place),
    { label: loc.t('telefono'), value: schedule.phone },
  ];

  return (
    <FormPage
      form={form}
      title={loc.t('mobile_address_edit_title')}
      isSaveDisabled={!form.saving.isUnsaved}
      testID="schedule-edit-form"
    >
      {fields.map(({ label, value }) => (
        <TextField key={label} disabled label={label} value={value ?? ''} />
      ))}
      <FormSelect
        name="colorId"
        label={loc.t('color')}
        data={colors.map(({ id, name, baseColor }) => ({ id, title: name, color: baseColor }))}
        itemLabelField="title"
        renderValue={SelectValueItem}
        // The colours of a medical centre are its own.
        disabled={Boolean(schedule.medicalCenterName)}
        testID="schedule-colour"
      />
    </FormPage>
  );
}
