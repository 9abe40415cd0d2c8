/*
 * Names the tracked actions on saved entities: finding, opening and removing them, and saving one
 * from the suggestions.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'FAVORITE_ENTITIES',
  description: "A patient's list of saved doctors and clinics.",
  actions: {
    clickFindEntityButton: 'click_find_entity_button',
    removeSavedEntity: 'remove_saved_entity',
    openEntityProfile: 'open_entity_profile',
    saveEntityAsFavoriteFromSuggestedEntities: 'save_entity_as_favorite_from_suggested_entities',
  },
} satisfies TrackingCategoryDefinition;
