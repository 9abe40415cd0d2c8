/*
 * Checks the translation tables in this folder against the English one, culture by culture. Each
 * table is used twice: its raw text reveals repeated keys, its parsed form is compared key by key.
 * `facets` reduces a text to a string of its placeholders, tags or line breaks, and a difference
 * counts unless `free` lists the key for that culture and facet. Keys in `lacking` must really be
 * absent, so that list has to follow the tables.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

type Table = Record<string, string>;
type Facet = 'placeholders' | 'tags' | 'lineBreaks';

/** What has to be the same in a text and in its translations. */
const facets: Record<Facet, (text: string) => string> = {
  // Sorted, since a translation may change the order of words: `{{name}} %@` and `%@ {{name}}`
  // both give `%@ {{name}}`.
  placeholders: (text) => (text.match(/\{+[^{}]*\}+|%@/g) ?? []).sort().join(' '),
  // Takes the names without attributes: `<b>Hi</b>` gives `</b <b`. Attributes may therefore
  // differ, but a missing tag shows.
  tags: (text) => (text.match(/<\/?\w+/g) ?? []).sort().join(' '),
  // Keeps the newlines alone, so their number is compared and not their place.
  lineBreaks: (text) => text.replace(/[^\n]/g, ''),
};

const lacksFoundForms = [
  'import_contacts_selecting_contacts_found_1',
  'import_contacts_selecting_contacts_found_2',
];

/** Keys that a culture does without: forms that its plural rule never chooses. */
const lacking: Record<string, string[]> = {
  'de-DE': lacksFoundForms,
  'es-ES': [
    ...lacksFoundForms,
    'import_contacts_selecting_contacts_cta_import_number_contacts_1',
    'import_contacts_selecting_contacts_cta_import_number_contacts_2',
    'import_contacts_selected_contacts_found_case_1',
    'import_contacts_selected_contacts_found_case_2',
  ],
};

const assistantIntroduction = 'ai_assistant_in_doctors_app_modal_desc';
const assistantNotesMissing =
  'ai_assistant_in_doctors_app_ai_notes_error_connection_issues_notes_missing';
const sharedByGermanAndSpanish = [
  assistantIntroduction,
  'chat_communication_booking_confirmation_and_pre_checkin_doctor_message_request',
  'chat_communication_marketplace_booking_attendance_confirmation_doctor_message_request_clinic',
  'chat_for_doctors_attached_multiple_files_limit_warning_toast',
  'insights_center_notifications_data_controll_transfer_to_doctor_accepted_app',
];

/** Rows that may differ from the English ones: nothing depends on their form. */
const free: Record<string, Partial<Record<Facet, string[]>>> = {
  'de-DE': {
    placeholders: [
      'online_consultation_videocall_after_call_review_link',
      'patients_list_delete_title_with_more_than_one_filter_select_all',
      'patients_list_delete_toaster_success',
      'referral_program_invitation_text',
      'revidorida_mobile_patient_check_in_report',
    ],
    lineBreaks: [
      ...sharedByGermanAndSpanish,
      'app_create_appointment_online_consultation_first_tooltip_descr',
      'chat_communication_invitation_to_chat_doctor_message',
      'chat_communication_marketplace_booking_attendance_confirmation_doctor_message_request',
      'chat_communication_next_time_book_online_message',
      'notifications_by_appointment_appointment_details_no_advance_appointment_for_patient',
      'prescription_request_from_profile_legal_terms_copy_in_link_descr_1',
      'qr_section_mobile_error_no_clinics_allowed',
      'referral_modal_indicate_message',
      'referral_modal_manual_message',
      'referral_modal_redirect_message',
      'release_notes_doctor_opinions_push_body',
      'settings_agenda_online_consultation_configuration_select_types_video_select_own_system_placeholder',
      'share_profile_text',
      'sms_patient_online_consultation_10_minutes_before',
      'videoconsultation_doctor_change_browser_descr',
      'visits_report_source_orvinta',
    ],
  },
  'es-ES': {
    placeholders: ['import_contacts_searching_contacts_matches'],
    lineBreaks: [...sharedByGermanAndSpanish, 'import_patients_marketing_consent_tooltip'],
  },
  'es-MX': { lineBreaks: [assistantIntroduction] },
  'es-PE': { lineBreaks: [assistantIntroduction] },
  'es-CL': { lineBreaks: [assistantIntroduction] },
  'es-CO': { lineBreaks: [assistantIntroduction] },
  'es-AR': { lineBreaks: [assistantIntroduction] },
  'it-IT': { lineBreaks: [assistantIntroduction] },
  'cs-CZ': { lineBreaks: [assistantIntroduction] },
  'pl-PL': {
    tags: ['alert_cancelled', 'alert_confirmed', 'alert_new'],
    lineBreaks: [
      assistantIntroduction,
      'app_appointment_details_online_consultation_tooltip_before_visit_date',
    ],
  },
  'pt-BR': { lineBreaks: [assistantNotesMissing] },
  'pt-PT': { lineBreaks: [assistantNotesMissing] },
  'tr-TR': { tags: ['alert_patient_writes_you_a_message'] },
};

/**
 * Blank in each table, the English one included; the first test below fails as soon as one of them
 * gives it a text.
 */
const emptyEverywhere =
  'mobile_app_doctors_booking_flow_enable_no_show_protection_toast_request_failed';

const read = (culture: string) => readFileSync(join(__dirname, `${culture}.json`), 'utf8');
const english: Table = JSON.parse(read('en-US'));
/**
 * The English table is among them. It trivially equals itself, but is still checked for repeated
 * keys, blank texts and unclosed tags.
 */
const cultures = readdirSync(__dirname)
  .filter((file) => file.endsWith('.json'))
  .map((file) => file.replace('.json', ''));

describe.each(cultures)('%s', (culture) => {
  const source = read(culture);
  const table: Table = JSON.parse(source);
  const keys = Object.keys(table);

  it('holds the English keys, each once and with a text', () => {
    const expected = Object.keys(english).filter((key) => !lacking[culture]?.includes(key));
    expect([...keys].sort()).toEqual(expected.sort());
    // `JSON.parse` silently keeps the last of two equal keys, so the lines that begin with a quote
    // are counted in the raw text: two such lines for one parsed key fail. This needs each entry
    // on a line of its own.
    expect(source.match(/^\s*"/gm)).toHaveLength(keys.length);
    expect(keys.filter((key) => !table[key]?.trim())).toEqual([emptyEverywhere]);
  });

  it.each(Object.keys(facets) as Facet[])('keeps the %s of the English texts', (facet) => {
    // An exemption holds for one facet: in `pl-PL` the tags of `alert_new` may differ, its
    // placeholders may not.
    const differing = keys.filter(
      (key) =>
        !free[culture]?.[facet]?.includes(key) &&
        facets[facet](table[key] ?? '') !== facets[facet](english[key] ?? ''),
    );
    expect(differing).toEqual([]);
  });

  it('closes every tag it opens', () => {
    const unclosed = keys.filter((key) => {
      // A stack of tag names. In `<b><i>x</b></i>` the `</b>` takes out `i`, so the key is
      // reported; a closing tag with nothing open takes out undefined and is reported too.
      const open: string[] = [];
      // A self-closing `<br/>` also matches as an opening tag, so a text that holds one is
      // reported.
      for (const [, slash, name = ''] of (table[key] ?? '').matchAll(/<(\/?)(\w+)[^>]*>/g)) {
        if (!slash) open.push(name);
        else if (open.pop() !== name) return true;
      }
      return open.length > 0;
    });
    expect(unclosed).toEqual([]);
  });
});
