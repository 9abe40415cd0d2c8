/*
 * Follows a three-step set-up from entry to completion, then its deactivation. Each step has a
 * finish event, which lets drop-off be measured between steps; retries in the second step and test
 * runs and hints in the third show where users linger.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by all the actions here, so a change affects the whole funnel at once.
 */
const tools = { mp: true };

export default {
  name: 'VOICEMAIL_SELFSERVICE',
  description:
    'The self-service set-up of the voicemail from the settings of the practice-management web application.',
  actions: {
    enterFromSettings: { name: 'enter_from_settings', tools },
    finishFirstStep: { name: 'onboarding_first_step_finish', tools },
    finishSecondStep: { name: 'onboarding_second_step_finish', tools },
    secondStepTryAgain: { name: 'onboarding_second_step_try_again_click', tools },
    runTest: { name: 'onboarding_third_step_run_test_click', tools },
    thirdStepFirstHintclick: { name: 'onboarding_third_step_first_hint_click', tools },
    thirdStepSecondHintclick: { name: 'onboarding_third_step_second_hint_click', tools },
    finishThirdStep: { name: 'onboarding_third_step_finish', tools },
    deactivateModalOpen: { name: 'onboarding_deactivate_modal_open_click', tools },
    deactivateCompleted: { name: 'onboarding_deactivate_completed', tools },
  },
} satisfies TrackingCategoryDefinition;
