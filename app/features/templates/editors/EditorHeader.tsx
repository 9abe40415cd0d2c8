import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvLink } from '@/design-system/QvLink';
import { popScreen } from '@/navigation';

interface EditorHeaderProps {
  title: string;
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
      isSaving ? (
        <QvSpinner full={false} size={QvSpinnerSizes.sm} color={QvSpinnerColors.gray} />
      ) : (
        <QvLink emphasis="medium" disabled={!canSave} onPress={onSave} testID="save-template">
          {loc.t('save_generic')}
        </QvLink>
      )
    }
  />
);
