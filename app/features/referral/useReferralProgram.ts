/*
 * Loads the referral link, the address of the terms and the benefit as one promise, and hands them
 * to the screen together with loading, failure and retry. The customer's ID comes first, because
 * the link is asked for by it. A failure is logged and told in a toast, which goes away as soon as
 * the error changes or the screen unmounts.
 */
import { useEffect, useEffectEvent } from 'react';

import { usePromise } from '@/components/fetched/usePromise';
import { loc } from '@/core/localisation';
import { logErrorFromException } from '@/core/logger';
import { showToast } from '@/core/logger/toasts';
import { hideToast } from '@/core/toastChannel';
import { getStoreClient } from '@/store';
import {
  DOCTOR_REFERRAL_CRM_CONFIGURATION_QUERY,
  GET_CUSTOMER_INFO,
} from '@/store/referral/queries';

import type { Benefit } from './benefits';
import { getReferralLink, ReferralUrlCreationError } from './referralLink';

interface ReferralProgram {
  link?: string;
  termsUrl?: string;
  benefit?: Benefit;
}

/** Empty for a doctor whom the marketplace doesn't know as a customer. */
async function fetchReferralProgram(): Promise<ReferralProgram> {
  const client = await getStoreClient();
  const { data } = await client.query({ query: DOCTOR_REFERRAL_CRM_CONFIGURATION_QUERY });
  const customer = await client.query({ query: GET_CUSTOMER_INFO });
  const customerId = customer.data?.me?.customer?.id;
  // This counts as a success without a link, so no error is logged and no toast appears.
  if (!customerId) return {};

  const terms = data?.crmConfiguration?.referralProgramTermsUrl;
  // The currency arrives beside the benefit and not in it. It is joined here, because amounts of
  // money are formatted from a single object. Without a benefit only the currency remains, which
  // is written as no benefit.
  const { benefit, defaultCurrency } = data?.referralConfiguration ?? {};
  // The terms' address gets nothing but `https:` in front, so it has to come with its two slashes.
  return {
    link: await getReferralLink(client, customerId),
    termsUrl: terms ? `https:${terms}` : undefined,
    benefit: { ...benefit, currency: defaultCurrency },
  };
}

/**
 * Both kinds of failure share this ID, so one call hides whichever is shown.
 */
const FAILURE_TOAST = 'referral program';

/**
 * Only a link that didn't come in time offers another try in the toast; other failures get the
 * general message.
 */
function tellFailure(failure: unknown, retry: () => void) {
  if (failure instanceof ReferralUrlCreationError) {
    showToast({
      id: FAILURE_TOAST,
      message: failure.message,
      type: 'danger',
      emphasis: 'low',
      actionText: loc.t('referral_program_invitation_error_message_toast_cta'),
      onAction: retry,
    });
  } else {
    const message = loc.t('mobile_app_doctors_general_error_message');
    showToast({ id: FAILURE_TOAST, message, type: 'danger' });
  }
}

export function useReferralProgram() {
  const { data, loading, error, refetch } = usePromise(fetchReferralProgram);

  // Kept out of the effect's dependencies, so that a new `refetch` function doesn't log and show
  // the same error again.
  const tell = useEffectEvent((failure: unknown) => {
    logErrorFromException({
      errorFromExceptionValue: failure,
      errorMessageOrigin: 'FETCH_OR_CREATE_REFERRAL_URL_ERROR',
    });
    tellFailure(failure, refetch);
  });
  useEffect(() => {
    if (!error) return;
    tell(error);
    // With the next try, or once the link has come by itself, it is no news any more.
    return () => void hideToast(FAILURE_TOAST);
  }, [error]);

  return { ...data, isLoading: loading, hasError: Boolean(error), retry: refetch };
}
