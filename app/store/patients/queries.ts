/*
 * Documents that read patients and what belongs to them: light rows for lists, the full record for
 * one patient, files, check-in reports and settings; those for visits are passed on from
 * `visitQueries`. The word in `about` says what an answer depends on, and mutations use the same
 * words in `changes`. A field reaches the screens when it is both selected here and declared in
 * the types: the casts aren't checked against the selections, so a field missing from one side
 * goes unnoticed by the compiler.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';
import type {
  CheckInReport,
  Patient,
  PatientFile,
  PatientListPage,
  PatientListVariables,
  PatientRow,
  SuggestedPatient,
  SuggestedPatientsVariables,
} from './types';

export * from './visitQueries';

export const GET_PATIENTS_LIST = gql`
  query getPatientsList(
    $pageNumber: Int!
    $pageSize: Int!
    $filter: String
    $orderBy: String
    $scheduleId: String
  ) {
    getPatientsList(
      pageNumber: $pageNumber
      pageSize: $pageSize
      filter: $filter
      orderBy: $orderBy
      scheduleId: $scheduleId
    ) @rest(type: "PatientListResponse", path: "/api/patients?{args}", about: "patients") {
      firstPage
      lastPage
      pageNumber
      pageSize
      pagesAmount
      total
      page @type(name: "[Patient]") {
        id
        email
        firstName
        lastName
        insuranceId
        insuranceName
        blocked
        lastAppointmentDate
        phone
        patientStatus
      }
    }
  }
` as TypedDocumentNode<
  { getPatientsList: PatientListPage<PatientRow> | null },
  PatientListVariables
>;

/**
 * `getKnownPatientName` reads this same document from the cache without a request. Apollo's
 * `readQuery` gives null when a selected field isn't in the cache, so a patient known merely from
 * the list has no name there: the rows lack `fullName`, among others. Each field added here is
 * thus one more that must be cached before that name is found.
 */
export const GET_PATIENT_SINGLE = gql`
  query getPatient($id: Int!) {
    patient(id: $id) @rest(type: "Patient", path: "/api/patients/{args.id}", about: "patients") {
      id
      email
      fullName
      firstName
      lastName
      insuranceId
      insuranceName
      insurances
      blocked
      blockedByUser
      nextAppointmentDate
      nextAppointmentId
      phone
      alternatePhone
      notifyAlternatePhone
      professional
      documentType
      city
      referenceId
      patientPrecedents
      patientMedications
      patientOtherMedicalInfo
      patientAllergies
      dateOfBirth
      document
      facilityId
      filesCount
      fiscalData {
        isLegalEntity
        vatNumber
        firstName
        lastName
        fiscalCode
        pec
        recipientCode
      }
      gender
      hesCode
      insuranceCardNumber
      subscribedCampaigns
      isDataPrivacyAccepted
      isFromMedicalCenter
      postalCode
      provinceId
      startDateTime
      observations
      street
      neighborhood
      state
      country
      streetNumber
      nationality
      religion
      maritalStatus
      education
      profession
      patientStatus
      causeOfDeath
      nationalHealthcareCardNumber
      hasInsurance
      hasChatBlocked
      sendEmail
      sendSms
      bornInCity
      bornInState
      ownerId
    }
  }
` as TypedDocumentNode<{ patient: Patient | null }, { id: number }>;

/**
 * The brackets in the type say that the answer is a list. `source` is an object within each file,
 * so it gets a type name of its own, and it may be null like the other details.
 */
export const GET_PATIENT_FILES = gql`
  query getPatientFiles($id: Int!) {
    getPatientFiles(id: $id)
      @rest(type: "[PatientFile]", path: "/api/patients/{args.id}/files", about: "patients") {
      id
      fileName
      fileExtension
      uploadedAt
      userName
      userId
      isModifiable
      source @type(name: "PatientFileSource") {
        name
        id
      }
    }
  }
` as TypedDocumentNode<{ getPatientFiles: PatientFile[] | null }, { id: number }>;

/** Takes the id of the check-in; the report bears the id of its patient. */
export const GET_CHECKIN_REPORT = gql`
  query getCheckInReport($id: Int!) {
    checkInReport(id: $id)
      @rest(type: "PatientCheckInReport", path: "/api/doctorcheckin/{args.id}", about: "visits") {
      id: patientId
      startDateTime
      patientId
      filledFields
    }
  }
` as TypedDocumentNode<{ checkInReport: CheckInReport | null }, { id: number }>;

/** Who may be the same person as a patient that is being created. */
export const GET_SUGGESTED_PATIENTS = gql`
  query getSuggestedPatients(
    $firstName: String
    $lastName: String
    $phone: String
    $extraArgs: JSON
  ) {
    patientsSuggested(
      firstName: $firstName
      lastName: $lastName
      phone: $phone
      extraArgs: $extraArgs
    )
      @rest(
        type: "[PatientSuggested]"
        path: "/api/patients/search?firstName={args.firstName}&lastName={args.lastName}&phone={args.phone}&{args.extraArgs}"
        kind: "uncached"
        about: "patients"
      ) {
      appointments
      blocked
      email
      firstName
      id
      insuranceId
      lastName
      phone
      score
    }
  }
` as TypedDocumentNode<
  { patientsSuggested: SuggestedPatient[] | null },
  SuggestedPatientsVariables
>;

/** The `id` is the answer: whether the patient is one. */
export const CHECK_IF_PATIENT_IS_CALL_CENTER_OPERATOR = gql`
  query checkIfPatientIsCallCenterOperator($patientId: Int!) {
    checkIfPatientIsCallCenterOperator(patientId: $patientId)
      @rest(
        type: "PatientRole"
        path: "/api/patients/{args.patientId}/role/iscallcenter"
        nullable: true
      ) {
      id
    }
  }
` as TypedDocumentNode<
  { checkIfPatientIsCallCenterOperator: { id: boolean | null } | null },
  { patientId: number }
>;

/**
 * Reads what `UPDATE_CAN_PATIENT_REPLY_TO_CHAT` writes, under the same path and type name. The
 * mutation selects no `canReplyToChat`, so its result doesn't carry the new value. Null is
 * possible both for the answer and for the flag, and callers must decide what it means for them.
 */
export const GET_CAN_PATIENT_REPLY_TO_CHAT = gql`
  query getCanPatientReplyToChat($patientId: Int!) {
    checkCanPatientReplyToChat(patientId: $patientId)
      @rest(
        type: "CanReplyToChat"
        path: "/api/patients/{args.patientId}/communicationsettings/canreplytochat"
        about: "patients"
      ) {
      canReplyToChat
    }
  }
` as TypedDocumentNode<
  { checkCanPatientReplyToChat: { canReplyToChat: boolean | null } | null },
  { patientId: number }
>;

/** The facilities into which contacts can be imported. */
export const IMPORT_FOR = gql`
  query getImportFor {
    importFor @rest(type: "[ImportFor]", path: "/api/patients/import/for", kind: "reference") {
      facilityId
      name
    }
  }
` as TypedDocumentNode<{ importFor: { facilityId: number; name: string | null }[] | null }>;
