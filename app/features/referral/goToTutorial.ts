/*
 * Builds the three pages of the tutorial and pushes the screen that shows them. The second page
 * describes the benefit with the same sentence as the referral screen, and the third takes its
 * picture from the doctor's market.
 */
import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { openScreenWithPush } from '@/navigation';
import { TUTORIAL_SCREEN_KEY } from '@/navigation/screens/growth';

import { type Benefit, getInvitationText } from './benefits';
import { InvitationPicture, InvoicePicture, invoicePictures, VoucherPicture } from './pictures';

/** Explains in three pages how inviting colleagues pays. */
export function goToTutorial(benefit: Benefit) {
  // Counts each opening, whether the doctor asked for it or the first visit brought it up.
  trackEvent('referralProgram', 'openHowItWorks');
  // The texts are looked up at the call and not when the module loads, so they follow the language
  // in use by then. Only the last page brings a button text of its own.
  const steps = [
    {
      title: loc.t('referral_program_how_it_works_step_1_title'),
      description: loc.t('referral_program_how_it_works_step_1_text'),
      ImageSVG: InvitationPicture,
    },
    {
      title: loc.t('referral_program_how_it_works_step_2_title'),
      description: getInvitationText(benefit),
      ImageSVG: VoucherPicture,
    },
    {
      title: loc.t('referral_program_how_it_works_step_3_title'),
      description: loc.t('referral_program_how_it_works_step_3_text'),
      ImageSVG: invoicePictures[getLocalCountry().id] ?? InvoicePicture,
      buttonText: loc.t('generic_got_it'),
    },
  ];
  openScreenWithPush(TUTORIAL_SCREEN_KEY, { steps });
}
