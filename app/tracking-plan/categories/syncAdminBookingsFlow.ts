/*
 * Declares the steps of the sync flow as bare names, with success and failure as two actions
 * rather than one action with a result property.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Reported names cannot be derived from the keys: syncSucceeded is reported as 'sync_succeed', so
 * look the string up here.
 */
export default {
  name: 'SYNC_ADMIN_BOOKINGS_FLOW',
  description: "The patient's flow that verifies the phone number and syncs admin bookings.",
  actions: {
    clickVerifyPhoneNumberAndSyncAdminBookings: 'click_verify_phone_number_and_sync_admin_bookings',
    syncAdminBookings: 'sync_admin_bookings',
    syncSucceeded: 'sync_succeed',
    syncFailed: 'sync_failed',
  },
} satisfies TrackingCategoryDefinition;
