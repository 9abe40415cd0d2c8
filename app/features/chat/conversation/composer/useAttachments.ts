import { useState } from 'react';

import { loc } from '@/core/localisation';
import { logErrorFromException, showToast } from '@/core/logger';
import type { PickedFile } from '@/platform/attachmentPicker';

const LARGEST = 18 * 1024 * 1024;

function onFileLimitExceeded(isMultiple: boolean) {
  const message = isMultiple
    ? loc.t('chat_for_doctors_attached_multiple_files_limit_warning_toast')
    : loc.t('chat_for_doctors_attached_files_limit_warning_toast');
  showToast({ message: message.trim(), type: 'warning' });
}

/** The files that the next press on the send button sends. */
export function useAttachments() {
  const [files, setFiles] = useState<PickedFile[]>([]);

  async function attach(pick: () => Promise<PickedFile[]>) {
    try {
      const picked = await pick();
      const fitting = picked.filter(({ size }) => size <= LARGEST);
      const refused = picked.length - fitting.length;
      if (refused) onFileLimitExceeded(refused > 1);
      setFiles((current) => [...current, ...fitting]);
    } catch (errorFromExceptionValue) {
      logErrorFromException({ errorFromExceptionValue, errorMessageOrigin: 'CHAT_ATTACH_ERROR' });
      showToast({ message: loc.t('attach_files_error_message_generic'), type: 'danger' });
    }
  }

  const detach = (file: PickedFile) =>
    setFiles((current) => current.filter((each) => each !== file));

  return { files, setFiles, attach, detach };
}
