/*
 * Fills a patient list that has no rows, telling a search without matches from a list with nobody
 * in it yet. The search flag picks the picture and texts, while the callbacks alone decide which
 * buttons appear.
 */
import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system/QvButton';
import { QvIcons } from '@/design-system/QvIcons';

import { IllustratedMessage } from './IllustratedMessage';

/**
 * Leaving out a callback removes its button, so a screen that can't add or import patients just
 * doesn't pass it.
 */
export interface PatientListEmptyProps {
  hasSearchText: boolean;
  onAddPatient?: () => void;
  onImportPatient?: () => void;
}

/**
 * These are translation keys, looked up on each render rather than once when the module loads. The
 * const assertion keeps them as literal types instead of plain strings.
 */
const notFound = {
  picture: QvIcons.ActionSearch,
  title: 'import_contacts_searching_contacts_zero_contacts_title',
  description: 'import_contacts_searching_contacts_no_found_desc',
} as const;

const noneYet = {
  picture: QvIcons.HumanPatients,
  title: 'import_contacts_empty_state_title',
  description: 'import_contacts_empty_state_descr',
} as const;

export function PatientListEmpty({
  hasSearchText,
  onAddPatient,
  onImportPatient,
}: PatientListEmptyProps) {
  // Only the picture and texts depend on the search: the buttons stay after a search that found
  // nobody.
  const { picture, title, description } = hasSearchText ? notFound : noneYet;
  return (
    <IllustratedMessage
      picture={picture}
      title={loc.t(title)}
      description={loc.t(description)}
      testID="empty-list"
    >
      {onAddPatient && (
        <QvButton size="lg" onPress={onAddPatient}>
          {loc.t('app_shortcuts_android_ios_title_create_patient')}
        </QvButton>
      )}
      {onImportPatient && (
        <QvButton size="lg" variant="primary" onPress={onImportPatient}>
          {loc.t('import_contacts_modal_cta_import')}
        </QvButton>
      )}
    </IllustratedMessage>
  );
}
