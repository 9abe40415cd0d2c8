/*
 * Compares the whole message, so the order of the lines and their labels are checked along with
 * the escaping.
 */
import { getFeedbackMessage } from './feedbackMessage';

test('what the user types stays a text among the lines', () => {
  const profile = { id: 7, loginUsername: 'a@b.es', culture: 'es-ES' };
  // Holds all four signs that are escaped, and a line break that must stay as it is.
  const comment = '<img src=x> & "more"\nbelow';
  expect(getFeedbackMessage({ profile, appVersion: '1.0', system: 'ios', comment })).toBe(
    '<b>User Id:</b> 7<br /><b>Email:</b> a@b.es<br /><b>Culture Id:</b> es-ES<br />' +
      '<b>Version App:</b> 1.0<br /><b>Operating System:</b> ios<br /><b>Reason:</b> Issue Found<br />' +
      '<b>Comment:</b> &lt;img src=x&gt; &amp; &quot;more&quot;\nbelow',
  );
});
