/*
 * Describes the events of the secretary's daily visit list: filtering, editing a visit in the
 * table, arranging columns, messaging patients and cancelling in bulk. Actions come in two forms,
 * a bare event name or an object that adds properties and tools. Where an action concerns one
 * visit and has properties, booking_id links the event to that visit. Event names such as
 * apply_filter and change_price also occur in the SERVICES category, so an event is identified by
 * category and action together.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by most object-form actions below; openPhone and confirmAttendance carry their own flags
 * and don't follow a change made here. The bare-string actions, such as hideColumn and timeSpent,
 * name no tools at all, so this constant doesn't reach them either.
 */
const tools = { mp: true };

/**
 * The 40-character limits on comment_text and search_keyword are stated, not applied, here: the
 * code that fires the event has to do the cutting, so a 55-character keyword must already be down
 * to 40 when passed in. changePaymentMethod splits its value in two, the numeric id in
 * payment_method and the readable name in payment_method_text. applyFilter lists five filter
 * types, while openFilter uses the same property without a list. deleteFilter reports its scope,
 * individual or all, under a different property, and the two checkbox actions use the same pair of
 * values in checkbox_type.
 */
export default {
  name: 'SECRETARY_VIEW',
  description:
    "The secretary's daily list of a clinic's visits in the practice-management application.",
  actions: {
    applyFilter: {
      name: 'apply_filter',
      properties: {
        secretary_view_management_filter_type: {
          type: 'string',
          values: ['doctors', 'booking_status', 'checkin_status', 'payment_status', 'patient_data'],
        },
      },
      tools,
    },
    changeViewDailyList: { name: 'change_view_daily_list', tools },
    changeVisitAttendance: {
      name: 'change_visit_attendance',
      properties: {
        old_attendance: { type: 'string' },
        new_attendance: { type: 'string' },
        booking_id: { type: 'number' },
      },
      tools,
    },
    changeVisitStatus: 'change_visit_status',
    changePaymentStatus: {
      name: 'change_payment_status',
      properties: {
        new_payment_status: { type: 'string' },
        booking_id: { type: 'number' },
      },
      tools,
    },
    changePrice: {
      name: 'change_price',
      properties: {
        new_price: { type: 'number' },
        booking_id: { type: 'number' },
      },
      tools,
    },
    changePaymentMethod: {
      name: 'change_payment_method',
      properties: {
        payment_method: { type: 'number', description: "the payment method's id" },
        payment_method_text: { type: 'string', description: 'its name' },
        booking_id: { type: 'number' },
      },
      tools,
    },
    changeComment: {
      name: 'change_comment',
      properties: {
        comment_text: { type: 'string', description: "the comment's text, cut to 40 characters" },
        comment_origin: { type: 'string', values: ['table', 'sidebar'] },
        booking_id: { type: 'number' },
      },
      tools,
    },
    changeService: {
      name: 'change_service',
      properties: {
        number_of_services: {
          type: 'number',
          description: 'how many services the appointment has',
        },
        booking_id: { type: 'number' },
      },
      tools,
    },
    deletePaymentMethod: {
      name: 'delete_payment_method',
      properties: {
        booking_id: { type: 'number' },
      },
      tools,
    },
    deleteAllFilters: 'delete_all_filters',
    deleteFilter: {
      name: 'delete_filter',
      properties: {
        secretary_view_management_filter_delete_type: {
          type: 'string',
          values: ['individual', 'all'],
        },
      },
      tools,
    },
    filterPatientSearch: {
      name: 'filter_patient_search',
      properties: {
        search_keyword: { type: 'string', description: 'the typed keyword, cut to 40 characters' },
      },
      tools,
    },
    hideColumn: 'hide_column',
    moveColumnRight: 'move_column_right',
    moveColumnLeft: 'move_column_left',
    openChat: { name: 'open_chat', tools },
    openPhone: {
      name: 'open_phone',
      properties: {
        booking_id: { type: 'number' },
      },
      tools: { mp: true, hs: true },
    },
    organizeColumnsOpen: { name: 'organize_columns_open', tools },
    organizeColumnsApply: { name: 'organize_columns_apply', tools },
    organizeColumnsDelete: { name: 'organize_columns_delete', tools },
    openFilter: {
      name: 'open_filter',
      properties: {
        secretary_view_management_filter_type: { type: 'string' },
      },
      tools,
    },
    openPatientSidebar: {
      name: 'open_patient_sidebar',
      properties: {
        booking_id: { type: 'number' },
      },
      tools,
    },
    openPriceField: {
      name: 'open_price_field',
      properties: {
        modifiable: {
          type: 'boolean',
          description: 'true when the table lets the price be edited in place',
        },
        booking_id: { type: 'number' },
      },
      tools,
    },
    openServiceList: {
      name: 'open_service_list',
      properties: {
        booking_id: { type: 'number' },
      },
      tools,
    },
    setPhone: {
      name: 'set_phone',
      properties: {
        booking_id: { type: 'number' },
      },
      tools,
    },
    suggestColumn: { name: 'suggest_column', tools },
    sendMessage: {
      name: 'send_message',
      properties: {
        message_type: { type: 'string', values: ['manual', 'template', 'widget'] },
        number_of_patients: { type: 'number', description: 'how many patients get the message' },
      },
      tools,
    },
    secretaryCheckboxCheck: {
      name: 'secretary_checkbox_check',
      properties: {
        checkbox_type: { type: 'string', values: ['individual', 'all'] },
      },
      tools,
    },
    secretaryCheckboxUncheck: {
      name: 'secretary_checkbox_uncheck',
      properties: {
        checkbox_type: { type: 'string', values: ['individual', 'all'] },
      },
      tools,
    },
    timeSpent: 'time_spent',
    updatePartialPayment: 'update_partial_payment',
    bannerGuidelines: { name: 'banner_guidelines', tools },
    bannerHelpcenter: { name: 'banner_helpcenter', tools },
    bulkCancelationStart: { name: 'bulk_cancelation_start', tools },
    bulkCancelationConfirm: { name: 'bulk_cancelation_confirm', tools },
    confirmAttendance: { name: 'confirm_attendance', tools: { mp: true, ga: false, hs: false } },
  },
} satisfies TrackingCategoryDefinition;
