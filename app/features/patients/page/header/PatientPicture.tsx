/*
 * Shows the patient's picture from the server and lets the user take or choose another. A press
 * opens a sheet; the picked photo is made small, uploaded and then fetched back, so what is seen
 * is what the server holds. A failed upload keeps its file on the device and adds another try to
 * the sheet. While something loads or is sent, a spinner stands in place of both picture and
 * sheet.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { ActionSheet, type ActionSheetHandle } from '@/components/modal/ActionSheet';
import { loc } from '@/core/localisation';
import { logErrorFromException, success } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { getSize } from '@/design-system/avatars/avatarSizes';
import { PhotoAvatar } from '@/design-system/avatars/PhotoAvatar';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { Touchable } from '@/design-system/Touchable';
import { removeFile } from '@/platform/localFiles';
import { useMutation } from '@/store';

import { namePhoto } from '../files/photoName';
import { pickPatientPhoto } from '../files/pickPatientPhoto';
import { UPLOAD_PATIENT_PICTURE } from '../files/requests';
import { useServerFile } from '../files/useServerFile';

/**
 * Handed to the picker as `maxSize`, so the photo is reduced before it is uploaded.
 */
const MAX_SIZE = 400;

/** The patient's face, or the offer to add it. */
export function PatientPicture({ patientId }: { patientId: number }) {
  const menu = useRef<ActionSheetHandle>(null);
  const { uri, failure, askAnew } = useServerFile(`/api/patients/${patientId}/picture`);
  // After an upload, `askAnew` gives the address a new moment, which drops the old copy and
  // fetches the picture again.
  const { isSending, pick, retry } = useNewPicture(patientId, askAnew);
  // Holds the path and not a mere flag: a newly fetched copy has another name, so it gets its own
  // chance to be drawn.
  const [brokenUri, setBrokenUri] = useState<string>();

  // Neither a path nor a failure means the answer is still awaited. A failure goes on to the offer
  // below, so a patient whose picture can't be fetched can still be given one.
  if (isSending || !(uri || failure)) {
    return (
      <View style={styles.circle}>
        <ActivityIndicator />
      </View>
    );
  }
  return (
    <>
      <Touchable
        onPress={() => menu.current?.show()}
        accessibilityLabel={loc.t('doctor_app_profile_picture_cta_upload_picture')}
      >
        {uri && uri !== brokenUri ? (
          <PhotoAvatar uri={uri} size="lg" onError={() => setBrokenUri(uri)} />
        ) : (
          <View style={[styles.circle, styles.offer]}>
            <QvIcon name={QvIcons.MediaCameraCircle} color="blue" size="lg" />
          </View>
        )}
      </Touchable>
      <ActionSheet
        ref={menu}
        options={[
          ...(retry ? [{ title: loc.t('try_again_generic'), action: retry }] : []),
          {
            title: loc.t('doctor_app_profile_picture_cta_take_picture'),
            action: () => pick(true),
          },
          {
            title: loc.t('doctor_app_profile_picture_cta_upload_picture'),
            action: () => pick(false),
          },
        ]}
      />
    </>
  );
}

/**
 * Picking and retrying both go through `change`, which holds the spinner, and `send`, which
 * uploads. They differ only in where the path comes from.
 */
function useNewPicture(patientId: number, onSent: () => void) {
  const [isSending, setIsSending] = useState(false);
  /** The picture whose upload has failed, for another try. */
  const [failed, setFailed] = useState<string>();
  const { action: upload } = useMutation(UPLOAD_PATIENT_PICTURE);

  async function send(filePath: string) {
    // Named anew for each try, also when the file is the same.
    const picture = { filePath, fileName: namePhoto(), fileType: 'image/jpeg' };
    try {
      await upload({ variables: { patientId, input: { ...picture, source: 'patient' } } });
      setFailed(undefined);
      onSent();
      success({
        message: loc.t('doctor_app_profile_picture_toaster_picture_uploaded'),
        asToast: true,
      });
      // Only after the upload, since a retry needs the file. A failure skips this line and
      // remembers the path instead.
      removeFile(filePath);
    } catch (failure) {
      setFailed(filePath);
      tellNetworkFailure(failure);
      logErrorFromException({
        errorFromExceptionValue: failure,
        errorMessageOrigin: 'UPLOAD_PATIENT_PICTURE',
      });
    }
  }

  async function change(choose: () => Promise<string | undefined>) {
    // From the beginning: a large picture takes a while to be made smaller.
    setIsSending(true);
    // No path means the user picked nothing: nothing is sent, and an earlier failed picture can
    // still be retried.
    const filePath = await choose();
    if (filePath) await send(filePath);
    // `send` catches its own failures, so the spinner also ends after a failed upload.
    setIsSending(false);
  }

  const pick = (fromCamera: boolean) =>
    change(async () => {
      const photo = await pickPatientPhoto({ fromCamera, maxSize: MAX_SIZE, isCropped: true });
      return photo?.path;
    });

  // Undefined as long as nothing has failed, which is how the sheet knows to leave the entry out.
  return { isSending, pick, retry: failed && (() => change(async () => failed)) };
}

/**
 * The same measure as the "lg" avatar, so spinner, offer and picture take up equal room and
 * nothing jumps when one replaces another.
 */
const diameter = getSize('lg').avatar;

const styles = StyleSheet.create({
  circle: {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.gray200,
  },
  offer: { backgroundColor: palette.blueLight },
});
