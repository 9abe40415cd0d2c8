/*
 * Renders one of three things above the patients: a progress bar while an import runs, the offer
 * to start one, or nothing. Which one follows from the shared import flag, the stored dismissal
 * and whether a handler was given. Closing the offer goes through the store, so the component
 * holds no state of its own.
 */
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { showToast } from '@/core/logger';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { useMutation, useQuery } from '@/store';
import { GET_IMPORT_CONTACTS_DISMISS } from '@/store/patients/localQueries';
import { DISMISS_IMPORT_BANNER } from '@/store/patients/mutations';

import { isImportingContactsAtom } from '../importContacts/importing';

const TOAST_TIME = 3000;

interface ImportContactsBannerProps {
  /** Not given where the import isn't offered. */
  onImport?: () => void;
}

/** Offers the import of the phone's contacts until the user closes it, and shows one that runs. */
export function ImportContactsBanner({ onImport }: ImportContactsBannerProps) {
  // Lives outside this component, so the bar is right even if the list is mounted in the middle of
  // an import.
  const isImporting = useAtomValue(isImportingContactsAtom);
  // Undefined until the query has data, which counts as not dismissed.
  const isDismissed = useQuery(GET_IMPORT_CONTACTS_DISMISS).data?.hideContactImportBanner;
  const { action: dismissBanner } = useMutation(DISMISS_IMPORT_BANNER);

  // Nothing is hidden here directly: the banner goes once the query above yields true.
  function dismiss() {
    dismissBanner({ variables: { hideContactImportBanner: true } });
    trackEvent('patientsContactsImport', 'importDismissed');
    const message = loc.t('import_contacts_dismiss_toaster_settings');
    showToast({ message, toastDuration: TOAST_TIME });
  }

  // Comes before the dismissal check, so a running import shows even after the offer was closed or
  // where no handler is given.
  if (isImporting) return <ImportingBar />;
  if (isDismissed || !onImport) return null;
  return (
    <View style={styles.banner}>
      <View style={styles.head}>
        <QvText type={textTypes.heading.h3SemiBold} style={styles.title}>
          {loc.t('import_contacts_modal_tittle')}
        </QvText>
        <QvIcon
          name={QvIcons.ActionClose}
          offset="right"
          style={styles.close}
          onPress={dismiss}
          accessibilityLabel={loc.t('close')}
        />
      </View>
      <QvText>{loc.t('import_contacts_modal_descr')}</QvText>
      <QvButton variant="primary" onPress={onImport} testID="import-contacts">
        {loc.t('import_contacts_modal_cta_import')}
      </QvButton>
    </View>
  );
}

/**
 * Has no side margins, unlike the banner, so it fills the width it is given. The polite live
 * region lets Android's screen reader announce it without cutting off other speech.
 */
const ImportingBar = () => (
  <View style={styles.bar} testID="importing-contacts" accessibilityLiveRegion="polite">
    <QvSpinner
      full={false}
      size={QvSpinnerSizes.sm}
      color={QvSpinnerColors.white}
      wrapStyle={styles.spinner}
    />
    <QvText color="white">{loc.t('import_contacts_process_importing_title')}</QvText>
  </View>
);

/**
 * In the head, the title's flex takes the room left by the icon, so a long title wraps beside it
 * and does not push it out.
 */
const styles = StyleSheet.create({
  banner: {
    gap: 12,
    padding: 16,
    marginHorizontal: 16,
    marginBottom: 16,
    borderRadius: 8,
    backgroundColor: palette.blueLight,
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  title: { flex: 1 },
  /** Its touch area is higher than a line. */
  close: { marginVertical: -10 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    marginBottom: 16,
    backgroundColor: palette.blue,
  },
  spinner: { padding: 0 },
});
