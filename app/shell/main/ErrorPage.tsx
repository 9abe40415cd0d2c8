import { loc } from '@/core/localisation';

import { PlainPage } from '../PlainPage';

/** Says that something went wrong, and starts again. */
export const ErrorPage = ({ onClickReload }: { onClickReload: () => void }) => (
  <PlainPage
    message={`${loc.t('mobile-error-page-title')}\n\n${loc.t('mobile-error-page-description')}`}
    buttonText={loc.t('mobile-error-page-button-title')}
    onPress={onClickReload}
    testID="error-page"
  />
);
