/*
 * Documents that change patients, block them or import them from the phone's contacts. All but
 * `DISMISS_IMPORT_BANNER` go to the REST API. Those that alter something there name it in
 * `changes`, with the same word `patients` that the queries carry in `about`; the two that merely
 * check phone numbers or contacts name nothing. Apollo Client doesn't check variables against
 * types such as `String!`, so it is the cast after each document that holds callers to the right
 * input.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type { ContactsImport, ImportedContact, MedicalInformation, PatientChange } from './types';

/**
 * The answer brings nothing but the new patient's id, and may itself be null, so check it before
 * opening the new record.
 */
export const CREATE_PATIENT = gql`
  mutation createPatient($input: String!) {
    patient(input: $input)
      @rest(
        type: "PatientPrimaryKeyResponse"
        path: "/api/patients"
        method: "POST"
        changes: "patients"
      ) {
      id
    }
  }
` as TypedDocumentNode<{ patient: { id: number } | null }, { input: PatientChange }>;

/**
 * By the meaning of PUT the input stands for the whole record, yet `PatientChange` is partial, so
 * the compiler won't notice a field left out. For a few fields use `UPDATE_PATIENT_DATA`, which
 * patches the same path.
 */
export const UPDATE_PATIENT = gql`
  mutation updatePatient($input: String!, $id: Int!) {
    patient(input: $input, id: $id)
      @rest(type: "Patient", path: "/api/patients/{args.id}", method: "PUT", changes: "patients") {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { input: PatientChange; id: number }>;

/** Takes only what has changed. */
export const UPDATE_PATIENT_DATA = gql`
  mutation updatePatientData($input: String!, $id: Int!) {
    patient(input: $input, id: $id)
      @rest(
        type: "Patient"
        path: "/api/patients/{args.id}"
        method: "PATCH"
        changes: "patients"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { input: PatientChange; id: number }>;

/**
 * Shares its path with the two updates and differs from them in the method. The result is typed as
 * unknown, so callers can't read the selected `id` without a cast.
 */
export const DELETE_PATIENT = gql`
  mutation deletePatient($id: Int!) {
    patient(id: $id)
      @rest(
        type: "DeletePatient"
        path: "/api/patients/{args.id}"
        method: "DELETE"
        changes: "patients"
      ) {
      id
    }
  }
` as TypedDocumentNode<unknown, { id: number }>;

/**
 * Each part of the input is a single entry, whereas `Patient` holds lists: a record with
 * `patientAllergies: [{ description: 'Pollen' }]` is sent back as `patientAllergies: {
 * description: 'Pollen' }`.
 */
export const UPDATE_MEDICAL_INFO = gql`
  mutation updateMedicalInfo($input: medicalInfoUpdateRequest!, $patientId: String!) {
    updateMedicalInfo(input: $input, patientId: $patientId)
      @rest(
        type: "PatientEHR"
        path: "/api/patients/{args.patientId}/medicalinfo"
        method: "PUT"
        changes: "patients"
      ) {
      id
    }
  }
` as TypedDocumentNode<unknown, { input: MedicalInformation; patientId: number | string }>;

/** The input is the patient's id. */
export const BOOKING_BLOCK = gql`
  mutation blockBookingPatient($input: String!) {
    blockBookingPatient(input: $input)
      @rest(
        type: "PatientBlockBooking"
        path: "/api/patientonlinebooking/block"
        method: "POST"
        changes: "patients conversations"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { input: number }>;

/**
 * Mirrors `BOOKING_BLOCK`: here too the input is the bare id, and the path names no patient.
 */
export const BOOKING_UNBLOCK = gql`
  mutation unblockBookingPatient($input: String!) {
    unblockBookingPatient(input: $input)
      @rest(
        type: "PatientBlockBooking"
        path: "/api/patientonlinebooking/unblock"
        method: "POST"
        changes: "patients conversations"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { input: number }>;

/**
 * The patient is named in the path, so 12 gives `/api/chat/patients/12/conversation/block`. The
 * document still requires an input, so pass `{}`; its type allows no keys.
 */
export const SENDING_MESSAGES_BLOCK = gql`
  mutation blockSendMessagesPatient($input: String!, $patientId: String!) {
    blockSendMessagesPatient(input: $input, patientId: $patientId)
      @rest(
        type: "PatientBlockSendMessages"
        path: "/api/chat/patients/{args.patientId}/conversation/block"
        method: "POST"
        changes: "patients conversations"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { input: Record<string, never>; patientId: number | string }>;

/**
 * Takes the same variables as `SENDING_MESSAGES_BLOCK`, with the empty input, and differs in the
 * end of the path. It leaves alone the setting that `UPDATE_CAN_PATIENT_REPLY_TO_CHAT` writes,
 * which has a path of its own.
 */
export const SENDING_MESSAGES_UNBLOCK = gql`
  mutation unBlockSendMessagesPatient($input: String!, $patientId: String!) {
    unBlockSendMessagesPatient(input: $input, patientId: $patientId)
      @rest(
        type: "PatientBlockSendMessages"
        path: "/api/chat/patients/{args.patientId}/conversation/unblock"
        method: "POST"
        changes: "patients conversations"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { input: Record<string, never>; patientId: number | string }>;

/**
 * The document itself wraps the value, so callers pass a bare boolean: `true` becomes the input `{
 * canReplyToChat: true }`. One document serves both directions, and
 * `GET_CAN_PATIENT_REPLY_TO_CHAT` reads from the same path.
 */
export const UPDATE_CAN_PATIENT_REPLY_TO_CHAT = gql`
  mutation updateCanPatientReplyToChat($patientId: Int!, $canReplyToChat: Boolean!) {
    updateCanPatientReplyToChat(patientId: $patientId, input: { canReplyToChat: $canReplyToChat })
      @rest(
        type: "CanReplyToChat"
        path: "/api/patients/{args.patientId}/communicationsettings/canreplytochat"
        method: "PUT"
        changes: "patients"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, { patientId: number; canReplyToChat: boolean }>;

/** The server alone knows which numbers exist. */
export const PHONE_NUMBER = gql`
  mutation validatePhoneNumber($input: phoneNumberRequest!) {
    phoneNumber(input: $input)
      @rest(type: "PhoneNumberValidate", path: "/api/phoneNumber", method: "POST") {
      isValid
    }
  }
` as TypedDocumentNode<
  { phoneNumber: { isValid: boolean | null } | null },
  { input: { phone: string } }
>;

/** Takes the device's contacts and gives those that can become patients. */
export const VALIDATE_IMPORT_PATIENT_CONTACT = gql`
  mutation validatePatientContacts($input: String!) {
    validPatientContacts(input: $input)
      @rest(
        type: "[PhoneContactPatientImportModel]"
        path: "/api/patients/import/validate-mobile"
        method: "POST"
      ) {
      firstName
      lastName
      phone
      email
    }
  }
` as TypedDocumentNode<{ validPatientContacts: ImportedContact[] | null }, { input: unknown[] }>;

/**
 * Takes contacts of the shape that `VALIDATE_IMPORT_PATIENT_CONTACT` gives back, wrapped with the
 * choices for the import, and goes to a separate endpoint. Both the answer and its
 * `importedContacts` may be null, so counting them needs a fallback.
 */
export const IMPORT_PATIENT_CONTACT = gql`
  mutation importPatientContacts($input: String!) {
    importedPatientContacts(input: $input)
      @rest(
        type: "PhoneContactPatientImportModel"
        path: "/api/patients/import"
        method: "POST"
        endpoint: "importContacts"
        changes: "patients"
      ) {
      importedContacts
    }
  }
` as TypedDocumentNode<
  { importedPatientContacts: { importedContacts: unknown[] | null } | null },
  { input: ContactsImport }
>;

/**
 * Stays on the device: `updateContactImportBanner` in the resolvers stores the value as given, so
 * false can be written as well as true.
 */
export const DISMISS_IMPORT_BANNER = gql`
  mutation DismissImportBanner($hideContactImportBanner: Boolean!) {
    updateContactImportBanner(hideContactImportBanner: $hideContactImportBanner) @client {
      success
    }
  }
` as TypedDocumentNode<unknown, { hideContactImportBanner: boolean }>;
