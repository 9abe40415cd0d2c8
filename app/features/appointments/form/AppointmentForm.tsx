/*
 * Opens the form for a new or an existing visit in three steps. AppointmentForm gives each set of
 * parameters its own instance, FetchedForm waits for the visit and the bookable schedules behind a
 * skeleton, and LoadedForm runs the form itself. LoadedForm is mounted only once the data is
 * there, so its hooks can take their first values from it.
 */
import { useState } from 'react';

import { FetchedView } from '@/components/fetched/FetchedView';
import { useFetched } from '@/components/fetched/useFetched';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { Background } from '@/components/views/Background';
import { useOnMount } from '@/core/effects';
import { Form } from '@/design-system/forms/Form';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_APPOINTMENT_FORM } from '@/navigation/screens/appointments';
import type { AppointmentForEdition } from '@/store/appointments/editionTypes';
import { GET_APPOINTMENT_FOR_EDITION } from '@/store/appointments/queries';
import type { ScheduleForBooking } from '@/store/schedules/types';

import { AppointmentFormHeader } from './AppointmentFormHeader';
import { AppointmentFormSkeleton } from './AppointmentFormSkeleton';
import { Sections } from './Sections';
import { SaveLink, WaitingSaveLink } from './save/SaveLink';
import { SaveQuestions } from './save/SaveQuestions';
import { useSaveAppointment } from './save/useSaveAppointment';
import { useBookableSchedules } from './schedule/useBookableSchedules';

export type FormParams = ScreenParams[typeof SCREEN_KEY_APPOINTMENT_FORM];

/** Opened for another visit, patient or time it is a new form: what was typed belongs to the last one. */
export function AppointmentForm(params: FormParams) {
  // These four make up the key, and a changed key makes React drop the old form with its state.
  // Visit 12 alone gives "12,,,", patient 12 alone ",12,,", so the two don't mix. The guide's
  // parameter is left out: changing it keeps the form.
  const { appointmentId, patientId, scheduleId, dateTime } = params;
  return (
    <FetchedForm key={[appointmentId, patientId, scheduleId, dateTime].join()} params={params} />
  );
}

function FetchedForm({ params }: { params: FormParams }) {
  const { appointmentId } = params;
  // A new visit has no id, so the query is skipped and its data is not waited for below; the 0
  // only fills the variable.
  const appointment = useFetched(GET_APPOINTMENT_FOR_EDITION, {
    variables: { id: appointmentId ?? 0 },
    skip: !appointmentId,
    select: (data) => data.AppointmentForEdition,
  });

  // The edited visit's schedule is passed along, and is undefined until that visit has loaded.
  const { schedules, ...bookable } = useBookableSchedules(appointment.data?.schedule?.id);
  // The edited visit is waited for first, then whatever the schedules still need. With data
  // already there, the visit no longer holds the form back.
  const awaited = appointmentId && !appointment.data ? appointment : bookable.awaited;
  if (awaited) {
    // Nothing can be saved yet, so the header gets the waiting link. The children show the
    // skeleton as well: once the data arrives, the next render leaves this branch for LoadedForm.
    return (
      <Background>
        <AppointmentFormHeader isEditing={Boolean(appointmentId)}>
          <WaitingSaveLink />
        </AppointmentFormHeader>
        <FetchedView<unknown> fetched={awaited} skeleton={<AppointmentFormSkeleton />}>
          {() => <AppointmentFormSkeleton />}
        </FetchedView>
      </Background>
    );
  }
  return <LoadedForm params={params} schedules={schedules} appointment={appointment.data} />;
}

export interface LoadedFormProps {
  params: FormParams;
  schedules: readonly ScheduleForBooking[];
  /** The edited one. */
  appointment?: AppointmentForEdition;
}

/** In ms: the guide explains a form that has been seen. */
const GUIDE_DELAY = 1300;

function LoadedForm(props: LoadedFormProps) {
  const saving = useSaveAppointment(props);
  const { form, isRestored, submit } = saving;
  // Set when SaveLink reports that something is missing, and kept on from then, so the sections go
  // on showing it while the user fills in the rest.
  const [showsMissing, setShowsMissing] = useState(false);

  // Runs once for each mounted form. A restored form skips the guide even when the parameters ask
  // for it.
  useOnMount(() => {
    if (!props.params.showCreateVisitGuide || isRestored) return;
    showBottomSheet({ sheetId: SHEETS_IDS.VISIT_DETAILS, delay: GUIDE_DELAY });
  });

  return (
    <Background testID="form-container">
      <Form form={form} onSubmit={submit}>
        <AppointmentFormHeader isEditing={Boolean(props.appointment)}>
          <SaveLink onMissing={() => setShowsMissing(true)} />
        </AppointmentFormHeader>
        <Sections {...props} showsMissing={showsMissing} />
        {props.appointment && (
          <SaveQuestions appointmentId={props.appointment.id} saving={saving} />
        )}
      </Form>
    </Background>
  );
}
