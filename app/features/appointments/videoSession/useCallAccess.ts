import { useState } from 'react';

import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { error, messageOf } from '@/core/logger';
import { requestAccess } from '@/platform/callAccess';

async function requestCallAccess() {
  const buttons = {
    buttonPositive: loc.t('app_waiting_room_wizard_modal_permission_camera_cta_ok'),
    buttonNegative: loc.t('app_waiting_room_wizard_modal_permission_camera_cta_no'),
  };
  const camera = await requestAccess('camera', {
    title: loc.t('app_waiting_room_wizard_modal_permission_camera_title'),
    message: loc.t('app_waiting_room_wizard_modal_permission_camera_descr'),
    ...buttons,
  });
  const microphone = await requestAccess('microphone', {
    title: loc.t('app_waiting_room_wizard_modal_permission_microphone_title'),
    message: loc.t('app_waiting_room_wizard_modal_permission_microphone_descr'),
    ...buttons,
  });
  return camera && microphone;
}

/** The page of the call can only use the devices that the app may use. */
export function useCallAccess() {
  const [isAccessMissing, setIsAccessMissing] = useState(false);

  async function request() {
    try {
      setIsAccessMissing(!(await requestCallAccess()));
    } catch (failure) {
      error({ message: messageOf(failure) });
      setIsAccessMissing(true);
    }
  }
  useOnMount(() => {
    request();
  });

  return { isAccessMissing, request };
}
