/*
 * Asks for the camera and the microphone when the call's screen opens, and tells the screen
 * whether either is missing and when the page may load. The first request runs by itself; askAgain
 * repeats it on demand.
 */
import { useState } from 'react';

import { explainRefusal } from '@/components/explainRefusal';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { error, messageOf } from '@/core/logger';
import { asksOneAtATime, requestAccess } from '@/platform/callAccess';

async function requestCallAccess() {
  const buttons = {
    buttonPositive: loc.t('app_waiting_room_wizard_modal_permission_camera_cta_ok'),
    buttonNegative: loc.t('app_waiting_room_wizard_modal_permission_camera_cta_no'),
  };
  // One request is awaited before the next starts. The microphone is asked for even after the
  // camera was refused.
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
  // Where requests must not overlap, the page waits for the app's own.
  const [canPageAsk, setCanPageAsk] = useState(!asksOneAtATime);

  async function request() {
    // A request that throws is logged and counts as a refusal, so the page still gets its turn
    // below.
    const hasAccess = await requestCallAccess().catch((failure) => {
      error({ message: messageOf(failure) });
      return false;
    });
    setIsAccessMissing(!hasAccess);
    setCanPageAsk(true);
    return hasAccess;
  }
  useOnMount(() => {
    request();
  });

  return {
    isAccessMissing,
    /** The page asks for the devices by itself as soon as it is there. */
    canPageAsk,
    async askAgain() {
      // Only a repeated request explains a refusal; the one at the start leaves it at the icon.
      if (!(await request())) explainRefusal('call');
    },
  };
}
