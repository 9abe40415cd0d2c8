/*
 * Gives user 101 four message templates, built by one helper from shared defaults.
 */
import type { Template } from '../types';

/**
 * `own` is spread last, so it wins over the defaults: 1104 turns `useCustomText` off, while 1103
 * changes the type and keeps the empty title.
 */
const template = (id: number, own: Partial<Template>): Template => ({
  id,
  userId: 101,
  type: 0,
  title: '',
  customText: '',
  useCustomText: true,
  ...own,
});

export const templates: Template[] = [
  template(1101, {
    title: 'Test results',
    customText:
      'Hello {{PatientName}}, your results are fine. We will talk about them at your visit.',
  }),
  template(1102, {
    title: 'Before an echocardiogram',
    customText:
      'Please take your medication as usual & bring your last report.\nThere is no need to fast.',
  }),
  template(1103, {
    type: 204,
    customText: 'I am sorry, I have to cancel your visit. My assistant will call you today.',
  }),
  template(1104, { type: 103, customText: 'See you soon! Book here:', useCustomText: false }),
];
