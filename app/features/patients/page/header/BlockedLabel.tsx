/*
 * Sums up the patient's two blocks in one danger label, and draws nothing when neither is set.
 */
import { Label } from '@/components/label/Label';
import { loc } from '@/core/localisation';
import { toCapitals } from '@/core/utils/texts';
import type { Patient } from '@/store/patients/types';

/** What the patient may no longer do. */
export function BlockedLabel({ blocked, hasChatBlocked }: Patient) {
  if (!blocked && !hasChatBlocked) return null;
  // Counts only when a single block is set: appointments for `blocked`, messages for the other.
  // Both together take the banned text.
  const key = blocked ? 'block_patients_appointments_tag' : 'block_patients_messages_tag';
  const text = loc.t(blocked && hasChatBlocked ? 'block_patients_banned_tag' : key);
  return (
    <Label
      text={toCapitals(text)}
      type="danger"
      testID="patient-blocked"
      style={{ marginLeft: 0 }}
    />
  );
}
