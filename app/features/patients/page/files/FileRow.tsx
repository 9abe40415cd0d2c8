/*
 * Shows one file of a patient as a row whose press opens a sheet with preview, rename and delete.
 * Preview opens the gallery at this file, and rename hands the file to the bottom sheet. Deleting
 * takes two steps: useFileDeletion gives the row a function that asks first, and only the
 * confirming button starts the request. The row keeps no copy of the file, so what it displays
 * comes from its props.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import {
  ActionSheet,
  type ActionSheetHandle,
  type ActionSheetOption,
} from '@/components/modal/ActionSheet';
import { useDeletion } from '@/components/saving/useDeletion';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { getDateFormat } from '@/core/dates';
import { loc } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { palette } from '@/design-system/palette';
import { Roboto } from '@/design-system/ScaledText';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_GALLERY } from '@/navigation/screens/patients';
import { showAlert } from '@/platform/alert';
import { useMutation } from '@/store';
import { getKnownPatientName } from '@/store/patients/getKnownPatientName';
import type { PatientFile } from '@/store/patients/types';

import { DELETE_FILE } from './requests';

interface FileRowProps {
  file: PatientFile;
  patientId: number;
}

export function FileRow({ file, patientId }: FileRowProps) {
  const sheet = useRef<ActionSheetHandle>(null);
  const askToDelete = useFileDeletion({ file, patientId });
  const { id: fileId, fileName, fileExtension, uploadedAt, userName } = file;

  function open() {
    trackEvent('ehrFiles', 'fileOpen');
    trackEvent('files', 'previewFile', { properties: { fileId, patientId } });
    // The gallery is given the file's id as its first page, not the file's position in the list.
    openScreenWithPush(SCREEN_KEY_GALLERY, { patientId, initialPage: fileId });
  }

  // The whole file goes along because the sheet needs the current name to begin with as well as
  // the id.
  const rename = () =>
    showBottomSheet({ sheetId: SHEETS_IDS.RENAME_FILE, payload: { file, patientId } });

  const options: ActionSheetOption[] = [
    { title: loc.t('mobile_preview_image_cta'), action: open },
    { title: loc.t('mobile_rename_image_cta'), action: rename },
    { title: loc.t('eliminar'), action: askToDelete, destructive: true },
  ];

  // The date and the user's name may both be missing; filtering first means that ' - ' appears
  // only when there are two parts to join.
  return (
    <>
      <ListItem
        testID="patient-file"
        onPress={() => sheet.current?.show()}
        renderLeft={<Kind extension={fileExtension} />}
      >
        <ListItemTitle>{fileName}</ListItemTitle>
        <ListItemSubtitle>
          {[uploadedAt && getDateFormat(uploadedAt), userName].filter(Boolean).join(' - ')}
        </ListItemSubtitle>
      </ListItem>
      <ActionSheet ref={sheet} title={fileName ?? undefined} options={options} />
    </>
  );
}

function useFileDeletion({ file: { id: fileId, fileName }, patientId }: FileRowProps) {
  const { action: deleteFile } = useMutation(DELETE_FILE);
  const { remove } = useDeletion();

  // The event with the ids follows the awaited request, so a deletion that was refused is not
  // reported with them.
  async function deleteNow() {
    await deleteFile({ variables: { fileId, patientId } });
    trackEvent('files', 'deleteFile', { properties: { fileId, patientId } });
  }
  return function askToDelete() {
    trackEvent('files', 'deleteFile');
    // Used twice: joined by line breaks as the text of the question, and passed on to remove as
    // separate arguments. A file without a name leaves an empty first line.
    const about = [fileName ?? '', getKnownPatientName(patientId)];
    showAlert(loc.t('attach_files_lightbox_are_you_sure'), about.join('\n'), [
      { text: loc.t('cancelar'), style: 'cancel' },
      {
        text: loc.t('pms_modal_detele_section_cta_yes'),
        style: 'destructive',
        // Hands deleteNow over without calling it, so that remove decides when it runs.
        onPress: () => void remove(deleteNow, loc.t('eliminar'), ...about),
      },
    ]);
  };
}

/**
 * Strips one leading dot, so '.pdf' reads 'PDF'. The fallback uses || because an extension of ''
 * or '.' ends as an empty text, which ?? would let through; null gives '?' too.
 */
const Kind = ({ extension }: { extension: string | null }) => (
  <View style={styles.kind}>
    <Roboto size="xs" color="white" numberOfLines={1}>
      {extension?.replace(/^\./, '').toUpperCase() || '?'}
    </Roboto>
  </View>
);

const styles = StyleSheet.create({
  kind: {
    width: 40,
    height: 40,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.gray500,
  },
});
