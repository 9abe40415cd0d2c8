import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'REFERRAL_PROGRAM',
  description: "The referral programme screen of the doctors' app.",
  actions: {
    openReferralProgramScreen: { name: 'open_referral_program', tools },
    openFirstTime: { name: 'open_first_time', tools },
    openHowItWorks: { name: 'open_how_it_works', tools },
    pressOnCopyLink: { name: 'press_on_copy_link', tools },
    pressOnShareButton: { name: 'press_on_share_button', tools },
  },
} satisfies TrackingCategoryDefinition;
