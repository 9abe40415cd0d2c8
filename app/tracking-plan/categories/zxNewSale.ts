/*
 * Defines four `ga` actions around a sale. Values are documented for `new_sale` alone: two counts,
 * in `object_value` and `object_sub_type`, and the invoice type.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by the four actions, so editing it changes them together.
 */
const tools = { ga: true };

export default {
  name: 'ZX_NEW_SALE',
  description: 'The new-sale section of Pallinor.',
  actions: {
    addService: { name: 'add_service', tools },
    addProduct: { name: 'add_product', tools },
    newSale: {
      name: 'new_sale',
      properties: {
        object_value: { type: 'number', description: 'the number of products' },
        object_type: { type: 'string', description: 'the invoice type' },
        object_sub_type: { type: 'number', description: 'the number of services' },
      },
      tools,
    },
    modifyPrice: { name: 'modify_price', tools },
  },
} satisfies TrackingCategoryDefinition;
