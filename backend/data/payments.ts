/*
 * Holds the payment fields for each stage of onboarding and copies one stage onto an account.
 */
import type { Account } from './types';

const account = (accountType: string, canOnboard: boolean, flow: string[]) => ({
  accountType,
  marketplacePaymentAccountCanOnboard: canOnboard,
  marketplacePaymentAccountMobileFlow: flow,
});

/** How far a doctor has come with online payments. */
export const paymentStates = {
  none: account('none', false, []),
  notOnboarded: account('standard', true, ['account_not_onboarded']),
  pending: account('standard', false, ['account_pending']),
  onboarded: account('standard', false, ['account_onboarded']),
};

export type PaymentState = keyof typeof paymentStates;

/**
 * Other payment fields stay. The clone gives the account its own flow array; without it, changing
 * one account would change the table.
 */
export const setPaymentState = ({ payments }: Account, state: PaymentState) =>
  Object.assign(payments, structuredClone(paymentStates[state]));
