import { useIsSaving, useSubmit } from '@/design-system/forms/Form';

import { HeaderSaveLink } from './HeaderSaveLink';

interface SaveLinkProps {
  disabled?: boolean;
  testID?: string;
  /** By default "Save". */
  text?: string;
}

/** Submits the enclosing form from its header. */
export const SaveLink = ({ testID = 'save', ...link }: SaveLinkProps) => (
  <HeaderSaveLink {...link} isSaving={useIsSaving()} onPress={useSubmit()} testID={testID} />
);
