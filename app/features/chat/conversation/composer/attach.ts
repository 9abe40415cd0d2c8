/*
 * Runs a picker and puts what fits among the unsent files. Files over the limit are left out with
 * a notice, while the others still go in.
 */
import { explainRefusal } from '@/components/explainRefusal';
import { loc } from '@/core/localisation';
import { logErrorFromException } from '@/core/logger';
import type { PickedFile } from '@/platform/attachmentPicker';
import { CameraRefusedError } from '@/platform/photoPicker';

import type { UnsentTo } from '../../unsent';
import { tellSender } from './tellSender';

/**
 * 18,874,368; a file of exactly this size still fits.
 */
const LARGEST = 18 * 1024 * 1024;

/**
 * Goes by how many were refused, not picked: one too large out of three gives the singular text.
 */
function onFileLimitExceeded(isMultiple: boolean) {
  const message = isMultiple
    ? loc.t('chat_for_doctors_attached_multiple_files_limit_warning_toast')
    : loc.t('chat_for_doctors_attached_files_limit_warning_toast');
  tellSender({ message: message.trim() });
}

/** Adds to the files that the next press on the send button sends. */
export async function attach(unsent: UnsentTo, pick: () => Promise<PickedFile[]>) {
  try {
    const picked = await pick();
    const fitting = picked.filter(({ size }) => size <= LARGEST);
    const refused = picked.length - fitting.length;
    if (refused) onFileLimitExceeded(refused > 1);
    // Read after the picker is done, so files that changed meanwhile aren't overwritten by an
    // older list.
    unsent.change({ files: [...unsent.read().files, ...fitting] });
  } catch (errorFromExceptionValue) {
    // Comes before the log: a refused camera is explained to the user, not recorded as an error.
    if (errorFromExceptionValue instanceof CameraRefusedError) return explainRefusal('camera');
    logErrorFromException({ errorFromExceptionValue, errorMessageOrigin: 'CHAT_ATTACH_ERROR' });
    tellSender({ message: loc.t('attach_files_error_message_generic') });
  }
}
