import { trackEvent } from '@/analytics';
import { useOnChange } from '@/core/effects';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_IMPORT_CONTACTS } from '@/navigation/screens/patients';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';

function openImport() {
  openScreenWithPush(SCREEN_KEY_IMPORT_CONTACTS, { shouldShowDismissNotification: true });
  trackEvent('patients', 'patientsImportStarted');
}

/** Gives what opens the contacts import, where it is offered; `isOpen` asks for it at once. */
export function useOpenImport(isOpen = false) {
  const isOffered = useUnleashFeatureToggle(UNLEASH_REGISTRY.isContactImportEnabled);
  useOnChange(isOpen, () => {
    if (isOpen) openImport();
  });
  return isOffered ? openImport : undefined;
}
