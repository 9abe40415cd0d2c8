import type { FormPlace } from '@/components/saving/formPlace';
import { useFormSave } from '@/components/saving/useFormSave';
import { setShouldRefresh } from '@/features/calendar/shared/atoms';
import { useCloseScreen } from '@/navigation/useCloseScreen';

/** Saves a form once, has the calendar follow, and closes the form; after a failure it stays as it is. */
export function useSaveAndLeave() {
  const { isSaving, save } = useFormSave();
  const close = useCloseScreen();

  const saveAndLeave = (send: () => Promise<unknown>, form: FormPlace) =>
    save(async () => {
      await send();
      setShouldRefresh(true);
      close();
    }, form);

  return { isSaving, saveAndLeave };
}
