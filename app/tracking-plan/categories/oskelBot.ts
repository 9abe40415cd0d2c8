/*
 * Declares six events for moving, linking, rejecting and switching opinions. They have no
 * properties, so an event tells which operation was used but not which opinion or facility it
 * touched.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Every action below reuses this one object.
 */
const tools = { ga: true };

export default {
  name: 'OSKEL_BOT',
  description: "The use of the marketplace moderators' internal tool for opinions.",
  actions: {
    moveOpinionsFormFacilityToFacility: { name: 'move_opinions_from_facility_to_facility', tools },
    moveOpinionsFromDoctorToFacility: { name: 'move_opinions_from_doctor_to_facility', tools },
    disableEnableOpinions: { name: 'disable_enable_opinions', tools },
    rejectOpinionAbuses: { name: 'reject_opinion_abuses', tools },
    linkOpinionsToFacility: { name: 'link_opinion_to_facility', tools },
    changeOpinionAddressId: { name: 'change_opinion_address_id', tools },
  },
} satisfies TrackingCategoryDefinition;
