import { HeaderSaveLink } from '@/components/saving/HeaderSaveLink';
import { useSubmit } from '@/design-system/forms/Form';

/** Submits the enclosing form from its header. */
export const SaveLink = ({ isSaving }: { isSaving: boolean }) => (
  <HeaderSaveLink isSaving={isSaving} onPress={useSubmit()} testID="save-patient" />
);
