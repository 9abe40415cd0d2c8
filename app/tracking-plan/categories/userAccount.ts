/*
 * Declares the events of the user-account pages: browsing and banners, forms, moving to another
 * screen, editing a profile, setting options, guided flows, page views and payment. Actions are
 * kept general, and sub_action, object_type and interface_element narrow them down. A guided flow
 * is followed through three actions, enter_flow, finish_step and finish_flow, which are linked by
 * using the same sub_action value. The doctor or clinic concerned is given as a pair, entity_type
 * with entity_id, since the id alone does not say which of the two it belongs to.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by reference among all the actions, from exploring content to paying, so a flag flipped
 * here affects the whole category. To send only one action elsewhere, give that action its own
 * object instead of editing this one.
 */
const tools = { mp: false, ga: true, hs: false };

/**
 * Property lists hold per action, not per category: user_type is 'patient' for a payment but a
 * doctor, facility or commercial kind elsewhere, and object_id is a string in navigate and
 * complete_data but a number for a payment. A consent switched off fits explore_content with
 * object_sub_type 'CONSENT_AGREEMENT' and object_value 'false', which is text, not a boolean.
 * Completion can be measured only for flows listed on both sides: 'stats_help_flow' is in
 * enter_flow and finish_flow, while 'configure_ob' and 'fc_upsell_flow' are only in enter_flow.
 * Renaming a flow means changing it in each list that holds it.
 */
export default {
  name: 'USER_ACCOUNT',
  description: 'The user-account pages of the marketplace.',
  actions: {
    exploreContent: {
      name: 'explore_content',
      properties: {
        sub_action: { type: 'string', values: ['opinions_list', 'view_instructions'] },
        object_type: {
          type: 'string',
          values: [
            'button',
            'banner',
            'popup',
            'link',
            'whatsapp',
            'instagram',
            'facebook',
            'widget',
            'phone',
            'email',
            'request_email_verification',
          ],
          description: 'the element clicked',
        },
        object_sub_type: {
          type: 'string',
          values: ['click text', 'title attribute', 'CONSENT_AGREEMENT', 'OBJECTABLE_AGREEMENT'],
          description: "the element's text, or the agreement kind on the consents panel",
        },
        object_value: {
          type: 'string',
          values: ['click url', 'true', 'false'],
          description: "the element's link target, or the consent state on that panel",
        },
        interface_section: {
          type: 'string',
          values: ['top', 'bottom', 'left', 'right', 'communication_agreements_settings'],
          description: 'where the element stands',
        },
        interface_element: {
          type: 'string',
          values: ['search_bar', 'doctor_filter', 'address_filter', 'answer_status_filter'],
        },
        user_type: {
          type: 'string',
          values: ['Doctor', 'Facility', 'Commercial', 'Non-Commercial...'],
        },
        entity_type: { type: 'string', values: ['clinic', 'doctor'] },
        entity_id: { type: 'number', values: ['[clinic_id]', '[doctor_id]'] },
      },
      tools,
    },
    viewForm: {
      name: 'view_form',
      properties: {
        user_type: {
          type: 'string',
          values: ['Doctor', 'Facility', 'Commercial', 'Non-Commercial...'],
        },
      },
      tools,
    },
    submitForm: {
      name: 'submit_form',
      properties: {
        select_option: {
          type: 'string',
          values: ['option selected'],
          description: "the answer picked in the form's drop-down list",
        },
        user_type: {
          type: 'string',
          values: ['Doctor', 'Facility', 'Commercial', 'Non-Commercial...'],
        },
      },
      tools,
    },
    viewBanner: {
      name: 'view_banner',
      properties: {
        object_type: { type: 'string', values: ['banner', 'popup'] },
        object_sub_type: { type: 'string', values: ['title attribute'] },
        object_value: { type: 'string', values: ['click url'] },
        interface_section: { type: 'string', values: ['top', 'bottom', 'left', 'right'] },
        user_type: {
          type: 'string',
          values: ['Doctor', 'Facility', 'Commercial', 'Non-Commercial...'],
        },
      },
      tools,
    },
    navigate: {
      name: 'navigate',
      properties: {
        sub_action: {
          type: 'string',
          values: [
            'profile_editor',
            'permissions_list',
            'bookings_full_report',
            'views_full_report',
            'opinions_full_report',
            'clinic_opinions',
            'public_profile',
          ],
          description: 'the screen opened',
        },
        object_type: { type: 'string', values: ['doctor', 'clinic'] },
        object_id: { type: 'string', values: ['[doctor_id]', '[clinic_id]'] },
        entity_type: { type: 'string', values: ['clinic'] },
        entity_id: { type: 'number', values: ['[clinic_id]'] },
        interface_element: {
          type: 'string',
          values: [
            'edit_button',
            'see_profile_permissions',
            'stats_total_opinions',
            'stats_unanswered_opinions',
            'view_profile_button',
          ],
        },
      },
      tools,
    },
    completeData: {
      name: 'complete_data',
      properties: {
        sub_action: { type: 'string', values: ['profile_editor'] },
        object_type: { type: 'string', values: ['doctor', 'clinic'] },
        object_sub_type: {
          type: 'string',
          values: [
            'main_info',
            'legal_data',
            'description',
            'gallery',
            'expertise',
            'ssmm',
            'payments',
            'news',
          ],
          description: 'the profile section edited',
        },
        object_id: { type: 'string', values: ['[doctor_id]', '[clinic_id]'] },
        entity_type: { type: 'string', values: ['clinic'] },
        entity_id: { type: 'number', values: ['[clinic_id]'] },
        interface_element: { type: 'string', values: ['edit_button', 'save_button'] },
      },
      tools,
    },
    selectOption: {
      name: 'select_option',
      properties: {
        sub_action: {
          type: 'string',
          values: [
            'switch_permission',
            'vmt_help_flow',
            'stats_help_flow',
            'om_help_flow',
            'ob_help_flow',
            'define_details',
            'download',
          ],
        },
        entity_type: { type: 'string', values: ['clinic', 'doctor'] },
        entity_id: { type: 'number', values: ['[clinic_id]', '[doctor_id]'] },
        object_type: {
          type: 'string',
          values: [
            'hide_help',
            'date_range',
            'grouping_level',
            'cumulative_on',
            'cumulative_off',
            'certificate_{year}',
            'certificate_ssmm_image',
            'materials_poster',
            'materials_ssmm',
            'materials_screensaver',
          ],
          description: 'the option chosen',
        },
        interface_element: {
          type: 'string',
          values: [
            'change_permission_toggle',
            'stats_general_date_filter',
            'stats_bookings_date_filter',
            'stats_views_date_filter',
            'stats_opinions_date_filter',
            'stats_general_grouping_selector',
            'stats_bookings_grouping_selector',
            'stats_views_grouping_selector',
            'stats_opinions_grouping_selector',
            'stats_general_cumulative_toggle',
            'stats_bookings_cumulative_toggle',
            'stats_views_cumulative_toggle',
            'stats_opinions_cumulative_toggle',
          ],
        },
      },
      tools,
    },
    enterFlow: {
      name: 'enter_flow',
      properties: {
        sub_action: {
          type: 'string',
          values: [
            'vmt_help_flow',
            'stats_help_flow',
            'om_help_flow',
            'ob_help_flow',
            'opinion_reply_flow',
            'report_opinion_flow',
            'configure_ob',
            'fc_upsell_flow',
          ],
          description: 'the flow entered',
        },
        object_type: {
          type: 'string',
          values: ['open_help', 'whatsapp', 'instagram', 'facebook', 'widget'],
        },
        interface_element: {
          type: 'string',
          values: ['fc_upsell_header', 'fc_upsell_stories', 'fc_upsell_spots', 'fc_upsell_footer'],
          description: 'the element that started the flow',
        },
        entity_type: { type: 'string', values: ['clinic', 'doctor'] },
        entity_id: { type: 'number', values: ['[clinic_id]', '[doctor_id]'] },
      },
      tools,
    },
    finishStep: {
      name: 'finish_step',
      properties: {
        sub_action: {
          type: 'string',
          values: ['vmt_help_flow', 'copy_link', 'generate_widget_code'],
        },
        object_type: {
          type: 'string',
          values: [
            'profiles_help',
            'addresses_help',
            'whatsapp',
            'share_calendar',
            'instagram',
            'facebook',
            'widget',
          ],
          description: 'the step finished',
        },
        entity_type: { type: 'string', values: ['clinic', 'doctor'] },
        entity_id: { type: 'number', values: ['[clinic_id]', '[doctor_id]'] },
      },
      tools,
    },
    finishFlow: {
      name: 'finish_flow',
      properties: {
        sub_action: {
          type: 'string',
          values: [
            'vmt_help_flow',
            'stats_help_flow',
            'om_help_flow',
            'ob_help_flow',
            'opinion_reply_flow',
            'report_opinion_flow',
          ],
          description: 'the flow finished',
        },
        object_type: { type: 'string', values: ['permissions_help', 'finish_help'] },
        entity_type: { type: 'string', values: ['clinic', 'doctor'] },
        entity_id: { type: 'number', values: ['[clinic_id]', '[doctor_id]'] },
      },
      tools,
    },
    virtualPageview: {
      name: 'virtual_pageview',
      properties: {
        content_group: {
          type: 'string',
          values: ['user_account_permissions_list', 'user_account_profiles_list'],
          description: 'the page group that the view reports',
        },
      },
      tools,
    },
    proceedWithPayment: {
      name: 'proceed_with_payment',
      properties: {
        sub_action: { type: 'string', values: ['click_pay_button'] },
        user_type: { type: 'string', values: ['patient'] },
        user_id: { type: 'string', values: ['[user_id]'] },
        interface_element: { type: 'string', values: ['pay_now_button'] },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number', values: ['[doctor_id]', '[clinic_id]'] },
        object_id: { type: 'number', description: 'the booking that awaits payment' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
