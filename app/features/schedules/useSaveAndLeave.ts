import type { FormPlace } from '@/components/saving/formPlace';
import { useFormSave } from '@/components/saving/useFormSave';
import { useIsShown } from '@/components/saving/useIsShown';
import { setShouldRefresh } from '@/features/calendar/shared/atoms';
import { popScreen } from '@/navigation';

/** Saves a form once, has the calendar follow, and closes the form; after a failure it stays as it is. */
export function useSaveAndLeave() {
  const { isSaving, save } = useFormSave();
  const isShown = useIsShown();

  const saveAndLeave = (send: () => Promise<unknown>, form: FormPlace) =>
    save(async () => {
      await send();
      setShouldRefresh(true);
      if (isShown()) popScreen();
    }, form);

  return { isSaving, saveAndLeave };
}
