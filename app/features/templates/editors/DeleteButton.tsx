/*
 * Shows the danger button that removes a template.
 */
import { Footer } from '@/components/footer/Footer';
import { loc } from '@/core/localisation';
import { useIsSaving } from '@/design-system/forms/Form';
import { QvButton } from '@/design-system/QvButton';

interface DeleteButtonProps {
  isDeleting: boolean;
  onPress: () => void;
}

/** Below the fields of a template. */
export const DeleteButton = ({ isDeleting, onPress }: DeleteButtonProps) => {
  // Either action blocks the button: saving is read from the form's hook, deletion comes as a
  // prop, so no removal starts by a press during either.
  const isSaving = useIsSaving();
  return (
    <Footer>
      <QvButton
        variant="danger"
        disabled={isSaving || isDeleting}
        onPress={onPress}
        testID="RemoveTemplateButton"
      >
        {loc.t('chat_for_doctors_modal_templates_delete_cta')}
      </QvButton>
    </Footer>
  );
};
