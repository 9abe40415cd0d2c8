/*
 * Answers the GraphQL operations of the referral programme from the shared referral data. The app
 * learns its customer id, asks for a link to be created, and then reads the customer again until
 * the link is there. Creation only starts a countdown, and it is the reads that run it down, so
 * reading changes state here.
 */
import type { Call } from '../http/call';
import { type Fields, fields } from '../http/checks';
import { notAllowed } from '../http/refusal';

/** A customer of the marketplace is an account under its marketplace id. */
const customerIdOf = ({ account }: Call) => String(account.marketplaceId);

/**
 * Both sides are compared as texts, so an id sent as a number also matches. The refusal comes
 * before any link is read or made.
 */
function ownCustomer(call: Call, id: unknown): string {
  if (String(id) !== customerIdOf(call)) throw notAllowed('Access denied');
  return String(id);
}

/** Links are made in the background: whoever asks too soon finds none. */
function readLink({ data, headers, market }: Call, customerId: string) {
  const link = data.referral.links[customerId];
  if (!link) return null;
  // Starting from 2, the first read leaves 1 and gives null, the second leaves 0 and gives the
  // link. At 0 the count stays there, and each later read gives the link at once.
  if (link.readsLeft > 0) link.readsLeft -= 1;
  if (link.readsLeft > 0) return null;
  const url = `http://${headers.host}/marketplace/${market}/join?invitation=${customerId}`;
  return { __typename: 'ReferralUrl', id: customerId, url };
}

export const referralOperations: Record<string, (variables: Fields, call: Call) => Fields> = {
  CanSendReferralURLQuery: (_, { data }) => ({
    __typename: 'Query',
    isGranted: data.referral.isGranted,
  }),
  DoctorReferralCrmConfigurationQuery: (_, { data, headers, market }) => {
    // The benefit may be null, and then it is passed on as null without a type name.
    const { discountPrice, currency, benefit } = data.referral;
    return {
      crmConfiguration: {
        __typename: 'CrmConfiguration',
        referralProgramTermsUrl: `//${headers.host}/marketplace/${market}/referral-terms`,
        referralDiscountPrice: discountPrice,
      },
      referralConfiguration: {
        __typename: 'ReferralConfiguration',
        defaultCurrency: currency,
        benefit: benefit && { __typename: 'ReferralBenefit', ...benefit },
      },
    };
  },
  GetCustomerInfo: (_, call) => ({
    me: { __typename: 'Me', customer: { __typename: 'Customer', id: customerIdOf(call) } },
  }),
  CustomerWithReferralUrlQuery: ({ id }, call) => {
    const customerId = ownCustomer(call, id);
    const referralUrl = readLink(call, customerId);
    return { customer: { __typename: 'Customer', id: customerId, referralUrl } };
  },
  CreateReferralUrlMutation: ({ input }, call) => {
    const customerId = ownCustomer(call, fields(input, 'customerId').customerId);
    const { links, readsUntilLink } = call.data.referral;
    // Asking again keeps the existing entry, so a running countdown isn't restarted and a finished
    // link stays available.
    links[customerId] ??= { readsLeft: readsUntilLink };
    return {
      CreateReferralUrl: { __typename: 'CreateReferralUrlPayload', uuid: `local-${customerId}` },
    };
  },
};
