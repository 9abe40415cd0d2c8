import { PlainPage } from '@/components/views/PlainPage';
import { loc } from '@/core/localisation';
import { popScreen } from '@/navigation';

/** Stands where a feature has not registered its screen yet. */
export function PlannedScreen() {
  return (
    <PlainPage
      message="This screen isn't built yet."
      buttonText={loc.t('go_back')}
      onPress={popScreen}
      testID="planned-screen"
    />
  );
}
