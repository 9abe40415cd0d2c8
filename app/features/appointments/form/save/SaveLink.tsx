import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { useSubmit } from '@/design-system/forms/Form';
import { QvLink, type QvLinkProps } from '@/design-system/QvLink';

import { useAppointmentValues } from '../useAppointmentValues';

const Save = (props: Pick<QvLinkProps, 'disabled' | 'onPress'>) => (
  <QvLink emphasis="medium" {...props} testID="SaveButton" accessibilityLabel="SaveButton">
    {loc.t('guardar')}
  </QvLink>
);

/** Until there is a form. */
export const WaitingSaveLink = () => <Save disabled onPress={() => {}} />;

export function SaveLink({ isSaving }: { isSaving: boolean }) {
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
  if (isSaving) {
    return <QvSpinner full={false} size={QvSpinnerSizes.sm} color={QvSpinnerColors.gray} />;
  }
  return <Save disabled={!isComplete} onPress={submit} />;
}
