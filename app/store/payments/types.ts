import type { Nullable } from '../nullable';

export type PaymentsProfile = Nullable<{
  /** "none" without a payment account. */
  accountType: string;
  marketplacePaymentAccountCanOnboard: boolean;
  crmCustomerHasUnpaidInvoices: boolean;
  marketplacePaymentAccountActionRequired: boolean;
  marketplacePaymentAccountMobileFlow: string[];
  lastActivationDate: string;
}>;

export interface PaymentsSchedule
  extends Nullable<{
    address: string;
    displayName: string;
    /** Online payment is part of the contract and can't be switched here. */
    isBundled: boolean;
    isAvailableOnline: boolean;
    isOnlinePaymentEnabled: boolean;
    isPaymentAvailable: boolean;
    canActivatePayments: boolean;
    colorSchemaId: number;
  }> {
  id: number;
  scheduleId: number;
}
