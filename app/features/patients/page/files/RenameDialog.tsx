/*
 * Renames a patient's file in a modal. RenameDialog gives the modal its title and visibility, and
 * RenameForm inside it holds the typed name. Submitting trims the name and passes the request to
 * run, whose isRunning makes the save link show that it is busy. The dialog closes itself only
 * after the server has accepted the name.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { FormTextField } from '@/components/inputs/formFields';
import { Modal } from '@/components/modal/Modal';
import { ModalHeader } from '@/components/modal/ModalHeader';
import { SaveLink } from '@/components/saving/SaveLink';
import { useOneAtATime } from '@/components/saving/useOneAtATime';
import { loc } from '@/core/localisation';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { Form } from '@/design-system/forms/Form';
import { useForm } from '@/design-system/forms/useForm';
import { Roboto } from '@/design-system/ScaledText';
import { useMutation } from '@/store';

import type { FileRowProps } from './FileRow';
import { RENAME_FILE } from './requests';

interface RenameDialogProps extends FileRowProps {
  isVisible: boolean;
  onClose: () => void;
}

export function RenameDialog({ isVisible, ...rest }: RenameDialogProps) {
  const title = loc.t('mobile_rename_image_cta');
  return (
    <Modal responsive visible={isVisible} onRequestClose={rest.onClose} label={title}>
      <RenameForm {...rest} title={title} />
    </Modal>
  );
}

function RenameForm({
  file: { id: fileId, fileName },
  patientId,
  onClose,
  title,
}: Omit<RenameDialogProps, 'isVisible'> & { title: string }) {
  // A file without a name begins with '', so that the field always holds a text and submit can
  // trim it.
  const form = useForm({ defaultValues: { name: fileName ?? '' } });
  const { action: rename } = useMutation(RENAME_FILE);
  const { isRunning, run } = useOneAtATime();

  // The order matters: a rejected request skips both the event and the closing, so the typed name
  // stays on screen.
  async function send(name: string) {
    await rename({ variables: { fileId, patientId, input: { name } } });
    trackEvent('files', 'renameFile', { properties: { fileId, patientId } });
    onClose();
  }

  // A name of spaces only sends nothing and leaves the dialog open. ' scan ' is sent as 'scan'.
  function submit({ name }: { name: string }) {
    if (name.trim()) return run(() => send(name.trim()), tellNetworkFailure);
  }

  return (
    <Form form={form} onSubmit={submit}>
      <ModalHeader
        onClose={onClose}
        renderLeft={<SaveLink isSaving={isRunning} testID="save-patient" />}
        renderContent={
          <Roboto weight="semiBold" numberOfLines={1}>
            {title}
          </Roboto>
        }
      />
      <View style={styles.field}>
        <FormTextField
          name="name"
          last
          label={loc.t('attach_files_mobile_file_name')}
          testID="file-name"
        />
      </View>
    </Form>
  );
}

const styles = StyleSheet.create({ field: { padding: 16 } });
