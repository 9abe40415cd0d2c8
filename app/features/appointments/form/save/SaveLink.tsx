import type { ComponentProps } from 'react';

import { HeaderSaveLink } from '@/components/saving/HeaderSaveLink';
import { useIsSaving, useSubmit } from '@/design-system/forms/Form';

import { useAppointmentValues } from '../useAppointmentValues';

const Save = (props: ComponentProps<typeof HeaderSaveLink>) => (
  <HeaderSaveLink {...props} testID="SaveButton" accessibilityLabel="SaveButton" />
);

/** Until there is a form. */
export const WaitingSaveLink = () => <Save isSaving={false} disabled onPress={() => {}} />;

interface SaveLinkProps {
  /** Pressed before the form is complete. */
  onMissing: () => void;
}

export function SaveLink({ onMissing }: SaveLinkProps) {
  const { patientId, patient, services, isEditing, notifications } = useAppointmentValues(
    'patientId',
    'patient',
    'services',
    'isEditing',
    'notifications',
  );
  const submit = useSubmit();
  // Nobody books for someone whose name isn't there yet, nor before it is settled what they are sent.
  const isKnown = patientId !== undefined && patient?.id === patientId;
  const isSettled = isEditing || notifications?.notifyPatient !== undefined;
  const isComplete = services.length > 0 && isKnown && isSettled;
  return (
    <Save
      isSaving={useIsSaving()}
      disabled={!isComplete}
      onPress={submit}
      onPressDisabled={onMissing}
    />
  );
}
