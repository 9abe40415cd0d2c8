/*
 * Declares the events of a message campaign in rough order of use: entering the flow, choosing the
 * channel, writing the content, selecting and filtering patients, and sending. The channel travels
 * as medium through these stages, and source marks campaigns made by cloning an earlier one.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * The default for the category, but not for all of it: campaign_sent has its own literal with hs
 * set to true, and the last three actions list ga alone. Changing a flag here leaves those four
 * untouched.
 */
const tools = { mp: true, ga: true, hs: false };

/**
 * link_url holds the kind of landing page, such as 'clinic profile' with a space, not an actual
 * address. In campaign_sent, medium has no list of values, while the earlier stages accept 'sms'
 * or 'email'; keep the same spelling there if stages are to be compared.
 */
export default {
  name: 'CAMPAIGNS',
  description:
    'Campaigns, the messages that a doctor sends to a chosen list of patients by e-mail or SMS.',
  actions: {
    campaignSent: {
      name: 'campaign_sent',
      properties: {
        template: { type: 'string', description: 'the name of the message template used' },
        medium: { type: 'string', description: 'the channel used, e-mail or SMS' },
        source: { type: 'string', values: ['campaign_clone'] },
        link_text: {
          type: 'string',
          values: ['booking', 'opinion'],
          description: 'the kind of link added',
        },
        link_url: {
          type: 'string',
          values: ['doctor profile', 'clinic profile'],
          description: "the link's landing page",
        },
      },
      tools: { mp: true, ga: true, hs: true },
    },
    viewMessageClicked: { name: 'view_message_clicked', tools },
    reuseMessage: { name: 'reuse_message', tools },
    enterFlow: { name: 'enter_flow', tools },
    campaignTypeSelected: {
      name: 'campaign_type_selected',
      properties: {
        medium: { type: 'string', values: ['sms', 'email'] },
      },
      tools,
    },
    contentCreated: {
      name: 'content_created',
      properties: {
        medium: { type: 'string', values: ['sms', 'email'] },
        source: { type: 'string', values: ['campaign_clone'] },
      },
      tools,
    },
    patientsSelected: {
      name: 'patients_selected',
      properties: {
        medium: { type: 'string', values: ['sms', 'email'] },
        source: { type: 'string', values: ['campaign_clone'] },
      },
      tools,
    },
    filtersUsed: {
      name: 'filters_used',
      properties: {
        filter_type: {
          type: 'string',
          values: [
            'add_recipient_filter',
            'age_filter',
            'all_recipients_filter',
            'daterange_filter',
            'doctor_filter',
            'gender_filter',
            'insurance_filter',
            'isPublic_filter',
            'patientsType_filter',
            'schedule_filter',
            'service_filter',
            'speciality_filter',
          ],
        },
      },
      tools,
    },
    showIndirectPatientsCellData: { name: 'show_indirect_patients_cell_data', tools: { ga: true } },
    suShown: { name: 'su_shown', tools: { ga: true } },
    startSelfupgrade: { name: 'start_selfupgrade', tools: { ga: true } },
  },
} satisfies TrackingCategoryDefinition;
