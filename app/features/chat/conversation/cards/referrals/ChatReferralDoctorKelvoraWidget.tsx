/*
 * Shows a referral to a doctor who has a profile: photo, name, specialities and a button that
 * opens the profile's page. The message gives only a token; useReferral asks the server with it,
 * and ReferralCard draws the waiting and failed states, so the function inside it runs only with a
 * referral that was found.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { getCapitalisedString } from '@/core/utils/texts';
import { PhotoAvatar } from '@/design-system/avatars/PhotoAvatar';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { openWebPage } from '../../openWebPage';
import { GET_REFERRAL_DOCTOR_KELVORA } from '../../requests/cardQueries';
import type { ChatMessage } from '../../session/chatMessage';
import { ReferralCard } from './ReferralCard';
import { useReferral } from './useReferral';

/** A colleague on the platform. */
export function ChatReferralDoctorKelvoraWidget({ message }: { message: ChatMessage }) {
  // Undefined if the message has no token, which ReferralCard shows as an error.
  const referral = useReferral(
    GET_REFERRAL_DOCTOR_KELVORA,
    message,
    (answer) => answer.getReferralDoctorKelvora,
  );
  // Specialities may be missing, and then their line has no text; several are joined by a comma
  // and a space.
  return (
    <ReferralCard referral={referral} isOwn={message.isOwn}>
      {({ imageUrl, fullName, specialities, profileUrl }) => (
        <>
          <View style={styles.doctor}>
            {imageUrl && <PhotoAvatar uri={imageUrl} size="sm" style={styles.photo} />}
            <View style={styles.texts}>
              <QvText type={textTypes.body.medium}>{fullName}</QvText>
              <QvText type={textTypes.body.smallRegular} color="gray600">
                {specialities?.map(getCapitalisedString).join(', ')}
              </QvText>
            </View>
          </View>
          <QvButton onPress={() => openWebPage(profileUrl)}>
            {loc.t('referral_chat_profile')}
          </QvButton>
        </>
      )}
    </ReferralCard>
  );
}

/**
 * The texts take the width that the photo leaves, so a long name wraps instead of running out of
 * the card.
 */
const styles = StyleSheet.create({
  doctor: { flexDirection: 'row', gap: 8, marginBottom: 16 },
  photo: { borderRadius: 4 },
  texts: { flex: 1 },
});
