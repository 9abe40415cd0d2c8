/*
 * Declares the events of the AI note-taking assistant: learning about it, switching it on and off,
 * its onboarding steps, and creating, adding and deleting notes. Activation, deactivation, adding
 * and deleting each have a start and a finish event, so begun and completed attempts can be told
 * apart.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Every action below points to this one object, so changing a flag changes it for the whole
 * category.
 */
const tools = { mp: false, ga: true, hs: true };

/**
 * The five notes events carry the same pair of ids: entity_id is the patient and object_id the
 * episode. Notes deleted in episode 12 of patient 7 are described by object_id 12 and entity_id 7.
 */
export default {
  name: 'COPILOT',
  description: 'The AI note-taking assistant of the medical record.',
  actions: {
    activateFromSettings: { name: 'activate_from_settings', tools },
    learnMore: { name: 'learn_more', tools },
    activateStart: { name: 'activate_start', tools },
    readTerms: { name: 'read_terms', tools },
    activationFinish: { name: 'activation_finish', tools },
    onb1: { name: 'onb_1', tools },
    onb2: { name: 'onb_2', tools },
    onb3: { name: 'onb_3', tools },
    notesCreated: {
      name: 'notes_created',
      properties: {
        entity_id: { type: 'number', description: "the patient's id" },
        object_id: { type: 'number', description: "the episode's id" },
      },
      tools,
    },
    deactivationStart: { name: 'deactivation_start', tools },
    deactivationFinish: { name: 'deactivation_finish', tools },
    notesAddStart: {
      name: 'notes_add_start',
      properties: {
        object_id: { type: 'number', description: "the episode's id" },
        entity_id: { type: 'number', description: "the patient's id" },
      },
      tools,
    },
    notesDeleteStart: {
      name: 'notes_delete_start',
      properties: {
        object_id: { type: 'number', description: "the episode's id" },
        entity_id: { type: 'number', description: "the patient's id" },
      },
      tools,
    },
    notesDeleteFinish: {
      name: 'notes_delete_finish',
      properties: {
        object_id: { type: 'number', description: "the episode's id" },
        entity_id: { type: 'number', description: "the patient's id" },
      },
      tools,
    },
    notesAddFinish: {
      name: 'notes_add_finish',
      properties: {
        object_id: { type: 'number', description: "the episode's id" },
        entity_id: { type: 'number', description: "the patient's id" },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
