/*
 * Holds what the template editors share: the form's state, the requests that add, edit or remove,
 * and the toasts that tell the result. An editor gives its start values, its checks and a toInput
 * that shapes the texts for the server. Sending goes through useSavedForm and saveRecord, deletion
 * through a runner of its own, and both close the screen only after the request has succeeded.
 */
import { formAbout } from '@/components/saving/formMemory';
import type { FormPlace } from '@/components/saving/formPlace';
import { type Sent, saveRecord } from '@/components/saving/saveRecord';
import { tellFailedSave } from '@/components/saving/tellFailedSave';
import { useOneAtATime } from '@/components/saving/useOneAtATime';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { loc, type TranslationKey } from '@/core/localisation';
import { showToast, type ToastOptions } from '@/core/logger';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';
import { askNow } from '@/store/askNow';

import {
  ADD_TEMPLATE,
  EDIT_TEMPLATE,
  GET_TEMPLATES,
  REMOVE_TEMPLATE,
  type TemplateInput,
} from '../requests';
import { OWN_TEMPLATE } from '../templates';

/** The list below shows the change itself. */
const BRIEFLY = 300;

/** Each editor asks for some of it. */
interface TemplateTexts {
  title: string;
  customText: string;
  /** Of the platform's texts: whether it takes their place. */
  useCustomText: boolean;
}

/**
 * Made once for the module. The hook calls it with the id, or 'new', and the type, so that new
 * templates of different types are told apart.
 */
const templateAbout = formAbout<TemplateTexts, Sent<TemplateInput>>('template');

interface TemplateForm {
  /** None for a new one. */
  id?: number | string;
  /** Of the platform's text that it may replace. */
  type?: number;
  place: FormPlace;
  /**
   * Any text may be missing or null; the hook turns those into an empty string, or false for the
   * choice, so that toInput and validate get complete texts.
   */
  start: Partial<{ [Name in keyof TemplateTexts]: TemplateTexts[Name] | null }>;
  /**
   * Gives an error for each field that is wrong. It may leave a field out or give undefined where
   * there is none.
   */
  validate?: (texts: TemplateTexts) => Partial<Record<keyof TemplateTexts, string>>;
  toInput: (texts: TemplateTexts) => TemplateInput;
}

function tell(text: TranslationKey, type: ToastOptions['type'] = 'info') {
  showToast({ message: loc.t(text), type, duration: BRIEFLY });
}

/**
 * Text of spaces alone counts as missing. The text itself is only tested, not trimmed for sending.
 */
export const requireText = (text: string) =>
  text.trim() ? undefined : loc.t('field_required_generic');

/** Adds, changes or deletes a template and closes its editor. */
export function useTemplateForm({ id, type, place, start, validate, toInput }: TemplateForm) {
  const { action: add } = useMutation(ADD_TEMPLATE);
  const { action: edit } = useMutation(EDIT_TEMPLATE);
  const { action: remove } = useMutation(REMOVE_TEMPLATE);
  const deletion = useOneAtATime();
  const close = useCloseScreen();
  const failureText = loc.t('mobile_app_messages_settings_failure_toast');

  // Finds the templates that hold this same text already and hands their ids to saveRecord. Both
  // the type and the whole text have to match, while the title isn't compared. Without a type,
  // those of the doctor's own are searched.
  async function findAlike(input: TemplateInput) {
    const text = 'text' in input ? input.text : input.customText;
    const { getTemplates } = await askNow(GET_TEMPLATES, {});
    return (getTemplates ?? [])
      .filter((other) => other.type === (type ?? OWN_TEMPLATE) && other.customText === text)
      .map((other) => other.id);
  }

  const { form, discard } = useSavedForm({
    about: templateAbout(id ?? 'new', type),
    place,
    start: {
      title: start.title ?? '',
      customText: start.customText ?? '',
      useCustomText: start.useCustomText ?? false,
    },
    validate,
    failureText,
    async send(texts, attempt) {
      // Awaited before the toast, so a failed request throws past it and nothing is called created
      // or updated.
      await saveRecord(toInput(texts), attempt, {
        id,
        findAlike,
        // The type is put in last and so wins over one in the input. The mutation's answer isn't
        // read, so no id is given back.
        async create(input) {
          await add({ variables: { input: { ...input, type } } });
          return undefined;
        },
        // The id comes from saveRecord and not from the hook's own argument, so that a record
        // found there can be changed too.
        change: (known, input) => edit({ variables: { id: known, input } }),
      });
      tell(
        id
          ? 'mobile_app_messages_settings_template_updated_toast'
          : 'mobile_app_messages_settings_template_created_toast',
      );
    },
    onSaved: () => close(),
  });

  // The order matters: a failed removal throws at the first step, which leaves the form and the
  // screen in place and lets the runner tell the failure. The form is discarded before its screen
  // closes.
  async function removeNow() {
    if (id) await remove({ variables: { id } });
    tell('mobile_app_messages_settings_template_deleted_toast', 'success');
    discard();
    close();
  }

  return {
    form,
    isDeleting: deletion.isRunning,
    removeTemplate: () =>
      deletion.run(removeNow, (failure) => tellFailedSave(failure, failureText)),
  };
}
