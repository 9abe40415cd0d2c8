/*
 * Serves simple pages for the web products that the app links to. `standIn` renders a title and a
 * text, and `named` wraps such a page in a set of routes with a single GET.
 */
import { escaped, page } from '../http/reply';
import type { Routes } from '../http/router';

/** A page of the web products that the app only links to. */
export const standIn = (title: string, text: string) =>
  page(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<body style="margin:15vh auto;max-width:480px;padding:0 24px;font:16px/1.5 system-ui,sans-serif">
<h1>${escaped(title)}</h1>
<p>${escaped(text)}</p>
</body>
</html>`);

/**
 * The path becomes part of the key, so `/welcome` gives the route `GET /welcome`; without a path
 * the page answers at the root.
 */
const named = (title: string, path = '/'): Routes => ({
  [`GET ${path}`]: () =>
    standIn(title, 'The local back end has this page in place of the real one.'),
});

export const activationWizard = named('Add your address', '/welcome');
export const upgradePage = named('Plans and prices');
export const appStore = named('Practice in the app store');
export const forms: Routes = {
  'GET /sales-contact/{market}': () =>
    standIn('Get a Premium profile', 'The local back end has this page in place of the real one.'),
  'GET /{form}': () => standIn('Feedback form', 'The local back end keeps no answers.'),
};
