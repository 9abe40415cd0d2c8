import type { FormPlace } from '@/components/saving/formPlace';
import { useFormSave } from '@/components/saving/useFormSave';
import { useCloseScreen } from '@/navigation/useCloseScreen';

/** Saves a form once and closes it; after a failure it stays as it is. */
export function useSaveAndLeave() {
  const { isSaving, save } = useFormSave();
  const close = useCloseScreen();

  const saveAndLeave = (send: () => Promise<unknown>, form: FormPlace) =>
    save(async () => {
      await send();
      close();
    }, form);

  return { isSaving, saveAndLeave };
}
