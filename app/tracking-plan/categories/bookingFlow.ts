import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'BOOKING_FLOW',
  description: "The patient marketplace's booking flow.",
  actions: {
    visitBooked: 'visit_booked',
    reasonShown: {
      name: 'reason_Shown',
      properties: {
        visitReason: { type: 'string', description: 'the visit reason shown on the first step' },
      },
      tools,
    },
    priceShown: {
      name: 'price_Shown',
      properties: {
        priceType: { type: 'string', description: 'the price as shown on the first step, if any' },
      },
      tools,
    },
    changeClicked: { name: 'change_Clicked', tools },
    selectionConfirmedPrice: {
      name: 'confirmed_Price',
      properties: {
        priceType: {
          type: 'string',
          description: 'the price as shown when the first step is confirmed',
        },
      },
      tools,
    },
    reasonPriceChanged: { name: 'reason_price_Changed', tools },
    createPassword: { name: 'create_password_shown', tools },
    createPasswordClicked: { name: 'create_password_clicked', tools },
    createPasswordSuccess: { name: 'create_password_success', tools },
    payButtonClicked: { name: 'pay_button_clicked', tools },
    startSessionShown: { name: 'start_session_shown', tools },
    startSessionClicked: { name: 'start_session_clicked', tools },
    startSessionClosed: { name: 'start_session_closed', tools },
    startSessionLoginSuccess: { name: 'start_session_login_success', tools },
    enterStep: {
      name: 'enter_step',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'booking_config_step',
            'personal_data_step',
            'user_verification_step',
            'booking_confirmation_step',
            'payment_step',
          ],
          description: 'the step entered',
        },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        origin: {
          type: 'string',
          values: [
            'listings',
            'doctor_profile',
            'clinic_profile',
            'abandonment_widget',
            'email',
            'booking_config_step',
            'personal_data_step',
            'user_verification_step',
            'payment_step',
          ],
          description: 'the page or step before',
        },
        address_id: { type: 'number' },
      },
      tools,
    },
    completeStep: {
      name: 'complete_step',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'booking_config_step',
            'personal_data_step',
            'user_verification_step',
            'booking_confirmation_step',
            'payment_step',
          ],
          description: 'the step completed',
        },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number' },
      },
      tools,
    },
    navigate: {
      name: 'navigate',
      properties: {
        sub_action: { type: 'string', values: ['click', 'swipe'] },
        object_type: {
          type: 'string',
          values: [
            'booking_config_step',
            'personal_data_step',
            'user_verification_step',
            'booking_confirmation_step',
            'payment_step',
          ],
        },
        object_sub_type: {
          type: 'string',
          values: ['kelvora_logo', 'back_arrow', 'back_swipe'],
          description: 'the element used',
        },
        interface_section: { type: 'string', values: ['header'] },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number' },
      },
      tools,
    },
    setupBooking: {
      name: 'setup_booking',
      properties: {
        sub_action: {
          type: 'string',
          values: ['navigate_automatically', 'forward', 'backward', 'define_details', 'pick_slot'],
        },
        object_type: { type: 'string', values: ['booking_config_step'] },
        object_sub_type: {
          type: 'string',
          values: [
            'calendar_component',
            'slots_component',
            'price_service_detailed',
            'insurance',
            'yes_to_first_visit',
          ],
          description: 'what the user worked with',
        },
        interface_section: {
          type: 'string',
          values: ['calendar_component', 'booking_details_section'],
        },
        interface_element: {
          type: 'string',
          values: [
            'jump_to_slots_button',
            'show_prev_button',
            'show_next_button',
            'drop_down',
            'input_field',
            'tick_box',
            'button',
            'selector',
          ],
        },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number' },
        origin: {
          type: 'string',
          values: [
            'from_service_change',
            'insurance_change',
            'returning_patient_change',
            'date_change',
          ],
          description: 'what brought up the calendar',
        },
      },
      tools,
    },
    exploreContent: {
      name: 'explore_content',
      properties: {
        sub_action: { type: 'string', values: ['show_more', 'view_details'] },
        object_type: { type: 'string', values: ['booking_config_step', 'personal_data_step'] },
        object_sub_type: { type: 'string', values: ['slots_component', 'notes [1] of [3]'] },
        interface_section: { type: 'string', values: ['calendar_component', 'notes_popup'] },
        interface_element: { type: 'string', values: ['show_more_button'] },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number' },
      },
      tools,
    },
    completeData: {
      name: 'complete_data',
      properties: {
        sub_action: { type: 'string', values: ['define_details'] },
        object_type: { type: 'string', values: ['personal_data_step'] },
        object_sub_type: {
          type: 'string',
          values: [
            'name',
            'lastname',
            'phone',
            'extra_info',
            'individual number',
            'symptoms',
            'covid_check',
            'booking_for_someone_else',
          ],
          description: 'the field filled in',
        },
        interface_section: { type: 'string', values: ['patient_details_section'] },
        interface_element: {
          type: 'string',
          values: ['data_entry_filed', 'check_box', 'selector', 'free_text_filed'],
        },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number' },
      },
      tools,
    },
    userVerification: {
      name: 'user_verification',
      properties: {
        sub_action: { type: 'string', values: ['define_details', 'click'] },
        object_type: { type: 'string', values: ['user_verification_step'] },
        object_sub_type: {
          type: 'string',
          values: ['change_number', 'code', 'resent_message', 'confirm_button'],
        },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number' },
      },
      tools,
    },
    finishFlow: {
      name: 'finish_flow',
      properties: {
        sub_action: { type: 'string', values: ['open_external_resource', 'click'] },
        object_type: { type: 'string', values: ['booking_confirmation_step'] },
        object_sub_type: {
          type: 'string',
          values: ['add_to_calendar', 'go_to_my_visits', 'fill_precheckin'],
        },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number' },
      },
      tools,
    },
    beginCheckout: {
      name: 'begin_checkout',
      properties: {
        origin: {
          type: 'string',
          values: [
            'listings',
            'doctor_profile',
            'clinic_profile',
            'abandonment_widget',
            'email',
            'booking_config_step',
            'personal_data_step',
            'user_verification_step',
            'payment_step',
          ],
          description: 'the page or step before',
        },
        address_id: { type: 'number' },
        content_group: {
          type: 'string',
          values: ['clinic_profile_with_calendars', 'visit_booking_3'],
          description: 'the kind of page',
        },
        booking_appointment_date: { type: 'string', description: "the visit's date" },
        booking_address_owner_type: {
          type: 'string',
          values: ['doctor', 'clinic'],
          description: 'whose address it is',
        },
        clinics_related_doctor_id: {
          type: 'string',
          description: "the doctor picked on a clinic's profile before the flow",
        },
        search_id: { type: 'string', description: 'the marketplace search that led here' },
        items: {
          type: 'object',
          properties: {
            entity_service: {
              type: 'string',
              description:
                "the ids of the services on the entity's profile, joined by commas without blanks",
            },
            entity_profile_photo: {
              type: 'boolean',
              description: 'whether the profile has a photo',
            },
            entity_opinions_and_rating: {
              type: 'string',
              description:
                'the number of opinions and the average rating, joined by two colons without blanks',
            },
            entity_kids_friendly: {
              type: 'boolean',
              description: 'whether the entity offers services for children',
            },
            item_name: { type: 'string', values: ['doctor', 'clinic'] },
            item_id: { type: 'string', description: "the entity's marketplace id" },
            item_variant: {
              type: 'string',
              description: "the free slots in the next 21 days over all the entity's calendars",
            },
            price: { type: 'number', description: 'the consultation price shown on the listing' },
            item_brand: {
              type: 'string',
              description: "the entity's badges and attributes joined by commas",
            },
            item_category: { type: 'string', description: "the first specialisation's name" },
            item_category2: {
              type: 'string',
              description: 'the specialisation ids joined by commas',
            },
            item_category3: { type: 'string', description: 'the closest free date' },
            item_category4: { type: 'string', description: "whether the entity's calendar is on" },
            quantity: { type: 'number', description: 'always 1' },
            booking_type: {
              type: 'string',
              values: ['booking', 'request'],
              description: 'whether the entity takes regular bookings or requests only',
            },
          },
        },
      },
      tools,
    },
    purchase: {
      name: 'purchase',
      properties: {
        address_id: { type: 'number' },
        booking_with_insurance: { type: 'boolean' },
        content_group: {
          type: 'string',
          values: ['clinic_profile_with_calendars', 'visit_booking_3'],
        },
        booking_window: { type: 'string', description: 'the days between booking and visit' },
        booking_end_user: {
          type: 'string',
          values: ['1st person', '3rd person'],
          description: 'whether the patient books for themselves or for someone else',
        },
        booking_appointment_date: { type: 'string', description: 'dates, written year-month-day' },
        booking_new_vs_returning: {
          type: 'string',
          values: ['first ever booking', 'first doctor booking', 'first clinic booking'],
        },
        booking_address_owner_type: { type: 'string', values: ['doctor', 'clinic'] },
        booking_flow_variant: {
          type: 'string',
          values: ['with login', 'with payment', 'with extra questions'],
        },
        payment_type: {
          type: 'string',
          values: ['qv pay', 'other'],
          description: 'whether the visit was prepaid through the platform',
        },
        clinics_related_doctor_id: {
          type: 'string',
          description: 'ids, one id or several joined by commas',
        },
        currency: { type: 'string', description: 'currency codes, three letters of ISO 4217' },
        coupon: { type: 'string' },
        value: { type: 'number', description: "the sum of the items' prices" },
        transaction_id: { type: 'string', description: 'the marketplace booking id' },
        search_id: { type: 'string' },
        items: {
          type: 'object',
          properties: {
            entity_service: {
              type: 'string',
              description:
                "the ids of the services on the entity's profile, joined by commas without blanks",
            },
            entity_profile_photo: {
              type: 'boolean',
              description: 'whether the profile has a photo',
            },
            entity_opinions_and_rating: {
              type: 'string',
              description:
                'the number of opinions and the average rating, joined by two colons without blanks',
            },
            entity_kids_friendly: {
              type: 'boolean',
              description: 'whether the entity offers services for children',
            },
            item_name: { type: 'string', values: ['doctor', 'clinic'] },
            item_id: { type: 'string', description: "the entity's marketplace id" },
            item_variant: {
              type: 'string',
              description: "the free slots in the next 21 days over all the entity's calendars",
            },
            price: { type: 'number', description: 'the consultation price shown on the listing' },
            item_brand: {
              type: 'string',
              description: "the entity's badges and attributes joined by commas",
            },
            item_category: { type: 'string', description: "the first specialisation's name" },
            item_category2: {
              type: 'string',
              description: 'the specialisation ids joined by commas',
            },
            item_category3: { type: 'string', description: 'the closest free date' },
            item_category4: { type: 'string', description: "whether the entity's calendar is on" },
            quantity: { type: 'number', description: 'always 1' },
            booking_type: {
              type: 'string',
              values: ['booking', 'request'],
              description: 'whether the entity takes regular bookings or requests only',
            },
          },
        },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
