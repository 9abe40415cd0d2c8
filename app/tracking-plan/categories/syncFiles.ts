/*
 * Declares a single event for the file-sync choice and leaves the detail to five properties: what
 * the file is, where the choice was offered, which control was used and what was done.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Saving from the settings could be reported as interface_section 'sync_files_setting',
 * interface_element 'save_button' and sub_action 'save'. The lists are independent, so nothing
 * here rules out a combination that makes no sense; the caller has to pick matching values.
 */
export default {
  name: 'SYNC_FILES',
  description: 'The choice to sync files received in chat conversations.',
  actions: {
    selectOption: {
      name: 'select_option',
      properties: {
        object_type: { type: 'string', values: ['file'] },
        object_sub_type: {
          type: 'string',
          values: ['pdf', 'png'],
          description: "the file's format",
        },
        interface_section: {
          type: 'string',
          values: ['chat', 'sync_files_consent', 'sync_files_setting'],
        },
        interface_element: {
          type: 'string',
          values: ['save_button', 'maybe_later', 'dont_ask_again'],
        },
        sub_action: { type: 'string', values: ['switch', 'save', 'pick'] },
      },
      tools: { mp: false, ga: true, hs: false },
    },
  },
} satisfies TrackingCategoryDefinition;
