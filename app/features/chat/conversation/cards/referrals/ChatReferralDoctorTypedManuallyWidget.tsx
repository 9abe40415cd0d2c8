/*
 * Shows a referral to a doctor known only by typed details: name, speciality, phone and email,
 * each in a Row. The details come from the server by the message's token, through useReferral and
 * ReferralCard. Any of them may be missing, and Row then leaves out its line, while the phone and
 * the email, where present, are links.
 */
import { StyleSheet, View } from 'react-native';

import { linkingUrl, linkTo } from '@/core/links';
import { loc } from '@/core/localisation';
import { getCapitalisedString } from '@/core/utils/texts';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openLink } from '@/platform/links';

import { GET_REFERRAL_DOCTOR_TYPED_MANUALLY } from '../../requests/cardQueries';
import type { ChatMessage } from '../../session/chatMessage';
import { ReferralCard } from './ReferralCard';
import { useReferral } from './useReferral';

/** A doctor whom somebody has entered by hand. */
export function ChatReferralDoctorTypedManuallyWidget({ message }: { message: ChatMessage }) {
  // The last argument picks the referral out of the answer; useReferral takes a null there as
  // nothing found.
  const referral = useReferral(
    GET_REFERRAL_DOCTOR_TYPED_MANUALLY,
    message,
    (answer) => answer.getReferralDoctorTypedManually,
  );
  return (
    <ReferralCard referral={referral} isOwn={message.isOwn}>
      {({
        doctorReferredFullName: name,
        doctorSpecialityName: speciality,
        doctorReferredPhone: phone,
        doctorReferredEmail: email,
      }) => (
        <View style={styles.rows}>
          <Row label={loc.t('referral_modal_manual_message_name')} value={name} />
          <Row
            label={loc.t('referral_modal_manual_message_specialization')}
            value={getCapitalisedString(speciality ?? '')}
          />
          <Row
            label={loc.t('referral_modal_manual_message_number')}
            value={phone}
            onPress={() => linkingUrl(linkTo.tel(phone ?? ''))}
          />
          <Row
            label={loc.t('referral_modal_manual_message_email')}
            value={email}
            onPress={() => {
              // The empty text is there for the type's sake: without an email the row isn't drawn,
              // so nobody can press it.
              const mail = linkTo.mail({ to: email ?? '', subject: '', body: '' });
              // A rejection ends here, without a word to the user, rather than as an unhandled
              // one.
              openLink(mail).catch(() => undefined);
            }}
          />
        </View>
      )}
    </ReferralCard>
  );
}

interface RowProps {
  label: string;
  value: string | null;
  /**
   * With it the value is drawn as a link, without it as plain text.
   */
  onPress?: () => void;
}

function Row({ label, value, onPress }: RowProps) {
  // Null and empty text both take the label away too, so no heading stands over nothing.
  if (!value) return null;
  return (
    <View>
      <QvText type={textTypes.body.xSmallRegular} color="gray600">
        {label}
      </QvText>
      {onPress ? (
        <QvLink size="md" inline onPress={onPress}>
          {value}
        </QvLink>
      ) : (
        <QvText>{value}</QvText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 8 } });
