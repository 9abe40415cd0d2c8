/*
 * Opens a sheet where the user chooses between camera, gallery and documents. It picks nothing
 * itself: the chosen picker goes to onAttach uncalled, and InputContainer passes it on to attach,
 * which runs it and deals with large files and errors.
 */
import { useRef } from 'react';

import { ActionSheet, type ActionSheetHandle } from '@/components/modal/ActionSheet';
import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import {
  type PickedFile,
  pickDocuments,
  pickPictures,
  takePicture,
} from '@/platform/attachmentPicker';

interface AttachButtonProps {
  /**
   * Gets the picker, not its result, so whoever runs it can also catch its failure.
   */
  onAttach: (pick: () => Promise<PickedFile[]>) => void;
}

export function AttachButton({ onAttach }: AttachButtonProps) {
  // The sheet is opened through its handle; no state here says whether it is open.
  const sheet = useRef<ActionSheetHandle>(null);
  const title = loc.t('mobile_app_for_patients_chat_attach_title');
  return (
    <>
      <QvIcon
        name={QvIcons.ContentClip}
        onPress={() => sheet.current?.show()}
        accessibilityLabel={title}
        testID="attach-file"
      />
      <ActionSheet
        ref={sheet}
        title={title}
        options={[
          {
            title: loc.t('mobile_app_for_patients_chat_attach_camera'),
            action: () => onAttach(takePicture),
          },
          {
            title: loc.t('mobile_app_for_patients_chat_attach_gallery'),
            action: () => onAttach(pickPictures),
          },
          {
            title: loc.t('mobile_app_for_patients_chat_attach_document'),
            action: () => onAttach(pickDocuments),
          },
        ]}
      />
    </>
  );
}
