/*
 * Describes seven generic actions, such as navigate or select_option, whose meaning comes from
 * their properties rather than from the event name. In each, sub_action says what was done,
 * object_type says to what, and interface_section says where on the screen; entity_type and
 * entity_id say on whose behalf. The flow actions form a sequence: enter_flow opens it,
 * finish_step marks progress in online booking, and finish_flow closes it. A new interaction
 * therefore usually means a new value in one of these lists, not a new action.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by reference by all seven actions, so an edit here changes the routing flags of the whole
 * category. An action that needs different flags needs its own object. The two false flags are
 * written out, unlike in categories that list only the flag they turn on.
 */
const tools = { mp: false, ga: true, hs: false };

/**
 * Bracketed values are placeholders: '[clinic_id]' stands for a real id, and 'certificate_{year}'
 * for a name such as certificate_2020. Ids differ in type by role, entity_id being a number and
 * object_id a string. Saving a doctor's gallery for a clinic gives complete_data with object_type
 * 'doctor', object_sub_type 'gallery', object_id the doctor's id as text, entity_type 'clinic',
 * entity_id the clinic's numeric id and interface_element 'save_button'. To pair flows, match
 * sub_action: reply_flow has the same value at both ends, but open_help ends as finish_help, and
 * configure_ob and fc_upsell_flow appear only on entry.
 */
export default {
  name: 'VISIBILITY',
  description:
    'The visibility space of doctors and clinics with many of the same events as userAccount.',
  actions: {
    exploreContent: {
      name: 'explore_content',
      properties: {
        sub_action: {
          type: 'string',
          values: ['opinions_list', 'view_instructions', 'view_details'],
        },
        object_type: {
          type: 'string',
          values: ['whatsapp', 'instagram', 'facebook', 'widget', 'loyalty_badge'],
        },
        interface_section: {
          type: 'string',
          values: [
            'visibility_opinion_management',
            'visibility_online_booking',
            'visibility_loyalty_badge',
          ],
        },
        interface_element: {
          type: 'string',
          values: [
            'search_bar',
            'doctor_filter',
            'address_filter',
            'answer_status_filter',
            'how_to_get_rebookings_button',
          ],
        },
        entity_type: { type: 'string', values: ['clinic', 'doctor'] },
        entity_id: { type: 'number', values: ['[clinic_id]', '[doctor_id]'] },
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
            'popular_specs_full_report',
            'performance_comp_full_report',
            'clinic_opinions',
            'public_profile',
            'scroll_to',
            'my_website_editor',
          ],
          description: 'the screen opened',
        },
        object_type: { type: 'string', values: ['doctor', 'clinic', 'profile_editor_section'] },
        object_id: { type: 'string', values: ['[doctor_id]', '[clinic_id]'] },
        entity_type: { type: 'string', values: ['clinic', 'doctor'] },
        entity_id: { type: 'number', values: ['[clinic_id]', '[doctor_id]'] },
        interface_section: {
          type: 'string',
          values: [
            'visibility_profiles_list',
            'visibility_statistics',
            'visibility_profile_editor',
            'visibility_my_website',
            'visibility_loyalty_badge',
          ],
        },
        interface_element: {
          type: 'string',
          values: [
            'edit_button',
            'see_profile_permissions',
            'stats_total_opinions',
            'stats_unanswered_opinions',
            'view_profile_button',
            'profile_editor_guide',
            'see_badge_on_profile',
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
            'specializations',
            'diseases',
            'experience',
            'gallery',
            'expertise',
            'ssmm',
            'payments',
            'news',
            'highlights',
          ],
          description: 'the profile section edited',
        },
        object_id: { type: 'string', values: ['[doctor_id]', '[clinic_id]'] },
        entity_type: { type: 'string', values: ['clinic'] },
        entity_id: { type: 'number', values: ['[clinic_id]'] },
        interface_section: { type: 'string', values: ['visibility_profile_editor'] },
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
            'define_details',
            'download',
            'hide_help',
            'activate',
            'disable',
          ],
        },
        entity_type: { type: 'string', values: ['clinic', 'doctor'] },
        entity_id: { type: 'number', values: ['[clinic_id]', '[doctor_id]'] },
        object_type: {
          type: 'string',
          values: [
            'date_range',
            'grouping_level',
            'cumulative_on',
            'cumulative_off',
            'certificate_{year}',
            'certificate_ssmm_image',
            'materials_poster',
            'materials_ssmm',
            'materials_screensaver',
            'qna',
            'qna_location',
            'qna_type',
            'qna_subject',
          ],
          description: 'the option chosen',
        },
        object_sub_type: {
          type: 'string',
          values: [
            'all_patients',
            'nearby_patients',
            'new_questions',
            'unanswered_questions',
            'discarded_questions',
          ],
          description: 'the filter value chosen',
        },
        interface_section: {
          type: 'string',
          values: [
            'visibility_profiles_list',
            'visibility_statistics',
            'visibility_certificates',
            'visibility_promo_materials',
            'visibility_opinion_management',
            'visibility_online_booking',
            'visibility_qna',
          ],
        },
        interface_element: {
          type: 'string',
          values: [
            'change_permission_toggle',
            'stats_general_date_filter',
            'stats_bookings_date_filter',
            'stats_views_date_filter',
            'stats_opinions_date_filter',
            'stats_popular_specs_date_filter',
            'stats_performance_comp_date_filter',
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
            'opinion_reply_flow',
            'report_opinion_flow',
            'configure_ob',
            'fc_upsell_flow',
            'open_help',
            'reply_flow',
          ],
          description: 'the flow entered',
        },
        object_type: {
          type: 'string',
          values: ['whatsapp', 'instagram', 'facebook', 'widget', 'qna'],
        },
        object_sub_type: {
          type: 'string',
          values: ['qna_invite_patient'],
          description: 'the kind of modal shown',
        },
        interface_section: {
          type: 'string',
          values: [
            'visibility_opinion_management',
            'visibility_online_booking',
            'visibility_fc_upsell',
            'visibility_profiles_list',
            'visibility_statistics',
            'visibility_qna',
          ],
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
        sub_action: { type: 'string', values: ['copy_link', 'generate_widget_code'] },
        object_type: {
          type: 'string',
          values: ['whatsapp', 'share_calendar', 'instagram', 'facebook', 'widget'],
          description: 'the step finished',
        },
        interface_section: { type: 'string', values: ['visibility_online_booking'] },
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
          values: ['opinion_reply_flow', 'report_opinion_flow', 'finish_help', 'reply_flow'],
          description: 'the flow finished',
        },
        object_type: { type: 'string', values: ['qna'] },
        object_sub_type: {
          type: 'string',
          values: ['qna_invite_patient'],
          description: 'the kind of modal shown',
        },
        interface_section: {
          type: 'string',
          values: [
            'visibility_opinion_management',
            'visibility_online_booking',
            'visibility_profiles_list',
            'visibility_statistics',
            'visibility_qna',
          ],
        },
        entity_type: { type: 'string', values: ['clinic', 'doctor'] },
        entity_id: { type: 'number', values: ['[clinic_id]', '[doctor_id]'] },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
