/*
 * Lets doctors and clinics list, answer and report the reviews of patients. Doctor routes turn the
 * marketplace id in the path into the inner doctor id, while clinic routes first compare it with
 * the signed-in account and check the permission. Both then share the same listing, answering and
 * removal, with byClinic telling whose answer it is. A review has at most one answer, and
 * canBeAnswered is switched together with it.
 */
import { nowIn } from '../data/time';
import type { Review } from '../data/types';
import type { Call } from '../http/call';
import { fields, find, paged, text } from '../http/checks';
import { badRequest, notAllowed, notFound } from '../http/refusal';
import type { Routes } from '../http/router';
import { doctorFor, newId } from '../nuvo/access';
import { isCentre, origin } from '../nuvo/profile';
import { addressId, schedulesOf } from '../nuvo/schedules';

const PERMISSION = 'opinions-management';
const reasons = ['against_guidelines', 'not_a_patient_or_fake', 'untruth_statement', 'other'];

/** Here doctors and clinics go by their marketplace ids. */
function doctorIn(call: Call): number {
  const { data, params } = call;
  // The path has a text and the data a marketplace id, so the comparison is made on texts; what
  // comes back is the inner id, which reviews refer to.
  const doctor = Object.values(data.doctors).find(
    ({ marketplaceId }) => String(marketplaceId) === params.id,
  );
  if (!doctor) throw notFound('Doctor');
  return doctorFor(call, doctor.id);
}

function checkClinic({ account, params }: Call) {
  // Another clinic's id is answered as unknown, before the permission is looked at.
  if (String(account.marketplaceId) !== params.id) throw notFound('Facility');
  if (!isCentre(account) || !account.permissions.includes(PERMISSION)) throw notAllowed();
}

/**
 * The id comes from the path by default; the clinic's removal passes its own, since its path only
 * names the answer.
 */
function reviewFor(call: Call, id: unknown = call.params.opinionId): Review {
  const review = find(call.data.reviews, id, 'Review');
  // Called just for its check of the account against the doctor; the result isn't needed.
  doctorFor(call, review.doctorId);
  return review;
}

/**
 * The answer is shaped for whoever is asking: can_be_deleted is true for a clinic on a clinic's
 * answer and for a doctor on a doctor's, which is the same rule that removeAnswer enforces.
 */
function reviewRecord(call: Call, review: Review) {
  const { data, account } = call;
  const { answer, doctorId } = review;
  const clinic = Object.values(data.accounts).find(
    (each) => isCentre(each) && each.doctorIds.includes(doctorId),
  );
  // A clinic's answer is signed with the name of the first centre account that has this doctor.
  const author = answer?.byClinic ? clinic?.name : data.doctors[doctorId]?.name;
  const hasPhoto = doctorId === 101 && !answer?.byClinic;
  return {
    id: review.id,
    comment: review.comment,
    opinion_date: review.date,
    is_reported: review.isReported,
    can_be_answered: review.canBeAnswered,
    opinion_rating: review.rating,
    signature_data: { signature: review.signature, tooltip_key: 'verified_patient' },
    opinion_answer: answer && {
      content: answer.content,
      author_user_name: author,
      author_photo_src: hasPhoto ? `${origin(call)}/files/doctor.png` : null,
      answer_date: answer.date,
      can_be_deleted: answer.byClinic === isCentre(account),
      opinion_answer_id: answer.id,
      author_name: author,
    },
  };
}

function listOf(call: Call, reviews: Review[]) {
  const { query } = call;
  const addresses = query.getAll('filters[addressIds][]');
  // Compared as text: "true" keeps answered reviews, "false" unanswered ones, and an absent or
  // empty value keeps both.
  const answered = query.get('filters[answered]');
  // Filtering makes a new array, so sorting it newest first leaves the caller's list alone.
  const found = reviews
    .filter(({ scheduleId }) => !addresses.length || addresses.includes(`${addressId(scheduleId)}`))
    .filter(({ answer }) => !answered || String(answer !== null) === answered)
    .sort((a, b) => (a.date > b.date ? -1 : 1));
  const { pageNumber, pageSize, pagesAmount, total, page } = paged(found, query, 1, {
    page: 'page',
    pageSize: 'limit',
  });
  const _items = page.map((review) => reviewRecord(call, review));
  return { page: pageNumber, limit: pageSize, pages: pagesAmount, total, _items };
}

function answerReview(call: Call, content: string, byClinic: boolean) {
  const review = reviewFor(call);
  // Both checks come before the write, so a refused answer leaves the review as it was.
  if (!review.canBeAnswered) throw badRequest('This review can’t be answered');
  if (!content.trim()) throw badRequest('The answer is empty');
  // Changes the stored record itself, so the next read already shows the answer.
  review.answer = { id: newId(call.data), content, date: nowIn(call.data), byClinic };
  review.canBeAnswered = false;
}

function removeAnswer(review: Review, byClinic: boolean) {
  if (!review.answer) throw notFound('Answer');
  // Neither side can take back the other's answer, even when it may see the review.
  if (review.answer.byClinic !== byClinic) throw notAllowed();
  review.answer = null;
  // Opens the review for a new answer; without this it would stay closed after the removal.
  review.canBeAnswered = true;
}

const ofDoctor = '/api/v3/doctor/{id}/opinions-management';
const ofClinic = '/api/v3/facilities/{id}';

export const reviewRoutes: Routes = {
  [`GET ${ofDoctor}`]: (call) => {
    const doctorId = doctorIn(call);
    const { reviews } = call.data;
    return listOf(
      call,
      Object.values(reviews).filter((review) => review.doctorId === doctorId),
    );
  },
  // The ids have the same form as those the address filter of the list compares with, so the app
  // can send them back as they are.
  [`GET ${ofDoctor}/filter-data/addresses`]: (call) => ({
    _items: schedulesOf(call.data, doctorIn(call)).map(({ id, details, isVirtual }) => ({
      id: addressId(id),
      name: details.displayName,
      street: details.address,
      city: details.cityName,
      is_online_only: isVirtual,
    })),
  }),
  [`GET ${ofDoctor}/opinion/{opinionId}`]: (call) => {
    const review = reviewFor(call);
    // An account may have access to several doctors, so the review must also belong to the one in
    // the path.
    if (review.doctorId !== doctorIn(call)) throw notFound('Review');
    return reviewRecord(call, review);
  },
  'POST /api/v3/opinions/{opinionId}/answer': (call) => {
    answerReview(call, text(fields(call.body, 'answer').answer, 'answer'), false);
  },
  'DELETE /api/v3/opinions/{opinionId}/answer': (call) => removeAnswer(reviewFor(call), false),

  [`GET ${ofClinic}/opinions-management`]: (call) => {
    checkClinic(call);
    const { data, account, query } = call;
    const marketplaceId = query.get('filters[doctorIds]');
    // Starts from the clinic's own doctors, so filtering by someone else's gives an empty list and
    // no error.
    const reviews = Object.values(data.reviews).filter(
      ({ doctorId }) =>
        account.doctorIds.includes(doctorId) &&
        (!marketplaceId || String(data.doctors[doctorId]?.marketplaceId) === marketplaceId),
    );
    const { _items, ...page } = listOf(call, reviews);
    // Clinics get the list without the star rating; the rest of each record is the same as for
    // doctors.
    return { ...page, _items: _items.map(({ opinion_rating: _, ...review }) => review) };
  },
  [`POST ${ofClinic}/opinions/{opinionId}/answer`]: (call) => {
    checkClinic(call);
    const given = fields(call.body, 'content', 'author_id', 'author_type');
    // The author in the body must repeat the clinic in the path, which checkClinic has already
    // tied to the account.
    if (String(given.author_id) !== call.params.id || given.author_type !== 'Facility') {
      throw badRequest('The author must be the clinic');
    }
    answerReview(call, text(given.content, 'content'), true);
  },
  [`DELETE ${ofClinic}/opinions-management/opinion-answers/{answerId}/delete`]: (call) => {
    checkClinic(call);
    const { data, params } = call;
    // The path holds no review id, so the review is found through its answer.
    const found = Object.values(data.reviews).find(
      ({ answer }) => answer && String(answer.id) === params.answerId,
    );
    if (!found) throw notFound('Answer');
    // Going through reviewFor adds the check on the doctor, as the search above covers the reviews
    // of all doctors.
    removeAnswer(reviewFor(call, found.id), true);
  },

  'POST /api/v3/opinion-abuse/opinions-management/{opinionId}/add': (call) => {
    const review = reviewFor(call);
    const { reason } = fields(call.body, 'reason', 'comment');
    if (!reasons.includes(String(reason))) throw badRequest('Unknown reason');
    // A report is accepted once, and no route here withdraws it.
    if (review.isReported) throw badRequest('This review has already been reported');
    review.isReported = true;
    return { message: 'Thank you. Our team will check this review.' };
  },
  [`GET ${ofClinic}/workers/permissions/me`]: ({ account }) => ({
    assigned_permissions: account.permissions,
  }),
};
