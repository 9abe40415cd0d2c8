import { loc } from '@/core/localisation';
import { showAlert } from '@/platform/alert';

import type { Changes } from './attempt';
import { isSameValue } from './formLife';
import { Undecided } from './tellFailedSave';

const askToReplace = (differences: string[], replace: () => void) =>
  showAlert(loc.t('form_changed_meanwhile'), differences.join('\n\n'), [
    {
      text: loc.t('doctor_app_calendar_details_online_booking_allow_save_modal_cta_keep_editing'),
      style: 'cancel',
    },
    { text: loc.t('save_generic'), onPress: replace },
  ]);

interface Rules<Values> {
  /** Says what a field holds, as "Phone: 612 345 678". */
  describe?: (name: keyof Values & string, value: Values[keyof Values] | undefined) => string;
  /** For values that the server stores in a form of its own. */
  isSame?: (one?: Values[keyof Values], other?: Values[keyof Values]) => boolean;
}

/**
 * For a save that sends a whole record: gives what was changed here, to be laid over the newest record. Where
 * somebody else has changed the same since the form was opened, the user sees both and decides.
 */
export function withOthers<Values extends object>(
  { changes, before, tries, accept }: Changes<Values>,
  newest: Values,
  { describe = (_, value) => String(value), isSame = isSameValue }: Rules<Values> = {},
): Partial<Values> {
  type Name = keyof Values & string;
  const holds = (own: Partial<Values>, name: Name) =>
    name in own && isSame(newest[name], own[name]);
  const hasArrived = (name: Name) => tries.some((tried) => holds(tried, name));
  // What was put back is a change only where a try has arrived.
  const ours = (Object.keys(changes) as Name[]).filter(
    (name) => hasArrived(name) || !isSame(changes[name], before[name]),
  );
  const conflicts = ours.filter(
    (name) => !hasArrived(name) && !holds(before, name) && !holds(changes, name),
  );
  if (conflicts.length === 0) {
    return Object.fromEntries(ours.map((name) => [name, changes[name]])) as Partial<Values>;
  }

  const differences = conflicts.map((name) => {
    const [theirs, ours] = [newest, changes].map((values) => describe(name, values[name]));
    return theirs === ours ? `${theirs}` : `${theirs}\n→ ${ours}`;
  });
  throw new Undecided(loc.t('form_changed_meanwhile'), (saveAgain) =>
    askToReplace(differences, () => {
      accept(newest);
      saveAgain();
    }),
  );
}
