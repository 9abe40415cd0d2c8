/*
 * Gives an editor its header, with the title, the way back and a link for saving.
 */
import { HeaderSaveLink } from '@/components/saving/HeaderSaveLink';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { popScreen } from '@/navigation';

interface EditorHeaderProps {
  title: string;
  /**
   * Only this disables the link; isSaving is handed on separately, so the caller decides whether
   * both go together.
   */
  canSave: boolean;
  isSaving: boolean;
  onSave: () => void;
}

export const EditorHeader = ({ title, canSave, isSaving, onSave }: EditorHeaderProps) => (
  <QvScreenHeader
    align="left"
    safeArea
    title={title}
    onGoBack={popScreen}
    ContentRight={
      <HeaderSaveLink
        isSaving={isSaving}
        disabled={!canSave}
        onPress={onSave}
        testID="save-template"
      />
    }
  />
);
