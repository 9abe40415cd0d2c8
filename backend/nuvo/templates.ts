/*
 * Serves an account's chat message templates: texts of its own, and a fixed set of platform
 * messages whose wording it may replace. Both kinds are stored in `data.templates` and told apart
 * by `type`. The list merges the stored entries with the table of platform messages, while the
 * writing routes check the type, parse the body and store the result. A platform message has no
 * stored entry until the account gives it a text, and deleting that entry brings the default back
 * into the list.
 */
import type { Template } from '../data/types';
import type { Call } from '../http/call';
import { type Fields, fields, find, flag, integer, text } from '../http/checks';
import { badRequest, notAllowed } from '../http/refusal';
import type { Routes } from '../http/router';
import { newId } from './access';

/**
 * The type of an account's own texts. Types in the table below start at 101, so it can't clash
 * with a platform message.
 */
const OWN = 0;
const automatic = 'messages-settings-page-automatic-messages';
const message = 'chat-communication';

/** Type, name, and the keys of the title and of the text that the platform sends. */
const platformTexts: [number, string, string, string][] = [
  [
    101,
    'CONFIRM_ATTENDANCE',
    `${automatic}-attendance-confirmation`,
    `${message}-admin-booking-attendance-confirmation-doctor-message-request`,
  ],
  [
    103,
    'REQUEST_BOOKING',
    'mobile-send-message-templates-next-time-book-online-title',
    `${message}-next-time-book-online-message`,
  ],
  [
    201,
    'RESCHEDULED_BOOKING',
    `${automatic}-rescheduled-appointment`,
    `${message}-doctor-message-rescheduled-visit-details`,
  ],
  [
    202,
    'CREATED_BOOKING',
    `${automatic}-booking-confirmation`,
    `${message}-admin-booking-attendance-confirmation-doctor-message-request`,
  ],
  [
    203,
    'CREATED_BOOKING_WITH_CHECK_IN',
    `${automatic}-pre-checkin`,
    `${message}-booking-confirmation-and-pre-checkin-doctor-message-request`,
  ],
  [
    204,
    'CANCELLED_BOOKING',
    `${automatic}-cancelled-appointment`,
    `${message}-admin-booking-attendance-confirmation-doctor-message-cancelled-visit`,
  ],
  [
    205,
    'CONFIRM_ATTENDANCE',
    `${automatic}-attendance-confirmation`,
    `${message}-marketplace-booking-attendance-confirmation-doctor-message-request`,
  ],
  [
    206,
    'BOOKING_SERVICE_FILES',
    `${automatic}-appointment-confirmation-with-document`,
    `${message}-admin-booking-attendance-confirmation-doctor-message-document-sharing`,
  ],
];

/**
 * Templates of different accounts share one record, so the list and the check for duplicates both
 * start from this filter.
 */
const templatesOf = ({ data, account }: Call) =>
  Object.values(data.templates).filter(({ userId }) => userId === account.id);

function listTemplates(call: Call) {
  const stored = templatesOf(call);
  const own = stored
    .filter(({ type }) => type === OWN)
    .map(({ userId: _, ...template }) => ({ ...template, viewName: '', defaultText: null }));
  // Goes through the table and not the store, so a platform message is listed whether or not it
  // was changed. If the only stored entry has type 202, that row gets its id and text, and the
  // other seven get null and false.
  const platform = platformTexts.map(([type, viewName, title, defaultText]) => {
    const changed = stored.find((template) => template.type === type);
    return {
      // Nobody's text has no id yet.
      ...(changed && { id: changed.id }),
      type,
      viewName,
      title,
      defaultText,
      customText: changed?.customText ?? null,
      useCustomText: changed?.useCustomText ?? false,
    };
  });
  return [...own, ...platform];
}

/** An older screen calls the text `text`. */
function readTemplate(given: Fields, type: number) {
  // An empty `customText` is kept as given: `??` turns to `text` for null or undefined alone.
  const customText = text(given.customText ?? given.text, 'customText');
  // A platform message takes its title from the table, so the stored one stays blank. An own text
  // has no default to fall back on, so it counts as in use whatever the body says.
  if (type !== OWN) {
    return { title: '', customText, useCustomText: flag(given.useCustomText, 'useCustomText') };
  }
  return { title: text(given.title, 'title'), customText, useCustomText: true };
}

/**
 * PUT and DELETE both come through here, so neither changes a template of another account.
 */
function templateFor({ data, account, params }: Call): Template {
  const template = find(data.templates, params.id, 'Template');
  if (template.userId !== account.id) throw notAllowed();
  return template;
}

export const templateRoutes: Routes = {
  'GET /api/chat/user-templates': listTemplates,
  'POST /api/chat/user-templates': (call) => {
    const given = fields(call.body);
    // With `isCustom` set, the given `type` isn't even read.
    const type = given.isCustom ? OWN : integer(given.type, 'type');
    if (type !== OWN) {
      if (!platformTexts.some(([known]) => known === type)) throw badRequest('Unknown type');
      // `listTemplates` takes the first entry it finds for a type, so a second one would stay
      // hidden. A later change goes through PUT.
      if (templatesOf(call).some((template) => template.type === type)) {
        throw badRequest('This message already has a text of its own');
      }
    }
    const read = readTemplate(given, type);
    const template = { id: newId(call.data), userId: call.account.id, type, ...read };
    call.data.templates[template.id] = template;
    const { id, title, customText, useCustomText } = template;
    return { id, isCustom: type === OWN, isEnabled: useCustomText, text: customText, title };
  },
  'PUT /api/chat/user-templates/{id}': (call) => {
    const template = templateFor(call);
    // The type comes from the stored template, not from the body, so an edit can't turn an own
    // text into a platform one.
    Object.assign(template, readTemplate(fields(call.body), template.type));
    return { id: template.id };
  },
  'DELETE /api/chat/user-templates/{id}': (call) => {
    const { id } = templateFor(call);
    delete call.data.templates[id];
    return { id };
  },
};
