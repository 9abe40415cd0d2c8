import { chooseDoctor, fillSignInPage, openApp, signIn } from './support/app';
import { backend } from './support/backend';

/** The acting doctor or centre of the last request for a calendar. */
async function actingFor() {
  const { headers, body } = (await backend.sentTo('/api/slots-agenda')).at(-1) ?? {};
  return {
    doctor: headers?.kelvoradoctor,
    facility: headers?.kelvorafacility,
    doctorId: body?.doctorId,
  };
}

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
  await backend.answerTruly();
  await tryAgain.click();
  await chooseDoctor(page, 'Dr. Elena');
  await page.getByTestId('agenda-appointment').first().waitFor();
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
  await page.waitForFunction(() => history.state?.steps === 1);
  await page.goBack();
  await chooseDoctor(page, 'Clínica');
  await page.getByText('Dr. Andrés').waitFor();

  await page.reload();
  await chooseDoctor(page, 'Clínica');
  await chooseDoctor(page, 'Dr. Andrés');
  await page.getByTestId('agenda-appointment').first().waitFor();
  expect(await actingFor()).toEqual({ facility: '90201', doctorId: 104 });
});
