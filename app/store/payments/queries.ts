/*
 * Queries for the practice's payment profile, its schedules, and whether one schedule can take
 * payments. All three are about "payments schedules", the subject that the activating and
 * deactivating mutations name as changed. The type patchers complete two of the answers, the
 * profile and the availability, before their readers rely on them.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type { PaymentsProfile, PaymentsSchedule } from './types';

/**
 * The type patcher gives an answer without an id the id 1, whichever schedule was asked about.
 * That id therefore can't tell two schedules' answers apart.
 */
export const PAYMENT_AVAILABLE = gql`
  query getPaymentAvailable($scheduleId: Int!) {
    getPaymentAvailable(scheduleId: $scheduleId)
      @rest(
        type: "PaymentAvailable"
        path: "/api/payments/{args.scheduleId}/is-available-for-payment"
        kind: "uncached"
        about: "payments schedules"
      ) {
      canBeUsed
    }
  }
` as TypedDocumentNode<
  { getPaymentAvailable: { canBeUsed: boolean | null } | null },
  { scheduleId: number }
>;

/**
 * A left-out `accountType` becomes "none" and a left-out `marketplacePaymentAccountCanOnboard`
 * becomes false, but a null that was sent stays null. `usePaymentsAccess` depends on this, as it
 * compares with exactly true or false.
 */
export const PAYMENTS_PROFILE = gql`
  query getPaymentsProfile {
    PaymentsProfile
      @rest(
        type: "PaymentsProfile"
        path: "/api/payments/profile?invalidateCache=true"
        kind: "reference"
        about: "payments schedules"
      ) {
      accountType
      marketplacePaymentAccountCanOnboard
      crmCustomerHasUnpaidInvoices
      marketplacePaymentAccountActionRequired
      marketplacePaymentAccountMobileFlow
      lastActivationDate
    }
  }
` as TypedDocumentNode<{ PaymentsProfile: PaymentsProfile | null }>;

/**
 * The alias gives each schedule an `id` equal to its `scheduleId`, as `PaymentsSchedule` declares
 * both. A schedule with `scheduleId` 7 is read with `id` 7 too.
 */
export const GET_PAYMENTS_SCHEDULES = gql`
  query getOnlinePaymentsSchedules {
    OnlinePaymentsSchedules
      @rest(
        type: "[PaymentsSchedules]"
        path: "/api/payments/schedules"
        about: "payments schedules"
      ) {
      id: scheduleId
      scheduleId
      address
      displayName
      isBundled
      isAvailableOnline
      isOnlinePaymentEnabled
      isPaymentAvailable
      canActivatePayments
      colorSchemaId
    }
  }
` as TypedDocumentNode<{ OnlinePaymentsSchedules: PaymentsSchedule[] | null }>;
