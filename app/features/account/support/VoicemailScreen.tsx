/*
 * Shows one button that sends the phone's contacts to the server, to be left out of voicemail. A
 * press goes through run, which gets excludeContacts as the work and tellFailure for its failures.
 * The work is a chain: ask for access, read the contacts, send them, then tell of the success. A
 * step that throws skips all later ones, so neither the toast nor the tracked event appears unless
 * the mutation went through.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { useOneAtATime } from '@/components/saving/useOneAtATime';
import { Content } from '@/components/views/Content';
import { askForContacts } from '@/core/askForContacts';
import { loc } from '@/core/localisation';
import { showToast, warn } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvLayout } from '@/design-system/layout/QvLayout';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import { readContacts } from '@/platform/contacts';
import { useMutation } from '@/store';
import { EXCLUDE_CONTACTS_FROM_VOICEMAIL } from '@/store/voicemail/mutations';

/** Keeps the people of the phone's address book out of the messages for missed calls. */
export function VoicemailScreen() {
  const { action: exclude } = useMutation(EXCLUDE_CONTACTS_FROM_VOICEMAIL);
  const { isRunning, run } = useOneAtATime();
  // Becomes true after the mutation has succeeded and is never set back, so the button stays
  // disabled until the screen is mounted anew. After a failure it is still false and the user can
  // try again.
  const [isDone, setIsDone] = useState(false);

  async function excludeContacts() {
    const access = await askForContacts();
    // Any answer but 'granted' ends the work before the address book is read.
    if (access !== 'granted') throw new NoAccessError();
    // One entry for each number, not for each person: somebody with two numbers gives two entries
    // with the same name, and somebody without a number gives none. If nobody has one, an empty
    // list is sent all the same.
    const contacts = (await readContacts()).flatMap(({ givenName, phoneNumbers }) =>
      phoneNumbers.map(({ number }) => ({ phone: number, name: givenName })),
    );
    await exclude({ variables: { input: { contacts } } });
    setIsDone(true);
    showToast({ message: loc.t('voicemail_exclude_contacts_successfull_message') });
    trackEvent('dappVoicemail', 'activate');
  }

  // The class of the error decides: a refused access gets a hint about permissions, while whatever
  // else was thrown, by reading the contacts or by the server, is told by tellNetworkFailure.
  function tellFailure(failure: unknown) {
    if (!(failure instanceof NoAccessError)) return tellNetworkFailure(failure);
    warn({ message: loc.t('import_contacts_permissions_title'), asToast: true });
  }

  return (
    <QvLayout
      hasScroll
      backgroundColor={palette.white}
      HeaderComponent={
        <QvScreenHeader align="left" onGoBack={popScreen} title={loc.t('voicemail_name')} />
      }
    >
      <Content>
        <QvSpacer size={4} />
        <QvText type={textTypes.body.smallRegular} color="gray600" align="center">
          {loc.t('voicemail_exclude_contacts_body1')}
        </QvText>
        <View style={styles.question}>
          <QvText align="center">{loc.t('voicemail_exclude_contacts_body2')}</QvText>
          <QvSpacer size={4} />
          <QvButton
            variant="primary"
            disabled={isRunning || isDone}
            onPress={() => run(excludeContacts, tellFailure)}
            testID="exclude-contacts"
          >
            {loc.t('voicemail_exclude_contacts_cta')}
          </QvButton>
        </View>
      </Content>
    </QvLayout>
  );
}

/**
 * A class of its own, so that instanceof can tell a refusal from other errors. It may stand below
 * the component because it is first used on a press, when the whole module has run; code that used
 * it at module level further up would throw.
 */
class NoAccessError extends Error {}

/**
 * The fixed height leaves room in which the text and the button are centred vertically.
 */
const styles = StyleSheet.create({ question: { height: 300, justifyContent: 'center' } });
