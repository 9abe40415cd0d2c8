/*
 * Describes tracked events from two settings areas: the invoicing form, from start to end, and
 * connected devices.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Used by the two invoicing entries only; the device entries set ga to true themselves.
 */
const tools = { mp: true, ga: false, hs: false };

/**
 * Only invoicingNewFormEnd carries the chosen values; the start event has no properties.
 */
export default {
  name: 'INFORMATION_ARCHITECTURE_SETTINGS',
  description: "Two corners of the practice-management software's settings.",
  actions: {
    invoicingNewFormEnd: {
      name: 'invoicing_new_form_end',
      properties: {
        simplified_invoices: {
          type: 'boolean',
          description: 'whether simplified invoices are allowed',
        },
        simplified_invoices_max: {
          type: 'number',
          description: 'the amount up to which an invoice may be simplified',
        },
      },
      tools,
    },
    invoicingNewFormStart: { name: 'invoicing_new_form_start', tools },
    connectedDevices: { name: 'connected_devices', tools: { mp: true, ga: true, hs: false } },
    connectNewDevice: { name: 'connect_new_device', tools: { mp: true, ga: true, hs: false } },
  },
} satisfies TrackingCategoryDefinition;
