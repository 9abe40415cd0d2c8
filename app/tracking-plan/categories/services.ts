/*
 * Describes the events of configuring services: creating, editing and deleting a service, setting
 * its fields, attaching agendas, handling variants and filtering the list. Every action carries
 * origin and object_sub_type as free strings, so any event can be broken down by those two. Longer
 * flows are split into separate events, for example create_service_start, then create_service or
 * create_service_cancel; comparing their counts shows how many flows were finished. Nothing here
 * enforces that order, so it depends on the calling code.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * The default routing for this category, shared by reference. setType, writeName, applyFilter,
 * cleanFilter and searchName spell out their own flags, so a change here must be repeated there if
 * it is meant for the whole category. Because the constant is declared apart from the checked
 * literal, TypeScript doesn't report an extra key beside the known ones as an excess property.
 */
const tools = { mp: false, ga: true, hs: false };

/**
 * Three properties go beyond the common pair: sub_action on createService, and object_type on
 * setType, applyFilter and cleanFilter. None of the properties has a value list, so this
 * definition doesn't say which strings are expected. setType is the one action that turns on mp.
 * Several names lie close together but are separate events: set_name and write_name, change_price
 * and update_price. Merging or swapping them would mix two series in the reports. Ticking and
 * unticking are also two events, as in check_price and uncheck_price, so the direction is read
 * from the event name and needs no property.
 */
export default {
  name: 'SERVICES',
  description: 'The configuration of services in the practice-management application.',
  actions: {
    createService: {
      name: 'create_service',
      properties: {
        sub_action: { type: 'string' },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    createServiceStart: {
      name: 'create_service_start',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    setType: {
      name: 'set_type',
      properties: {
        object_type: { type: 'string' },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: true, ga: true },
    },
    setName: {
      name: 'set_name',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    changeColor: {
      name: 'change_color',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    changeDuration: {
      name: 'change_duration',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    checkPrice: {
      name: 'check_price',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    uncheckPrice: {
      name: 'uncheck_price',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    changePrice: {
      name: 'change_price',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    attachAgendaStart: {
      name: 'attach_agenda_start',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    checkAgenda: {
      name: 'check_agenda',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    uncheckAgenda: {
      name: 'uncheck_agenda',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    attachAgenda: {
      name: 'attach_agenda',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    checkVisible: {
      name: 'check_visible',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    uncheckVisible: {
      name: 'uncheck_visible',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    writeDescription: {
      name: 'write_description',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    addVariant: {
      name: 'add_variant',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    deleteVariant: {
      name: 'delete_variant',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    createServiceCancel: {
      name: 'create_service_cancel',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    editServiceStart: {
      name: 'edit_service_start',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    editService: {
      name: 'edit_service',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    deleteService: {
      name: 'delete_service',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    editPricesByInsurance: {
      name: 'edit_prices_by_insurance',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    applyPricesToAllSchedules: {
      name: 'apply_prices_to_all_schedules',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    updatePrice: {
      name: 'update_price',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools,
    },
    writeName: {
      name: 'write_name',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: false, ga: true },
    },
    applyFilter: {
      name: 'apply_filter',
      properties: {
        object_type: { type: 'string' },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: false, ga: true },
    },
    cleanFilter: {
      name: 'clean_filter',
      properties: {
        object_type: { type: 'string' },
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: false, ga: true },
    },
    searchName: {
      name: 'search_name',
      properties: {
        origin: { type: 'string' },
        object_sub_type: { type: 'string' },
      },
      tools: { mp: false, ga: true },
    },
  },
} satisfies TrackingCategoryDefinition;
