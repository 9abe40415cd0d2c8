/*
 * Builds the two HTML pages of the sign-in as strings: the login form, and the page that hands the
 * result to the window that opened it. Both put their content into one shared frame. The second
 * page posts the app's address to its opener with a target origin, so the browser delivers the
 * message only while the opener still shows a page of that origin, and then closes itself.
 */
import { escaped } from '../http/reply';

/** JSON inside a script must not be able to end it. */
const inScript = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

/**
 * Title and content go in as they are, so callers must escape whatever comes from a request or
 * from the data.
 */
const layout = (title: string, content: string) => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  * { box-sizing: border-box }
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: #eef3f9;
    color: #1f2933; font: 16px/1.5 system-ui, sans-serif }
  main { width: min(100% - 32px, 380px); margin: 24px 0; padding: 32px; background: #fff;
    border-radius: 16px; box-shadow: 0 8px 32px #1c4a8722 }
  h1 { margin: 0 0 24px; font-size: 24px; line-height: 1.25 }
  label { display: block; margin: 16px 0 4px; font-weight: 600; font-size: 14px }
  input { width: 100%; padding: 12px; font: inherit; border: 1px solid #9aa5b1; border-radius: 8px }
  button { width: 100%; margin-top: 24px; padding: 12px; font: inherit; font-weight: 600;
    color: #fff; background: #2a6cc2; border: 0; border-radius: 8px; cursor: pointer }
  :focus-visible { outline: 3px solid #3d83df88; outline-offset: 1px }
  .error { margin: 0; padding: 12px; color: #7f2422; background: #fcf0f0; border-radius: 8px }
  .hint { margin: 24px 0 0; color: #52606d; font-size: 14px }
</style>
</head>
<body><main>${content}</main></body>
</html>`;

interface LoginForm {
  /**
   * Goes back with the form's post; without these fields the login route would refuse it.
   */
  hidden: Record<string, string>;
  email?: string;
  error?: string;
  samples: string[];
}

/**
 * The form's relative action resolves against the page's own address: from /sso/es/oauth/v2/auth
 * it leads to /sso/es/oauth/v2/login. After a wrong password the page already stands at that
 * address, and the action still leads there.
 */
export function loginPage({ hidden, email = '', error, samples }: LoginForm): string {
  const inputs = Object.entries(hidden).map(
    ([name, value]) => `<input type="hidden" name="${escaped(name)}" value="${escaped(value)}">`,
  );
  return layout(
    'Sign in',
    `<h1>Sign in to your practice</h1>
${error ? `<p class="error" role="alert">${escaped(error)}</p>` : ''}
<form method="post" action="login">
${inputs.join('\n')}
<label for="email">Email</label>
<input id="email" name="email" type="email" autocomplete="username" required autofocus value="${escaped(email)}">
<label for="password">Password</label>
<input id="password" name="password" type="password" autocomplete="current-password" required>
<button type="submit">Sign in</button>
</form>
<p class="hint">Sample sign-ins: ${samples.map(escaped).join(', ')}.<br>The password is <b>demo</b>.</p>`,
  );
}

/** A browser can't follow the app's own address scheme: the window that opened this one gets it. */
export const handBackPage = (url: string, origin: string) =>
  layout(
    'Signed in',
    `<h1>You are signed in</h1>
<p>You can close this window and return to the app.</p>
<script>
  if (window.opener) {
    window.opener.postMessage(${inScript({ type: 'sso-redirect', url })}, ${inScript(origin)});
    window.close();
  }
</script>`,
  );
