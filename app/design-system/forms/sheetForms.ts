/** Those in sheets that hold what nobody has saved yet. The start needs this, but nothing of a form. */
const changed = new Set<object>();

export const hasChangedSheetForm = () => changed.size > 0;

export function noteChangedSheetForm() {
  const form = {};
  changed.add(form);
  return () => void changed.delete(form);
}
