/*
 * Runs the marketplace routes end to end against one started back end: reviews, the invitation
 * link and the payments onboarding. Requests go through signed-in clients, while the _control
 * addresses change or read the state directly, to set up cases that the API itself can't bring
 * about quickly.
 */
import { startBackend } from '../testing';

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
});
// The back end is shared by the tests, so without the reset an answer or link made in one would
// show in the next.
beforeEach(() => backend.send('/_control/reset', { method: 'POST' }));
afterAll(() => backend.stop());

/** The practice API's sign-in also opens the marketplace. */
async function signIn(email: string) {
  const api = await backend.signIn(email);
  // The two ".." segments climb out of the base of the practice API, so that the request lands
  // under /marketplace/es.
  return (path: string, sent = {}) => api(`/../../marketplace/es${path}`, sent);
}

test('a clinic with the permission answers a review and takes it back', async () => {
  const clinic = await signIn('clinic@example.com');
  const list = '/api/v3/facilities/90201/opinions-management?page=1&limit=8';
  // The encoded brackets spell filters[doctorIds] and filters[answered]; the doctor goes by the
  // marketplace id here.
  const query = `${list}&filters%5BdoctorIds%5D=90103&filters%5Banswered%5D=false`;
  const [review] = (await clinic(query)).answer._items;
  const card = async () =>
    (await clinic(`/api/v3/doctor/90103/opinions-management/opinion/${review.id}`)).answer;

  const body = { content: 'Thank you', author_id: 90201, author_type: 'Facility' };
  const reply = `/api/v3/facilities/90201/opinions/${review.id}/answer`;
  await clinic(reply, { body });
  const { opinion_answer, can_be_answered } = await card();
  expect([opinion_answer.content, can_be_answered]).toEqual(['Thank you', false]);
  // The first answer has cleared canBeAnswered, so the same request is now refused.
  expect((await clinic(reply, { body })).status).toBe(400);

  // The deletion names the answer's own id, not that of the review.
  const answer = `opinion-answers/${opinion_answer.opinion_answer_id}/delete`;
  await clinic(`/api/v3/facilities/90201/opinions-management/${answer}`, { method: 'DELETE' });
  expect(await card()).toMatchObject({ opinion_answer: null, can_be_answered: true });

  // With its permissions emptied, the clinic still matches the id in the path and so gets 403
  // instead of 404.
  const patch = { accounts: { 'clinic@example.com': { permissions: [] } } };
  await backend.send('/_control/state', { method: 'PATCH', body: patch });
  expect((await clinic(list)).status).toBe(403);
});

test('an invitation link appears a while after its creation, for its own customer', async () => {
  const doctor = await signIn('doctor@example.com');
  const run = async (operationName: string, variables = {}) =>
    (await doctor('/api/graphql', { body: { operationName, variables, query: 'query' } })).answer;
  const { id } = (await run('GetCustomerInfo')).data.me.customer;
  const link = async () =>
    (await run('CustomerWithReferralUrlQuery', { id })).data.customer.referralUrl;
  expect(await link()).toBeNull();
  await run('CreateReferralUrlMutation', { input: { customerId: id } });
  // The two reads run in order, and each one counts: with 2 reads to go, the first leaves 1 and
  // gives null, the second leaves 0 and gives the link.
  expect([await link(), (await link())?.url]).toEqual([null, expect.stringContaining(id)]);
  const ofAnother = await run('CustomerWithReferralUrlQuery', { id: '1' });
  expect(ofAnother).toMatchObject({ data: null, errors: [{ message: 'Access denied' }] });
});

test('who has finished the onboarding waits for the account, then has it', async () => {
  await backend.send('/_control/payments', { body: { state: 'notOnboarded' } });
  const api = await backend.signIn();
  // The page takes the access token in its address, so the test picks one from the state as the
  // app would hand it over.
  const { accessTokens } = (await backend.send('/_control/state')).answer.sso;
  const page = '/marketplace/es/payments/onboarding';
  expect((await backend.send(page)).status).toBe(401);
  const query = `?qv-revenue-token=${Object.keys(accessTokens)[0]}`;
  await backend.send(`${page}/finished${query}`, { method: 'POST' });
  const flow = async () =>
    (await api('/api/payments/profile?invalidateCache=true')).answer
      .marketplacePaymentAccountMobileFlow;
  expect(await flow()).toEqual(['account_pending']);
  // A submission time far in the past ends the wait without the test having to wait.
  const payments = { submittedAt: '2020-01-01T00:00:00' };
  const body = { accounts: { 'doctor@example.com': { payments } } };
  await backend.send('/_control/state', { method: 'PATCH', body });
  expect(await flow()).toEqual(['account_onboarded']);
});
