import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'REGISTRATION',
  description:
    "The creation of an account on the marketplace and the first set-up of a doctor's profile.",
  actions: {
    address: { name: 'address', tools },
    services: { name: 'services', tools },
    prices: { name: 'prices', tools },
    payments: { name: 'payments', tools },
    certificate: { name: 'certificate', tools },
    calendar: { name: 'calendar', tools },
    skipCalendar: { name: 'skip_calendar', tools },
    goToCalendar: { name: 'go_to_calendar', tools },
    diseases: { name: 'diseases', tools },
    profilePicture: { name: 'profile_picture', tools },
    skipPicture: { name: 'skip_picture', tools },
    pictureAdded: { name: 'picture_added', tools },
    aboutMe: { name: 'about_me', tools },
    skipAboutMe: { name: 'skip_about_me', tools },
    aboutMeAdded: { name: 'about_me_added', tools },
    askExpert: { name: 'ask_expert', tools },
    askExpertOn: { name: 'ask_expert_on', tools },
    profileUpsell: { name: 'profile_upsell', tools },
    upsellSkip: { name: 'upsell_skip', tools },
    goToEcommerce: { name: 'go_to_ecommerce', tools },
    preSelect: { name: 'pre_select', tools },
    selectDoctor: { name: 'select_doctor', tools },
    selectPatient: { name: 'select_patient', tools },
    selectClinic: { name: 'select_clinic', tools },
    dropdownDoctor: { name: 'dropdown_doctor', tools },
    dropdownClinic: { name: 'dropdown_clinic', tools },
    dropdownPatient: { name: 'dropdown_patient', tools },
    doctorReturn: { name: 'doctor_return', tools },
    clinicReturn: { name: 'clinic_return', tools },
    calendarNoSkipButton: {
      name: 'calendar_no_skip_button',
      tools: { mp: false, ga: true, hs: false, vwo: true },
    },
    calendarWithSkipButton: {
      name: 'calendar_with_skip_button',
      tools: { mp: false, ga: true, hs: false, vwo: true },
    },
    createAccount: { name: 'create_account', tools: { mp: false, ga: true, hs: false, vwo: true } },
    skipAddress: { name: 'skip_address', tools: { mp: true, ga: true, hs: true } },
    saveAddress: { name: 'save_address', tools: { mp: true, ga: true, hs: true } },
    postRegistrationModal: { name: 'post_registration_modal', tools },
    modalGoToPlans: { name: 'modal_go_to_plans', tools },
    modalGoToProfile: { name: 'modal_go_to_profile', tools },
  },
} satisfies TrackingCategoryDefinition;
