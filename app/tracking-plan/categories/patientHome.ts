/*
 * Declares the events of a patient's home screen: banner and card clicks, favourites and bookings
 * from suggestions, an abandoned booking, health profile and medical record entries, and failed
 * patient creation. Actions come in two forms: a bare string when the event name is all there is
 * to say, and an object when it also has properties or tool flags.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * In patient_creation_error each boolean tells whether one field was filled, not what it held: a
 * form with only the name entered gives name_filled true and the other four false. It is also the
 * only action here that sets tool flags. The favourite and abandoned-cart events need entityType
 * next to entityId, as the id alone doesn't tell what kind of entity it belongs to.
 */
export default {
  name: 'PATIENT_HOME',
  actions: {
    closeSuggestedCard: 'close_suggested_card',
    clickSyncAdminBookingsBanner: 'click_sync_admin_bookings_banner',
    clickUkraineBanner: 'click_ukraine_banner',
    saveEntityAsFavoriteFromSuggested: {
      name: 'save_entity_as_favorite_from_suggested',
      properties: {
        entityType: { type: 'string' },
        entityId: { type: 'string' },
      },
    },
    clickBookDoctorFromSuggestedDoctors: 'click_book_doctor_from_suggested_doctors',
    clickBookFacilityFromSuggestedFacilities: 'click_book_facility_from_suggested_facilities',
    clickConnectWithAdminBookingsButton: 'click_connect_with_admin_bookings_button',
    accessFilesSmoketest: 'access_files_smoketest',
    clickDiagnosticsBanner: 'click_diagnostics_banner',
    clickVisit: {
      name: 'click_visit',
      properties: {
        visit_datetime: { type: 'string' },
      },
    },
    clickCovidBanner: 'click_covid_banner',
    openHealthProfile: 'open_health_profile',
    clickCompleteHealthProfile: 'click_complete_health_profile',
    clickSmokeTest: {
      name: 'click_smoketest',
      properties: {
        AB_variant: { type: 'string' },
      },
    },
    patientCreationError: {
      name: 'patient_creation_error',
      properties: {
        name_filled: { type: 'boolean' },
        surname_filled: { type: 'boolean' },
        phone_filled: { type: 'boolean' },
        email_filled: { type: 'boolean' },
        mkt_permission_filled: { type: 'boolean' },
      },
      tools: { mp: true },
    },
    clickSetReminderCTA: 'click_set_reminder_cta',
    clickWellnessGuideCta: 'click_wellness_guide_cta',
    medicalRecordAvailable: 'medical_record_available',
    clickAccessMedicalRecords: 'click_access_medical_records',
    abandonedCartBook: {
      name: 'abandoned_cart_book',
      properties: {
        entityType: { type: 'string' },
        entityId: { type: 'string' },
      },
    },
    abandonedCartClose: {
      name: 'abandoned_cart_close',
      properties: {
        entityType: { type: 'string' },
        entityId: { type: 'string' },
      },
    },
    upcomingVisits: {
      name: 'upcoming_visits',
      properties: {
        hasUpcomingVisit: { type: 'string' },
      },
    },
  },
} satisfies TrackingCategoryDefinition;
