import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { useSubmit } from '@/design-system/forms/Form';
import { QvLink } from '@/design-system/QvLink';

/** Submits the enclosing form from its header. */
export function SaveLink({ isSaving }: { isSaving: boolean }) {
  const submit = useSubmit();
  if (isSaving) {
    return <QvSpinner full={false} size={QvSpinnerSizes.sm} color={QvSpinnerColors.gray} />;
  }
  return (
    <QvLink emphasis="medium" onPress={submit} testID="save-patient">
      {loc.t('save_generic')}
    </QvLink>
  );
}
