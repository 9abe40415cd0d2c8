/*
 * Declares the button clicks of the substitutions page as bare names, without properties, so a
 * click does not say which advertisement it concerned.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * The category name is in camel case, so code that looks a category up by name must match this
 * exact spelling.
 */
export default {
  name: 'substitutionsPage',
  description: 'The buttons of a page of substitution advertisements.',
  actions: {
    postAnAdButtonClick: 'post_an_ad_button_click',
    showEmailButtonClick: 'show_email_button_click',
    showPhoneNumberButtonClick: 'show_phone_number_button_click',
    internalPromoBunnerButtonClick: 'internal_promo_bunner_button_click',
  },
} satisfies TrackingCategoryDefinition;
