/*
 * Describes the events by which a hint can be followed from being shown to its outcome. viewHint
 * and dismissHint are common to many hints and say in sub_action which one was meant, whereas the
 * other entries belong to a single hint and mark its start, its end or a choice made in it. Two
 * hints also collect an answer through numbered options, the fifth of which lets the user write a
 * text, and the selfupgrade entries record the experiment and its version.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by viewHint, dismissHint and the entries from ntboStart on, except the three selfupgrade
 * ones. The first fourteen entries, up to opinionToggleEnd, write their own object with mp true,
 * and the selfupgrade entries write one that leaves hs out. Setting mp to true here would
 * therefore change viewHint and ntboStart, but nothing about DashboardResults or
 * selfupgradeEhrClick.
 */
const tools = { mp: false, ga: true, hs: false };

/**
 * Property names don't carry the same meaning throughout. In availableWeeksRejectReason the number
 * is in object_sub_type and the written text in variant_name; in addSecreSurvey the number is in
 * object_type and the text in object_sub_type. The selfupgrade entries spell it object_subtype. In
 * availableWeeksEnd, picking 2 and 4 weeks gives '2,4', which is a combination of listed values
 * and not itself in the list. dismissHint lists eleven of viewHint's fourteen values, without the
 * ongoing, completed and failed states of saas_adoption, so a new hint has to be considered for
 * both lists.
 */
export default {
  name: 'HINTS',
  description:
    'The hints that the practice-management application shows in its notification centre, each of which leads the user to a setting or a feature.',
  actions: {
    RemindersOffConfrimationOffStart: {
      name: 'Reminders_OFF_Confrimation_OFF_Start',
      tools: { mp: true, ga: true, hs: false },
    },
    RemindersOffConfrimationOffEnd: {
      name: 'Reminders_OFF_Confrimation_OFF_End',
      tools: { mp: true, ga: true, hs: false },
    },
    RemindersOffConfrimationOff2Start: {
      name: 'Reminders_OFF_Confrimation_OFF2_Start',
      tools: { mp: true, ga: true, hs: false },
    },
    RemindersOffConfrimationOff2End: {
      name: 'Reminders_OFF_Confrimation_OFF2_End',
      tools: { mp: true, ga: true, hs: false },
    },
    RemindersOnConfrimationOffStart: {
      name: 'Reminders_ON_Confrimation_OFF_Start',
      tools: { mp: true, ga: true, hs: false },
    },
    RemindersOnConfrimationOffEnd: {
      name: 'Reminders_ON_Confrimation_OFF_End',
      tools: { mp: true, ga: true, hs: false },
    },
    RemindersOffConfrimationOnStart: {
      name: 'Reminders_OFF_Confrimation_ON_Start',
      tools: { mp: true, ga: true, hs: false },
    },
    RemindersOffConfrimationOnEnd: {
      name: 'Reminders_OFF_Confrimation_ON_End',
      tools: { mp: true, ga: true, hs: false },
    },
    DashboardResults: { name: 'Dashboard_Results', tools: { mp: true, ga: true, hs: false } },
    activateCalendar: { name: 'activate_calendar', tools: { mp: true, ga: true, hs: false } },
    sendCampaign: { name: 'send_campaign', tools: { mp: true, ga: true, hs: false } },
    campaignHelp: { name: 'campaign_help', tools: { mp: true, ga: true, hs: false } },
    opinionToggleStart: { name: 'opinion_toggle_start', tools: { mp: true, ga: true, hs: false } },
    opinionToggleEnd: { name: 'opinion_toggle_end', tools: { mp: true, ga: true, hs: false } },
    viewHint: {
      name: 'view_hint',
      properties: {
        sub_action: {
          type: 'string',
          values: [
            'opinion_toggle',
            'campaign',
            'reminders_off_confirmations_on',
            'reminders_on_confirmations_off',
            'reminders_off_confirmations_off',
            'dashboard',
            'activate_calendar',
            'profile_completeness',
            'custom',
            'saas_adoption',
            'saas_adoption_ongoing',
            'saas_adoption_completed',
            'saas_adoption_failed',
            'add_secretary',
          ],
          description: 'the hint shown',
        },
      },
      tools,
    },
    dismissHint: {
      name: 'dismiss_hint',
      properties: {
        sub_action: {
          type: 'string',
          values: [
            'opinion_toggle',
            'campaign',
            'reminders_off_confirmations_on',
            'reminders_on_confirmations_off',
            'reminders_off_confirmations_off',
            'dashboard',
            'activate_calendar',
            'profile_completeness',
            'custom',
            'saas_adoption',
            'add_secretary',
          ],
          description: 'the hint dismissed',
        },
      },
      tools,
    },
    ntboStart: { name: 'ntbo_start', tools },
    ntboEnd: { name: 'ntbo_end', tools },
    insuranceStart: { name: 'insurance_start', tools },
    insuranceRejected: { name: 'insurance_rejected', tools },
    insuranceContact: { name: 'insurance_contact', tools },
    insuranceContact2: { name: 'insurance_contact2', tools },
    ubCampaignStart: { name: 'ub_campaign_start', tools },
    ubCampaignHelp: { name: 'ub_campaign_help', tools },
    availableWeeksStart: { name: 'available_weeks_start', tools },
    availableWeeksReject: { name: 'available_weeks_reject', tools },
    availableWeeksRejectReason: {
      name: 'available_weeks_reject_reason',
      properties: {
        object_sub_type: {
          type: 'number',
          values: ['1', '2', '3', '4', '5'],
          description: 'the reason picked',
        },
        variant_name: {
          type: 'string',
          description: 'the reason that the user writes when picking the fifth',
        },
      },
      tools,
    },
    availableWeeksEnd: {
      name: 'available_weeks_end',
      properties: {
        object_value: { type: 'number', description: 'how many schedules were changed' },
        object_type: {
          type: 'string',
          values: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'],
          description: 'the week counts picked, joined by commas when several',
        },
      },
      tools,
    },
    pricingStart: { name: 'pricing_start', tools },
    selfupgradeEhrShown: {
      name: 'selfupgrade_ehr_shown',
      properties: {
        object_type: {
          type: 'string',
          values: ['experiment_1', 'experiment_2', 'experiment_3'],
          description: 'the experiment',
        },
        object_subtype: {
          type: 'string',
          values: ['version_a', 'version_b', 'version_c'],
          description: 'its version',
        },
      },
      tools: { mp: true, ga: true },
    },
    selfupgradeEhrClick: {
      name: 'selfupgrade_ehr_click',
      properties: {
        object_type: { type: 'string', values: ['experiment_1', 'experiment_2', 'experiment_3'] },
        object_subtype: { type: 'string', values: ['version_a', 'version_b', 'version_c'] },
      },
      tools: { mp: true, ga: true },
    },
    selfupgradeEhrGuide: {
      name: 'selfupgrade_ehr_guide',
      properties: {
        object_type: { type: 'string', values: ['experiment_1', 'experiment_2', 'experiment_3'] },
        object_subtype: { type: 'string', values: ['version_a', 'version_b', 'version_c'] },
      },
      tools: { mp: true, ga: true },
    },
    profileCompletenessStart: { name: 'profile_completeness_start', tools },
    customStart: { name: 'custom_start', tools },
    saasAdoptionStart: { name: 'saas_adoption_start', tools },
    saasAdoptionLearnMore: { name: 'saas_adoption_learn_more', tools },
    saasAdoptionGoToCalendar: { name: 'saas_adoption_go_to_calendar', tools },
    saasAdoptionCollectPrice: { name: 'saas_adoption_collect_price', tools },
    saasAdoptionAddAb: { name: 'saas_adoption_add_ab', tools },
    saasAdoptionImport: { name: 'saas_adoption_import', tools },
    saasAdoptionAddSecretary: { name: 'saas_adoption_add_secretary', tools },
    addSecreStart: { name: 'add_secre_start', tools },
    addSecreNotNow: { name: 'add_secre_not_now', tools },
    addSecreSurvey: {
      name: 'add_secre_survey',
      properties: {
        object_type: {
          type: 'number',
          values: ['1', '2', '3', '4', '5'],
          description: 'the answer picked',
        },
        object_sub_type: {
          type: 'string',
          description: 'the answer that the user writes when picking the fifth',
        },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
