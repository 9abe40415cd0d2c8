/*
 * Checks which placeholders each type of template fills. Those a type knows are replaced, by
 * nothing where the value is missing, while the others stay as written. The last row has a name
 * full of replacement patterns and a placeholder, to show that values go in literally and aren't
 * expanded again.
 */
import type { TemplateRecord } from '../requests';
import { getTemplateText, type TemplateData } from './templateText';

/**
 * The first placeholder and its space take 16 characters, so all.slice(16) is the text from
 * {{Date}} on.
 */
const all = '{{PatientName}} {{Date}} {{Hour}} {{Address}} {{ConfirmationUrl}} {{ProfileUrl}}';
const ana = { fullName: 'Ana' };
const visit = {
  startDateTime: '2026-03-07T09:05:00',
  appoinmentAddress: 'Calle Mayor 1',
  confirmationUrl: 'https://c.example',
};

test.each<[number, string, TemplateData, string]>([
  [0, all, { patient: ana, visit }, `Ana ${all.slice(16)}`],
  [
    1,
    all,
    { patient: ana, visit },
    'Ana 07/03 09:05 Calle Mayor 1 https://c.example {{ProfileUrl}}',
  ],
  // No visit is invented for who has none.
  [1, '[{{Date}}{{Hour}}{{Address}}{{ConfirmationUrl}}]', { patient: ana }, '[]'],
  [
    2,
    '{{PatientName}}: {{ProfileUrl}}',
    { patient: ana, profileUrl: 'https://p' },
    'Ana: https://p',
  ],
  [2, '{{ProfileUrl}}!', { patient: ana }, '!'],
  [0, '{{PatientName}}, {{PatientName}}', { patient: ana }, 'Ana, Ana'],
  [0, 'Hello {{PatientName}}!', { patient: { fullName: null } }, 'Hello !'],
  [
    1,
    '{{PatientName}} {{Hour}}',
    { patient: { fullName: "$& <b> $' {{Hour}}" }, visit },
    "$& <b> $' {{Hour}} 09:05",
  ],
])('a text of type %i: %s', (type, customText, data, expected) => {
  // With useCustomText set, getText returns customText for every type and looks up no translation.
  const template = { id: 1, type, customText, useCustomText: true } as TemplateRecord;
  expect(getTemplateText(template, data)).toBe(expected);
});
