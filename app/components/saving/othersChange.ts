import { equal } from '@wry/equality';

import { loc } from '@/core/localisation';
import { showAlert } from '@/platform/alert';

import { Undecided } from './tellFailedSave';
import type { Changes } from './useSavedForm';

/** Of two texts that began as the same one; neither writer's words may get lost. */
function joinTexts(mine: string, theirs: string) {
  if (theirs.includes(mine)) return theirs;
  return mine.includes(theirs) ? mine : `${theirs}\n${mine}`;
}

const askToReplace = (differences: string[], replace: () => void) =>
  showAlert(loc.t('form_changed_meanwhile'), differences.join('\n'), [
    {
      text: loc.t('doctor_app_calendar_details_online_booking_allow_save_modal_cta_keep_editing'),
      style: 'cancel',
    },
    { text: loc.t('save_generic'), onPress: replace },
  ]);

interface Rules<Values> {
  /** Free texts, of which both versions are kept. */
  texts?: readonly string[];
  /** Says what another field holds now, as "Phone: 612 345 678". */
  describe?: (name: keyof Values & string) => string;
  /** For values that the server stores in a form of its own. */
  isSame?: (one?: Values[keyof Values], other?: Values[keyof Values]) => boolean;
}

/**
 * For a save that sends a whole record: gives what was changed here, fit to be laid over the newest record.
 * Where somebody else has changed the same since the form was opened, the user decides.
 */
export function withOthers<Values extends object>(
  { changes, before, tried, accept }: Changes<Values>,
  newest: Values,
  { texts = [], describe = String, isSame = equal }: Rules<Values>,
): Partial<Values> {
  const merged = { ...changes };
  const conflicts: (keyof Values & string)[] = [];
  for (const name of Object.keys(changes) as (keyof Values & string)[]) {
    const theirs = newest[name];
    if ([before, changes, tried].some((own) => own && isSame(theirs, own[name]))) continue;
    if (texts.includes(name)) {
      merged[name] = joinTexts(String(changes[name]), String(theirs)) as Values[typeof name];
    } else {
      conflicts.push(name);
    }
  }
  if (conflicts.length === 0) return merged;
  throw new Undecided(loc.t('form_changed_meanwhile'), (saveAgain) =>
    askToReplace(conflicts.map(describe), () => {
      accept(newest);
      saveAgain();
    }),
  );
}
