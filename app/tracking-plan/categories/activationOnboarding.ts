/*
 * Declares the tracking events of the web onboarding: the welcome video, the address form, the
 * creation and setup of addresses and schedules, the migration and the profile details. It is
 * plain data in which each action pairs a key for the code with an event name, its tools and,
 * where needed, typed properties. The events about addresses and schedules share `addressId` and
 * `scheduleId`, by which the steps for one address can be joined.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Names only `ga`, whereas the last four actions spell out all three tools. A change here
 * therefore doesn't reach those four.
 */
const tools = { ga: true };

/**
 * Property names mix snake and camel case and must be sent as they stand. `addressId` is a string
 * but `scheduleId` a number. The flags of `submitFormFailed` are independent, so an empty city
 * together with a rejected postal code sets two of them in one event. `addressType` and
 * `triggeredBy` have no `values` list, so the definition doesn't limit their text. `addAboutMe`
 * carries a length, not the text: adding "Hello" is 5.
 */
export default {
  name: 'ACTIVATION_ONBOARDING',
  description:
    'The web onboarding in which a newly subscribed doctor configures the account alone.',
  actions: {
    playWelcomeVideo: { name: 'play_welcome_video', tools },
    pauseWelcomeVideo: { name: 'pause_welcome_video', tools },
    finishedWelcomeVideo: { name: 'finished_welcome_video', tools },
    selectManualAddressInput: { name: 'select_manual_address_input', tools },
    clearForm: { name: 'clear_form', tools },
    selectCityFromDropdown: { name: 'select_city_from_dropdown', tools },
    submitFormFailed: {
      name: 'submit_form_failed',
      properties: {
        unfilled_address_name: { type: 'boolean' },
        unfilled_address: { type: 'boolean' },
        unfilled_city: { type: 'boolean' },
        wrong_postal_code: {
          type: 'boolean',
          description: "whether the postal code failed the server's check",
        },
      },
      tools,
    },
    addressCreationTriggered: {
      name: 'address_creation_triggered',
      properties: {
        addressType: { type: 'string', description: 'physical or online' },
        triggeredBy: {
          type: 'string',
          description: 'the user or the payments-configuration callback',
        },
      },
      tools,
    },
    addressCreated: {
      name: 'address_created',
      properties: {
        addressId: { type: 'string' },
        scheduleId: { type: 'number', description: 'the schedule created for the address' },
        addressType: { type: 'string' },
        triggeredBy: { type: 'string' },
      },
      tools,
    },
    addressServicesConfigured: {
      name: 'address_services_configured',
      properties: {
        addressId: { type: 'string' },
      },
      tools,
    },
    scheduleWithPaymentsEnabled: {
      name: 'schedule_with_payments_enabled',
      properties: {
        addressId: { type: 'string' },
        scheduleId: { type: 'number' },
        addressType: { type: 'string' },
      },
      tools,
    },
    scheduleBundled: {
      name: 'schedule_bundled',
      properties: {
        addressId: { type: 'string' },
        scheduleId: { type: 'number' },
        addressType: { type: 'string' },
      },
      tools,
    },
    entryPoint: {
      name: 'entry_point',
      properties: {
        path: { type: 'string', description: 'where the user entered the onboarding' },
      },
      tools,
    },
    migrationStart: {
      name: 'migration_start',
      properties: {
        connectionName: {
          type: 'string',
          values: ['StartMigration', 'CompleteMigration'],
          description: 'the live server connection in use',
        },
      },
      tools,
    },
    migrationError: { name: 'migration_error', tools },
    migrationFinished: { name: 'migration_finished', tools },
    addAboutMe: {
      name: 'add_about_me',
      properties: {
        object_value: { type: 'number', description: 'the number of characters added' },
      },
      tools: { mp: false, ga: true, hs: false },
    },
    addProfilePic: { name: 'add_profile_pic', tools: { mp: false, ga: true, hs: false } },
    workingHours: { name: 'working_hours', tools: { mp: false, ga: true, hs: false } },
    goBack: { name: 'go_back', tools: { mp: false, ga: true, hs: false } },
  },
} satisfies TrackingCategoryDefinition;
