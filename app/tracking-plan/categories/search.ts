import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'SEARCH',
  description: "The patient's way through a marketplace search.",
  actions: {
    selectSpecializationFromSuggestion: 'select_specialization_from_suggestion',
    selectLocationFromSuggestion: 'select_location_from_suggestion',
    selectSpecializationFromRecentSearch: 'select_specialization_from_recent_search',
    selectLocationFromRecentSearch: 'select_location_from_recent_search',
    clearSpecializationRecentSearch: 'clear_specialization_recent_search',
    clearLocationRecentSearch: 'clear_location_recent_search',
    selectSpecializationFromIcons: 'select_specialization_from_icons',
    listing_view: {
      name: 'listing_view',
      properties: {
        listing_type: { type: 'string' },
        bookable_doctors: { type: 'any' },
      },
    },
    search: {
      name: 'search',
      properties: {
        specialization: { type: 'string' },
        location: { type: 'string' },
      },
    },
    button_click: {
      name: 'button_click',
      properties: {
        button_name: { type: 'string' },
      },
      tools,
    },
    navigate: {
      name: 'navigate',
      properties: {
        sub_action: { type: 'string', values: ['go_to'] },
        object_type: {
          type: 'string',
          values: ['specialization', 'service', 'city', 'radius_extension', 'entity_profile'],
        },
        object_sub_type: { type: 'string', values: ['doctor', 'clinic'] },
        object_id: {
          type: 'number',
          values: ['specialization_id', 'service_id', 'city_id', 'doctor_id', 'clinic_id'],
          description: 'the values name the kind of id sent',
        },
        interface_section: { type: 'string', values: ['suggestion_box', 'map'] },
      },
      tools,
    },
    selectOption: {
      name: 'select_option',
      properties: {
        sub_action: { type: 'string', values: ['close', 'pick'] },
        object_type: {
          type: 'string',
          values: ['specialization', 'service', 'city', 'radius_extension', 'insurance'],
        },
        object_id: {
          type: 'number',
          values: ['specialization_id', 'service_id', 'city_id', 'insurance_id'],
          description: 'the values name the kind of id sent',
        },
        interface_section: { type: 'string', values: ['suggestion_box'] },
      },
      tools,
    },
    viewItemList: {
      name: 'view_item_list',
      properties: {
        content_group: {
          type: 'string',
          values: ['clinic_profile_with_calendars', 'visit_booking_3'],
          description: 'the kind of page',
        },
        search_total_results: { type: 'number' },
        search_available_calendars: {
          type: 'number',
          description: 'how many calendars the current page offers',
        },
        search_id: {
          type: 'string',
          description: 'search id: a millisecond time stamp, a point and four digits',
        },
        search_disease_id: { type: 'string', description: 'ids, comma-separated without blanks' },
        search_qv_only: {
          type: 'boolean',
          values: [true, false],
          description: 'whether the search was limited to visits bookable on the platform',
        },
        search_entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        search_insurances: { type: 'string', description: 'ids, comma-separated without blanks' },
        search_language: {
          type: 'string',
          description: 'lists of language codes, comma-separated without blanks',
        },
        search_location_city: { type: 'string' },
        search_location_district: { type: 'string' },
        search_location_region: { type: 'string' },
        search_sorting: { type: 'string', values: ['relevance', 'patient feedback'] },
        search_specialization_id: {
          type: 'string',
          description: 'ids, comma-separated without blanks',
        },
        search_venue_type: { type: 'string', values: ['online only', 'online + city'] },
        search_available_dates: {
          type: 'string',
          description: "a number of days chosen in the search's availability filter",
        },
        search_kids_friendly: {
          type: 'boolean',
          values: [true, false],
          description: 'whether the search asked for kids-friendly places',
        },
        search_service_name: {
          type: 'string',
          description: 'service names, comma-separated without blanks',
        },
        search_service_id: { type: 'string', description: 'ids, comma-separated without blanks' },
        search_payment_method_id: { type: 'string' },
        is_landing_page: {
          type: 'boolean',
          values: [true, false],
          description: "whether this was the first page of the user's visit",
        },
        items: {
          type: 'object',
          properties: {
            entity_profile_photo: {
              type: 'boolean',
              description: 'whether the profile has a photo',
            },
            entity_opinions_and_rating: {
              type: 'string',
              description:
                "the profile's number of opinions and its average rating, joined by two colons without blanks",
            },
            item_list_name: {
              type: 'string',
              values: ['FC Calendar specialization + location'],
              description: 'the kind of search',
            },
            item_list_id: {
              type: 'string',
              description:
                'the chosen search options and filters, as pairs of option id and value joined by plus signs, its first 100 characters',
            },
            item_list_id2: { type: 'string', description: 'characters 101 to 200 of it' },
            item_list_id3: { type: 'string', description: 'characters 201 to 300 of it' },
            item_name: { type: 'string', values: ['doctor', 'clinic'] },
            item_id: { type: 'string', description: "the entity's marketplace id" },
            item_variant: {
              type: 'string',
              description: "free slots in the next 21 days, over all the entity's calendars",
            },
            index: {
              type: 'number',
              description:
                'position within its `item_list_name`, numbered from 1 down the list and continued on later pages',
            },
            index_global: {
              type: 'number',
              description: 'position over the whole listing, numbered the same way',
            },
            price: { type: 'number', description: 'the consultation price shown on the listing' },
            item_brand: {
              type: 'string',
              description: 'comma-separated badges and attributes of the entity',
            },
            item_category: { type: 'string', description: "the first specialisation's name" },
            item_category2: {
              type: 'string',
              description: 'the specialisation ids, comma-separated',
            },
            item_category3: { type: 'string', description: 'the closest free date' },
            item_category4: { type: 'string', description: "whether the entity's calendar is on" },
            quantity: { type: 'number', description: 'always 1' },
            booking_type: { type: 'string', values: ['booking', 'request'] },
          },
        },
      },
      tools,
    },
    selectItem: {
      name: 'select_item',
      properties: {
        content_group: {
          type: 'string',
          values: ['clinic_profile_with_calendars', 'visit_booking_3'],
        },
        search_total_results: { type: 'number' },
        search_available_calendars: { type: 'number' },
        search_id: { type: 'string' },
        items: {
          type: 'object',
          properties: {
            entity_profile_photo: {
              type: 'boolean',
              description: 'whether the profile has a photo',
            },
            entity_opinions_and_rating: {
              type: 'string',
              description:
                "the profile's number of opinions and its average rating, joined by two colons without blanks",
            },
            item_list_name: {
              type: 'string',
              values: ['FC Calendar specialization + location'],
              description: 'the kind of search',
            },
            item_list_id: {
              type: 'string',
              description:
                'the chosen search options and filters, as pairs of option id and value joined by plus signs, its first 100 characters',
            },
            item_list_id2: { type: 'string', description: 'characters 101 to 200 of it' },
            item_list_id3: { type: 'string', description: 'characters 201 to 300 of it' },
            item_name: { type: 'string', values: ['doctor', 'clinic'] },
            item_id: { type: 'string', description: "the entity's marketplace id" },
            item_variant: {
              type: 'string',
              description: "free slots in the next 21 days, over all the entity's calendars",
            },
            index: {
              type: 'number',
              description:
                'position within its `item_list_name`, numbered from 1 down the list and continued on later pages',
            },
            index_global: {
              type: 'number',
              description: 'position over the whole listing, numbered the same way',
            },
            price: { type: 'number', description: 'the consultation price shown on the listing' },
            item_brand: {
              type: 'string',
              description: 'comma-separated badges and attributes of the entity',
            },
            item_category: { type: 'string', description: "the first specialisation's name" },
            item_category2: {
              type: 'string',
              description: 'the specialisation ids, comma-separated',
            },
            item_category3: { type: 'string', description: 'the closest free date' },
            item_category4: { type: 'string', description: "whether the entity's calendar is on" },
            quantity: { type: 'number', description: 'always 1' },
            booking_type: { type: 'string', values: ['booking', 'request'] },
          },
        },
      },
      tools,
    },
    exploreContent: {
      name: 'explore_content',
      properties: {
        sub_action: { type: 'string', values: ['switch', 'view', 'view_all', 'expand', 'click'] },
        object_type: {
          type: 'string',
          values: ['address', 'map', 'specializations', 'map_pin', 'insurance'],
        },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number', values: ['[picked address id]'] },
        interface_section: {
          type: 'string',
          values: ['addresses_list', 'address', 'header', 'map', 'suggestion_box'],
        },
        interface_element: {
          type: 'string',
          values: ['address_name', 'map_button', 'view_all_button'],
        },
        search_item_type: {
          type: 'string',
          values: ['[organic/first class/fixed placement/new doctor]'],
          description: 'one placeholder value that lists the kinds of result',
        },
      },
      tools,
    },
    openProfile: {
      name: 'open_profile',
      properties: {
        object_type: { type: 'string', values: ['name', 'photo', 'reviews', 'doctor'] },
        object_sub_type: { type: 'string', values: ['any_doctor', 'specific_doctor'] },
        object_id: { type: 'number', values: ['[doctor_id]'] },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number', values: ['[picked address id]'] },
        interface_section: { type: 'string', values: ['header', 'doctors'] },
        interface_element: {
          type: 'string',
          values: ['name', 'profile_photo', 'reviews_counter', 'show_all_button', 'doctor_tile'],
        },
        search_item_type: {
          type: 'string',
          values: ['[organic/first class/fixed placement/new doctor]'],
        },
      },
      tools,
    },
    setupBooking: {
      name: 'setup_booking',
      properties: {
        sub_action: {
          type: 'string',
          values: ['navigate_automatically', 'navigate_backward', 'navigate_forward', 'show_more'],
        },
        object_type: { type: 'string', values: ['slots'] },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        address_id: { type: 'number', values: ['[picked address id]'] },
        interface_section: { type: 'string', values: ['calendar_component'] },
        interface_element: {
          type: 'string',
          values: [
            'jump_to_slots_button',
            'show_prev_button',
            'show_next_button',
            'show_more_button',
          ],
        },
        search_item_type: {
          type: 'string',
          values: ['[organic/first class/fixed placement/new doctor]'],
        },
      },
      tools,
    },
    startBooking: {
      name: 'start_booking',
      properties: {
        sub_action: { type: 'string', values: ['pick_slot'] },
        object_type: { type: 'string', values: ['slots'] },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number', values: ['[doctor_id]', '[clinic_id]'] },
        address_id: { type: 'number', values: ['[picked address id]'] },
        interface_section: { type: 'string', values: ['calendar_component', 'map'] },
        interface_element: { type: 'string', values: ['slot'] },
        search_item_type: {
          type: 'string',
          values: ['[organic/first class/fixed placement/new doctor]'],
        },
      },
      tools,
    },
    viewBanner: {
      name: 'view_banner',
      properties: {
        object_type: { type: 'string', values: ['radius_extension', 'insurance'] },
        interface_section: { type: 'string', values: ['suggestion_box'] },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
