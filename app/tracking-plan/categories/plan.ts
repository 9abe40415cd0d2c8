/*
 * Declares the events of a self-service upgrade, from the modal or button being shown through the
 * start and the choice of plan to an exit or a contact, plus one event for the campaign limit. The
 * six upgrade events carry the same two properties, experiment and version, so each step can be
 * compared between variants.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by the six upgrade events; campaign_limit_upgrade_plan sets its own flags inline, with mp
 * false.
 */
const tools = { mp: true, ga: true };

/**
 * Three experiments by three versions give nine combinations; a user in the second experiment's
 * first version has object_type 'experiment_2' and object_subtype 'version_a' at each step. The
 * lists are repeated per action, so a fourth experiment has to be added to all six, or the steps
 * no longer line up.
 */
export default {
  name: 'PLAN',
  description: "A practice's upgrade to a higher subscription plan.",
  actions: {
    campaignLimitUpgradePlan: {
      name: 'campaign_limit_upgrade_plan',
      tools: { mp: false, ga: true, hs: false },
    },
    modalShown: {
      name: 'modal_shown',
      properties: {
        object_type: { type: 'string', values: ['experiment_1', 'experiment_2', 'experiment_3'] },
        object_subtype: { type: 'string', values: ['version_a', 'version_b', 'version_c'] },
      },
      tools,
    },
    selfupgradeButtonShown: {
      name: 'selfupgrade_button_shown',
      properties: {
        object_type: { type: 'string', values: ['experiment_1', 'experiment_2', 'experiment_3'] },
        object_subtype: { type: 'string', values: ['version_a', 'version_b', 'version_c'] },
      },
      tools,
    },
    startSelfupgrade: {
      name: 'start_selfupgrade',
      properties: {
        object_type: { type: 'string', values: ['experiment_1', 'experiment_2', 'experiment_3'] },
        object_subtype: { type: 'string', values: ['version_a', 'version_b', 'version_c'] },
      },
      tools,
    },
    selfupgradeButtonExit: {
      name: 'selfupgrade_button_exit',
      properties: {
        object_type: { type: 'string', values: ['experiment_1', 'experiment_2', 'experiment_3'] },
        object_subtype: { type: 'string', values: ['version_a', 'version_b', 'version_c'] },
      },
      tools,
    },
    selfupgradeChoosePlan: {
      name: 'selfupgrade_choose_plan',
      properties: {
        object_type: { type: 'string', values: ['experiment_1', 'experiment_2', 'experiment_3'] },
        object_subtype: { type: 'string', values: ['version_a', 'version_b', 'version_c'] },
      },
      tools,
    },
    startContactCs: {
      name: 'start_contact_cs',
      properties: {
        object_type: { type: 'string', values: ['experiment_1', 'experiment_2', 'experiment_3'] },
        object_subtype: { type: 'string', values: ['version_a', 'version_b', 'version_c'] },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
