/*
 * Declares the events of patient management: creating, editing, importing, merging, restricting
 * and deleting patients, searching and sorting the list, and a few events with the dapp_ prefix.
 * Many properties are closed lists that tell where an action came from or which way it was done.
 * Creation is covered by more than one event: create_new_patient carries mkt_consent_accepted,
 * while patient_created carries the creation type and the origin.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by the actions that set both flags; others write a smaller object inline, so a change
 * here doesn't reach patient_merged, for example.
 */
const tools = { mp: true, ga: true };

/**
 * An imported patient fits patient_created with patient_creation_type 'importation' and origin
 * 'contacts_import'; one added by hand while booking fits 'manual' with 'agenda_new_booking'. The
 * event behind clickNewPatient is named 'Click-New patient', unlike the snake_case names around
 * it, so a lookup has to use that exact text. The sort keys of patients_order_by ('lastname') and
 * the criteria of patient_list_used ('last_name') are separate vocabularies and don't match as
 * text.
 */
export default {
  name: 'PATIENTS',
  description:
    'All actions on the management of patients (creating, changing, deleting and viewing patients).',
  actions: {
    clickNewPatient: 'Click-New patient',
    createNewPatient: {
      name: 'create_new_patient',
      properties: {
        mkt_consent_accepted: { type: 'bool', values: ['1 if accepted, 0 if not'] },
      },
      tools,
    },
    editPatient: {
      name: 'edit_patient',
      properties: {
        mkt_consent_accepted: { type: 'bool', values: ['1 if accepted, 0 if not'] },
      },
      tools: { mp: true },
    },
    patientsImportStarted: {
      name: 'patients_import_started',
      properties: {
        import_origin: { type: 'string', values: ['patient_list'] },
        import_tool: { type: 'string', values: ['import_contacts'] },
      },
      tools,
    },
    patientCreated: {
      name: 'patient_created',
      properties: {
        patient_creation_type: { type: 'string', values: ['manual', 'importation'] },
        origin: {
          type: 'string',
          values: ['patient_list', 'agenda_new_booking', 'contacts_import'],
        },
      },
      tools,
    },
    patientDeleted: {
      name: 'patient_deleted',
      properties: {
        origin: { type: 'string', values: ['ehr_more_options'] },
      },
      tools: { mp: true },
    },
    patientMerged: {
      name: 'patient_merged',
      properties: {
        origin: { type: 'string', values: ['patient_list'] },
        num_patients_merged: { type: 'int' },
      },
      tools: { mp: true },
    },
    patientRestricted: {
      name: 'patient_restricted',
      properties: {
        restriction_type: { type: 'string', values: ['from_booking', 'from_chat'] },
        origin: { type: 'string', values: ['ehr_more_options'] },
      },
      tools: { mp: true },
    },
    patientListUsed: {
      name: 'patient_list_used',
      properties: {
        interaction_type: { type: 'string', values: ['search', 'filter', 'order'] },
        criterion: {
          type: 'string',
          values: [
            'campaigns',
            'phone',
            'email',
            'first_name',
            'last_name',
            'last_visit',
            'next_visit',
          ],
        },
      },
      tools: { mp: true },
    },
    showResults: { name: 'show_results', tools },
    showNoResults: { name: 'show_no_results', tools },
    clickResults: { name: 'click_results', tools },
    patientsOrderBy: {
      name: 'patients_order_by',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'firstname',
            'lastname',
            'lastAppointmentDate',
            'nextAppointmentDate',
            'referenceId',
          ],
        },
      },
      tools,
    },
    dappEditAndBackToAppointmentForm: { name: 'dapp_edit_back_to_appmt_form', tools: { ga: true } },
    dappEditAndBackToDetail: { name: 'dapp_edit_back_to_detail', tools: { ga: true } },
    dappPressNewPatient: { name: 'dapp_press_new_patient', tools: { ga: true } },
  },
} satisfies TrackingCategoryDefinition;
