import { useIsSaving, useSubmit } from '@/design-system/forms/Form';

import { HeaderSaveLink } from './HeaderSaveLink';

interface SaveLinkProps {
  /** For a form that is not saved by `useSavedForm`. */
  isSaving?: boolean;
  disabled?: boolean;
  testID?: string;
}

/** Submits the enclosing form from its header. */
export function SaveLink({ isSaving = false, testID = 'save', ...rest }: SaveLinkProps) {
  const isBeingSaved = useIsSaving();
  return (
    <HeaderSaveLink
      {...rest}
      isSaving={isSaving || isBeingSaved}
      onPress={useSubmit()}
      testID={testID}
    />
  );
}
