/*
 * Shows a referral to a speciality instead of a certain doctor: a sentence that ends with the
 * speciality's name, and a button that opens the page the server gave for it. As with the other
 * referrals, useReferral fetches by the message's token and ReferralCard draws the states before
 * there is an answer.
 */
import { StyleSheet } from 'react-native';

import { loc } from '@/core/localisation';
import { getCapitalisedString } from '@/core/utils/texts';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { openWebPage } from '../../openWebPage';
import { GET_REFERRAL_SPECIALITY } from '../../requests/cardQueries';
import type { ChatMessage } from '../../session/chatMessage';
import { ReferralCard } from './ReferralCard';
import { useReferral } from './useReferral';

/** Any doctor of a speciality. */
export function ChatReferralSpecialityWidget({ message }: { message: ChatMessage }) {
  const referral = useReferral(
    GET_REFERRAL_SPECIALITY,
    message,
    (answer) => answer.getReferralSpeciality,
  );
  // The name is a text within the text, so both flow as one paragraph. JSX drops the line break
  // between them: a space before the name has to come from the translation.
  return (
    <ReferralCard referral={referral} isOwn={message.isOwn}>
      {({ name, url }) => (
        <>
          <QvText style={styles.line}>
            {loc.t('referral_chat_specialization_consult')}
            <QvText type={textTypes.body.medium}>{getCapitalisedString(name ?? '')}</QvText>
          </QvText>
          <QvButton onPress={() => openWebPage(url)}>
            {loc.t('referral_chat_specialization')}
          </QvButton>
        </>
      )}
    </ReferralCard>
  );
}

const styles = StyleSheet.create({ line: { marginBottom: 16 } });
