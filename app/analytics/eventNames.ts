const MAXIMUM_LENGTH = 40;

/** Names that the analytics service keeps for itself. */
const RESERVED_WORDS = [
  'app_clear_data',
  'app_uninstall',
  'app_update',
  'error',
  'first_open',
  'first_visit',
  'first_open_time',
  'first_visit_time',
  'in_app_purchase',
  'notification_dismiss',
  'notification_foreground',
  'notification_open',
  'notification_receive',
  'os_update',
  'session_start',
  'screen_view',
  'user_engagement',
  'ad_impression',
  'ad_click',
  'ad_query',
  'ad_exposure',
  'adunit_exposure',
  'ad_activeiew',
];

/** What the service takes for a category and an action; only the name has a limit. */
export function normaliseEvent(category: string, action: string) {
  const own = RESERVED_WORDS.includes(category) ? `${category}_own` : category;
  const names = {
    category: toSnakeCase(own).toUpperCase(),
    action: getUnderScoreString(action).toLowerCase(),
  };
  return { name: `${names.category}__${names.action}`.slice(0, MAXIMUM_LENGTH), ...names };
}

export function getUnderScoreString(value: string | number): string {
  return String(value).replace(/[^A-Za-z0-9]/g, '_');
}

/** Runs of digits are words of their own, except in "1st" and the like. */
const WORD = /\d+(?:st|nd|rd|th)(?!\p{Ll})|\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+|\d+/gu;

function toSnakeCase(text: string): string {
  const plain = text.normalize('NFD').replace(/['’\p{M}]/gu, '');
  return (plain.match(WORD) ?? []).join('_').toLowerCase();
}
