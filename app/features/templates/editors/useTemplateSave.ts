/*
 * Offers saving and deleting of a template as two functions over one runner. Both go through the
 * same save of useFormSave, so they share isSaving, and both end with a toast and the closing of
 * the editor.
 */
import type { FormPlace } from '@/components/saving/formPlace';
import { useFormSave } from '@/components/saving/useFormSave';
import { loc, type TranslationKey } from '@/core/localisation';
import { showToast, type ToastOptions } from '@/core/logger';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';

import { ADD_TEMPLATE, EDIT_TEMPLATE, REMOVE_TEMPLATE, type TemplateInput } from '../requests';

/** The list below shows the change itself. */
const BRIEFLY = 300;

/** Saves or deletes a template once and closes its editor, which stays as it is after a failure. */
export function useTemplateSave(id?: number | string) {
  const { action: add } = useMutation(ADD_TEMPLATE);
  const { action: edit } = useMutation(EDIT_TEMPLATE);
  const { action: remove } = useMutation(REMOVE_TEMPLATE);
  const { isSaving, save } = useFormSave();
  const close = useCloseScreen();

  // Takes the request as a function, so that it starts only when save calls it and not while the
  // arguments are put together.
  const run = (
    send: () => Promise<unknown>,
    text: TranslationKey,
    type: ToastOptions['type'],
    form: FormPlace,
  ) =>
    save(
      async () => {
        // A rejected request leaves this function here, before the toast and before the screen
        // closes.
        await send();
        showToast({ message: loc.t(text), type, duration: BRIEFLY });
        close();
      },
      form,
      loc.t('mobile_app_messages_settings_failure_toast'),
    );

  return {
    isSaving,
    // The hook's id decides: with one the input changes that template, without one it adds a new
    // template.
    saveTemplate: (input: TemplateInput, form: FormPlace) =>
      id
        ? run(
            () => edit({ variables: { id, input } }),
            'mobile_app_messages_settings_template_updated_toast',
            'info',
            form,
          )
        : run(
            () => add({ variables: { input } }),
            'mobile_app_messages_settings_template_created_toast',
            'info',
            form,
          ),
    // Without an id there is nothing to remove: no request is made and that empty id itself is
    // returned, not a promise.
    removeTemplate: (form: FormPlace) =>
      id &&
      run(
        () => remove({ variables: { id } }),
        'mobile_app_messages_settings_template_deleted_toast',
        'success',
        form,
      ),
  };
}
