/*
 * Renames a patient's file in a bottom sheet, with a form that useSavedForm keeps and saves. The
 * sheet is opened by its id with a payload, from which the form takes its start value and the ids
 * for the request. Saving validates the name, sends it trimmed and hides the sheet once it is
 * saved. While that runs, the field is locked.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { FormTextField } from '@/components/inputs/formFields';
import { formAbout } from '@/components/saving/formMemory';
import { SaveLink } from '@/components/saving/SaveLink';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { CustomActionSheet } from '@/components/sheets/frames/CustomActionSheet';
import { SHEETS_IDS } from '@/components/sheets/ids';
import type { SheetProps } from '@/components/sheets/registry';
import { useHideSheet } from '@/components/sheets/useHideSheet';
import { loc } from '@/core/localisation';
import { Form, lockFields } from '@/design-system/forms/Form';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { useMutation } from '@/store';
import type { PatientFile } from '@/store/patients/types';

import { RENAME_FILE } from './requests';

interface RenamePayload {
  file: PatientFile;
  patientId: number;
}

/**
 * Merges into the sheets' own interface, so that the payload type is tied to this id wherever
 * SheetPayloads is used. The key has to match the id given to SheetProps below.
 */
declare module '@/components/sheets/ids' {
  interface SheetPayloads {
    RENAME_FILE: RenamePayload;
  }
}

const nameAbout = formAbout<{ name: string }>('fileName');

/**
 * Nothing is drawn without a payload. The key gives each file a form of its own: opening the sheet
 * for another file mounts a new one instead of keeping the name typed for the last.
 */
export const RenameSheet = ({ sheetId, payload }: SheetProps<'RENAME_FILE'>) =>
  payload && <RenameForm key={payload.file.id} sheetId={sheetId} payload={payload} />;

function RenameForm({ sheetId, payload }: { sheetId: 'RENAME_FILE'; payload: RenamePayload }) {
  const { file, patientId } = payload;
  const { id: fileId, fileName } = file;
  const { action: rename } = useMutation(RENAME_FILE);
  const hide = useHideSheet(sheetId);
  const { form } = useSavedForm({
    about: nameAbout(patientId, fileId),
    place: { sheetId: SHEETS_IDS.RENAME_FILE, payload },
    start: { name: fileName ?? '' },
    // Judges the trimmed name, as send does, so spaces alone count as empty.
    validate: ({ name }) => ({ name: name.trim() ? undefined : loc.t('field_required_generic') }),
    async send({ name }, { noteSent }) {
      // Comes before the request, so that an attempt whose answer never arrives is still noted as
      // sent.
      noteSent();
      await rename({ variables: { fileId, patientId, input: { name: name.trim() } } });
      trackEvent('files', 'renameFile', { properties: { fileId, patientId } });
    },
    onSaved: hide,
  });

  return (
    <Form form={form}>
      <CustomActionSheet
        id={sheetId}
        showCloseButton={false}
        HeaderComponent={
          <QvScreenHeader
            align="left"
            title={loc.t('mobile_rename_image_cta')}
            onClose={hide}
            ContentRight={<SaveLink testID="save-file-name" />}
          />
        }
      >
        <View {...lockFields(form.saving.isSaving)} style={styles.field}>
          <FormTextField
            name="name"
            last
            label={loc.t('attach_files_mobile_file_name')}
            testID="file-name"
          />
        </View>
      </CustomActionSheet>
    </Form>
  );
}

const styles = StyleSheet.create({ field: { paddingTop: 8 } });
