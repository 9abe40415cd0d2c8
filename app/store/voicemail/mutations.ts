import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

interface VoicemailContact {
  /** As the address book holds it. */
  phone: string;
  name?: string;
}

/** Whoever calls from one of these numbers gets no message when the call is missed. */
export const EXCLUDE_CONTACTS_FROM_VOICEMAIL = gql`
  mutation excludeContactsFromVoicemail($input: contactsRequest!) {
    excludeContactsFromVoicemail(input: $input)
      @rest(type: "VoicemailPhoneNumbers", path: "/api/voicemail/", method: "POST") {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { input: { contacts: VoicemailContact[] } }>;
