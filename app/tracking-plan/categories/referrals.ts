import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true };

export default {
  name: 'Indicate_specialist_modal',
  description:
    'The referral dialog of the practice-management web application in which a doctor recommends a specialist to a patient.',
  actions: {
    modalOpened: {
      name: 'modal_opened',
      properties: {
        origin: { type: 'string', values: ['EHR_side_bar', 'visit_modal'] },
      },
      tools,
    },
    specialistSelected: { name: 'specialist_selected', tools },
    redirectToQVSelected: { name: 'redirect_to_QV_selected', tools },
    redirectManuallySelected: { name: 'redirect_Manually_selected', tools },
    referralSent: {
      name: 'referral_sent',
      properties: {
        type_referral: { type: 'string', values: ['manual', 'doctor', 'QV_link'] },
        message_changed: {
          type: 'boolean',
          description: 'whether the text sent to the patient was edited',
        },
        referred_doc_spec: { type: 'string', description: "the recommended doctor's speciality" },
      },
      tools,
    },
    howItWorksSelected: { name: 'how_it_works_selected', tools },
  },
} satisfies TrackingCategoryDefinition;
