/*
 * Drives the choice of a doctor or centre in a page, against a backend whose answers the tests can
 * replace. Each test opens its own page and fills in the sign-in; what follows is judged by what
 * the page shows and, in two of the tests, by whom the last calendar request named. An answer set
 * with `answerAlways` stays in force until `answerTruly`, so a step that needs the real list comes
 * after that call.
 */
import { chooseDoctor, fillSignInPage, goTo, openApp, signIn } from './support/app';
import { backend } from './support/backend';

/** The acting doctor or centre of the last request for a calendar. */
async function actingFor() {
  // Without such a request `at(-1)` gives undefined, and the empty object then leaves all three
  // fields undefined instead of throwing.
  const { headers, body } = (await backend.sentTo('/api/slots-agenda')).at(-1) ?? {};
  return {
    doctor: headers?.kelvoradoctor,
    facility: headers?.kelvorafacility,
    doctorId: body?.doctorId,
  };
}

// `toEqual` skips keys that are undefined, so a row names just what must be sent. An extra value
// does fail: a doctor header beside `{ facility: '90201', doctorId: 103 }` would break the second
// row.
test.each([
  ['secretary@example.com', 'Dr. Jorge', { doctor: '90102', doctorId: 102 }],
  ['clinic@example.com', 'Dr. Lucía', { facility: '90201', doctorId: 103 }],
])('%s picks a doctor and sees that calendar', async (email, doctor, acting) => {
  const page = await openApp();
  await signIn(page, email, doctor);
  await page.getByTestId('agenda-appointment').first().waitFor();
  expect(await actingFor()).toEqual(acting);
});

test('a failed list of doctors can be loaded again', async () => {
  await backend.answerAlways({ path: '/api/users/hosts', status: 500, body: {} });
  const page = await openApp();
  await fillSignInPage(page, 'secretary@example.com');
  const tryAgain = page.getByText('Try again', { exact: true });
  await tryAgain.waitFor();
  // Has to come before the click, or the second attempt would meet the 500 too.
  await backend.answerTruly();
  await tryAgain.click();
  await chooseDoctor(page, 'Dr. Elena');
  await page.getByTestId('agenda-appointment').first().waitFor();
});

test('another doctor can be chosen though the account page could not learn of them', async () => {
  const page = await openApp();
  await signIn(page, 'secretary@example.com', 'Dr. Elena');
  await page.getByTestId('agenda-appointment').first().waitFor();
  // Set after the calendar is up: the first choice still needs the true list, and just the
  // settings then meet the 503.
  await backend.answerAlways({ path: '/api/users/hosts', status: 503, body: {} });
  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('change-host').click();
  const tryAgain = page.getByText('Try again', { exact: true });
  await tryAgain.waitFor();
  await backend.answerTruly();
  await tryAgain.click();
  await chooseDoctor(page, 'Dr. Jorge');
  await page.getByText('Centro Dermatológico Goya').first().waitFor();
});

test('who may act for nobody is told so at the login', async () => {
  await backend.answerAlways({ path: '/api/users/hosts', body: [] });
  const page = await openApp();
  await fillSignInPage(page);
  await page.getByText('Please contact the administrator').waitFor();
  await page.getByTestId('login-button').waitFor();
});

test('a centre among several hosts is only done with one of its doctors', async () => {
  const clinic = { id: 201, name: 'Clínica Alameda', userType: '3', kelvoraDoctorId: '90201' };
  const doctor = { id: 101, name: 'Dr. Elena', userType: 1, kelvoraDoctorId: '90101' };
  await backend.answerAlways({ path: '/api/users/hosts', body: [doctor, clinic] });
  const page = await openApp();
  await fillSignInPage(page, 'clinic@example.com');
  await chooseDoctor(page, 'Clínica');
  await page.getByText('Dr. Andrés').waitFor();
  // Going back is meant to return to the list of hosts, so the step to the centre's doctors must
  // be in the history first.
  await page.waitForFunction(() => history.state?.steps === 1);
  await page.goBack();
  await chooseDoctor(page, 'Clínica');
  await page.getByText('Dr. Andrés').waitFor();
  // A reload in the very moment in which the browser notes a step would lose it.
  await page.waitForFunction(() => history.state?.steps === 1);

  await page.reload();
  await chooseDoctor(page, 'Clínica');
  await chooseDoctor(page, 'Dr. Andrés');
  await page.getByTestId('agenda-appointment').first().waitFor();
  expect(await actingFor()).toEqual({ facility: '90201', doctorId: 104 });
});

test('a save that fails shows its form again before another doctor can be chosen', async () => {
  const page = await openApp();
  await signIn(page, 'secretary@example.com', 'Dr. Elena');
  await page.getByTestId('agenda-appointment').first().waitFor();
  await goTo(page, '/go-to-path?route=patientsScreen_detail&patientId=1002');
  await page.getByRole('tab', { name: "Patient's data" }).click();
  await page.getByTestId('edit-section-address').click();
  const field = page.getByTestId('edit-neighborhood');
  await field.fill('Typed with care');
  const fail = { path: '/api/patients/1002', method: 'PATCH', status: 500, body: {} };
  // The failing answer is held, so the user can walk back to the settings while the save is still
  // open; `answerTruly` below lets the save come to its end.
  await backend.hold(fail);
  await page.getByTestId('save-patient').click();
  // The first step back leaves the form, the second the page with its edit button. Waiting for
  // each to hide keeps the second step from overtaking the first.
  for (const left of [field, page.getByTestId('edit-section-address')]) {
    await page.goBack();
    await left.waitFor({ state: 'hidden' });
  }
  await page.getByTestId('tab-settingsScreen_list').click();
  await page.getByTestId('change-host').click();
  await page.getByTestId('change-host').waitFor({ state: 'detached' });
  await backend.answerTruly();
  await field.waitFor();
  expect(await field.inputValue()).toBe('Typed with care');
  expect(await page.getByTestId('choose-doctor').count()).toBe(0);

  await page.getByTestId('save-patient').click();
  await field.waitFor({ state: 'detached' });
  await page.getByTestId('change-host').click();
  await chooseDoctor(page, 'Dr. Jorge');
  await page.getByText('Centro Dermatológico Goya').first().waitFor();
});
