import type { Page } from 'playwright-core';

import { goTo, openAgenda } from './app';
import { backend } from './backend';
import { seeAtRest } from './rest';

export interface FormCase {
  /** Where the app opens. */
  path: string;
  /** What leads from there to the page with the form's link. */
  way?: string[];
  /** What opens the form each time: a test id, or a role and a name. */
  steps: string[];
  /** Whoever closes a sheet finds what they typed when they open it again. */
  isSheet?: boolean;
  /** The test ids of a text and of the link that saves it; a form without one is named itself. */
  field: string;
  save: string;
  /** What is changed in a form without a text. */
  change?: (page: Page) => Promise<void>;
  /** What has to be filled in besides. */
  complete?: (page: Page) => Promise<void>;
  /** What brings it to the server; the end of the path may be any. */
  request: { method: string; path: string };
}

async function press(page: Page, steps: string[]) {
  for (const step of steps) {
    const [role, name] = step.split('=');
    // A menu's entry lies over what is named alike; of a list the last row may not be drawn yet.
    const target = name
      ? page
          .getByRole(role as 'tab', { name })
          .locator('visible=true')
          .last()
      : page.getByTestId(step).locator('visible=true').first();
    await target.click();
  }
}

export async function openForm(page: Page, { steps, field }: FormCase) {
  await press(page, steps);
  await page.getByTestId(field).waitFor();
}

/** What a way out, a late answer and a second press do to each form. */
export const seeForms = (forms: Record<string, FormCase>) =>
  test.each(Object.entries(forms))(
    '%s asks before a text is lost, and shows a save under way instead of sending it twice',
    async (_, form) => {
      const page = await openAgenda();
      await goTo(page, form.path);
      const field = page.getByTestId(form.field);
      const save = page.getByTestId(form.save);

      const read = () => (form.change ? field.innerText() : field.inputValue());
      const change = () => (form.change ? form.change(page) : field.fill('Typed with care'));

      await press(page, form.way ?? []);
      await openForm(page, form);
      const before = await read();
      await change();
      const typed = await read();
      expect(typed).not.toBe(before);
      // The browser's history follows a moment later: no user goes back sooner, but a test would.
      const countSteps = () => page.evaluate(() => Number(history.state?.steps ?? 0));
      const steps = await seeAtRest(page, countSteps);
      if (!form.isSheet) {
        const question = page.waitForEvent('dialog');
        await page.goBack();
        await (await question).dismiss();
        expect(await read()).toBe(typed);
        await page.waitForFunction((before) => history.state?.steps === before, steps);
        page.once('dialog', (dialog) => dialog.accept());
      }
      await page.goBack();
      await field.waitFor({ state: 'detached' });
      await page.waitForFunction((last) => (history.state?.steps ?? 0) < last, steps);

      await openForm(page, form);
      expect(await read()).toBe(form.isSheet ? typed : before);
      await form.complete?.(page);
      await change();
      await backend.hold(form.request);
      await save.dblclick();
      await save.waitFor({ state: 'detached' });
      await page.goBack();
      await field.waitFor({ state: 'detached' });
      await openForm(page, form);
      expect(await read()).toBe(typed);
      expect(await save.count()).toBe(0);
      const canBeTyped = () => field.evaluate((element) => element === document.activeElement);
      await field.focus();
      if (!form.change) expect(await canBeTyped()).toBe(false);
      await backend.answerTruly();
      await field.waitFor({ state: 'detached' });
      const { method, path } = form.request;
      const isIt = (other: string) =>
        path.endsWith('*') ? other.startsWith(path.slice(0, -1)) : other === path;
      const sent = (await backend.requests()).filter(
        (request) => request.method === method && isIt(request.path),
      );
      expect(sent).toHaveLength(1);
    },
  );
