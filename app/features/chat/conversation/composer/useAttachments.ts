/*
 * Keeps the files picked for the composer until they are sent. What a picker returns is sorted by
 * size: files that fit join the list, the others are only told of. A picker that throws leaves the
 * list as it was.
 */
import { useState } from 'react';

import { explainRefusal } from '@/components/explainRefusal';
import { loc } from '@/core/localisation';
import { logErrorFromException } from '@/core/logger';
import type { PickedFile } from '@/platform/attachmentPicker';
import { CameraRefusedError } from '@/platform/photoPicker';

import { tellSender } from './tellSender';

const LARGEST = 18 * 1024 * 1024;

function onFileLimitExceeded(isMultiple: boolean) {
  const message = isMultiple
    ? loc.t('chat_for_doctors_attached_multiple_files_limit_warning_toast')
    : loc.t('chat_for_doctors_attached_files_limit_warning_toast');
  tellSender({ message: message.trim() });
}

/** The files that the next press on the send button sends. */
export function useAttachments() {
  const [files, setFiles] = useState<PickedFile[]>([]);

  async function attach(pick: () => Promise<PickedFile[]>) {
    try {
      const picked = await pick();
      // Too large a file doesn't spoil the rest: of three picked with one over the limit, two are
      // attached and the warning for a single file shows.
      const fitting = picked.filter(({ size }) => size <= LARGEST);
      const refused = picked.length - fitting.length;
      if (refused) onFileLimitExceeded(refused > 1);
      // Adds to the list as it is now, not as it was when the picker opened.
      setFiles((current) => [...current, ...fitting]);
    } catch (errorFromExceptionValue) {
      if (errorFromExceptionValue instanceof CameraRefusedError) return explainRefusal('camera');
      logErrorFromException({ errorFromExceptionValue, errorMessageOrigin: 'CHAT_ATTACH_ERROR' });
      tellSender({ message: loc.t('attach_files_error_message_generic') });
    }
  }

  const detach = (file: PickedFile) =>
    setFiles((current) => current.filter((each) => each !== file));

  return { files, setFiles, attach, detach };
}
