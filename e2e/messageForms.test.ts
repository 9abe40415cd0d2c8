/*
 * Hands `seeForms` the forms in which a user writes texts: templates, replies to reviews and
 * reports of them, and feedback. An entry gives the way to the form, the field to fill, the button
 * that saves and the request that must go out; `complete` adds what the form needs beyond that
 * field.
 */
import { seeForms } from './support/forms';

/**
 * Shared by the two template forms, which differ in the settings item they open from.
 */
const MESSAGES = {
  path: '/go-to-path?route=conversationList',
  settings: 'button=Messages settings',
  templates: '/api/chat/user-templates',
};

seeForms({
  'a new template': {
    path: MESSAGES.path,
    way: [MESSAGES.settings, 'message-setting-template-item'],
    steps: ['add-template'],
    field: 'template-text',
    save: 'save-template',
    complete: (page) => page.getByTestId('template-title').fill('Thanks'),
    request: { method: 'POST', path: MESSAGES.templates },
  },
  "the doctor's text for a message of the platform": {
    path: MESSAGES.path,
    way: [MESSAGES.settings, 'message-setting-automatic-message-item'],
    steps: ['button=Cancelled appointment'],
    field: 'template-text',
    save: 'save-template',
    request: { method: 'PUT', path: `${MESSAGES.templates}/1103` },
  },
  'the reply to a review': {
    path: '/go-to-path?route=SCREEN_KEY_OPINIONS',
    steps: ['reply-review'],
    field: 'review-reply',
    save: 'send-button',
    request: { method: 'POST', path: '/api/v3/opinions/*' },
  },
  'the report of a review': {
    path: '/go-to-path?route=SCREEN_KEY_OPINIONS',
    steps: ['review-menu', 'button=Report opinion'],
    field: 'report-comment',
    save: 'send-button',
    // The text alone is not enough here: a reason and the checkbox belong to a report as well.
    async complete(page) {
      await page.getByText('Select a reason').click();
      await page.getByText('Other', { exact: true }).click();
      await page.getByRole('checkbox').click();
    },
    request: { method: 'POST', path: '/api/v3/opinion-abuse/*' },
  },
  'a text to customer service': {
    path: '/go-to-path?route=settingsScreen_list',
    steps: ['feedback'],
    field: 'comment-textarea',
    save: 'send-button',
    request: { method: 'POST', path: '/api/feedback' },
  },
});
