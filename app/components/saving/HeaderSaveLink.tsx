import { loc } from '@/core/localisation';
import { QvLink, type QvLinkProps } from '@/design-system/QvLink';

import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '../QvSpinner';

type HeaderSaveLinkProps = Pick<
  QvLinkProps,
  'onPress' | 'disabled' | 'onPressDisabled' | 'testID' | 'accessibilityLabel'
> & {
  isSaving: boolean;
  text?: string;
};

/** For the header of a form: a spinner takes its place while the form is being saved. */
export const HeaderSaveLink = ({ isSaving, text, ...link }: HeaderSaveLinkProps) =>
  isSaving ? (
    <QvSpinner full={false} size={QvSpinnerSizes.sm} color={QvSpinnerColors.gray} />
  ) : (
    <QvLink emphasis="medium" {...link}>
      {text ?? loc.t('save_generic')}
    </QvLink>
  );
