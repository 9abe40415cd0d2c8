import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '@/store/document';
import type { Nullable } from '@/store/nullable';

/** As a reminder tells of its patient; a row of the patients list does as well. */
export interface LinkedPatient
  extends Partial<
    Nullable<{
      /**
       * Each of these may be missing as well as null; only `id` is certain.
       */
      firstName: string;
      lastName: string;
      dateOfBirth: string;
      phone: string;
      email: string;
      /**
       * Insurance may come as this object or as the flat id and name below, so readers can't count
       * on either form.
       */
      insurance: Nullable<{ id: number; name: string }>;
      insuranceId: number;
      insuranceName: string;
      deleted: boolean;
    }>
  > {
  id: number;
}

/**
 * `patientId` and `patient` are nullable independently, so the type allows one without the other.
 */
export interface Reminder
  extends Nullable<{
    start: string;
    title: string;
    description: string;
    patientId: number;
    allDay: boolean;
    done: boolean;
    patient: LinkedPatient;
  }> {
  id: number;
}

export interface ReminderRequest {
  id?: number;
  /**
   * Unlike in `Reminder`, title and description can't be null here: a null from a loaded reminder
   * must be replaced before it is sent back.
   */
  title: string;
  description: string;
  /** Local date-time without a zone. */
  start: string;
  /**
   * Must be given, if only as null, whereas `patientId` may be left out.
   */
  patient: LinkedPatient | null;
  patientId?: number;
}

/**
 * Fills the path and, for the done and undone requests, the input too: { id: 5, input: { id: 5 }
 * }.
 */
type ById = { id: number };

export const GET_REMINDER = gql`
  query getReminder($id: Int!) {
    reminder(id: $id) @rest(type: "Reminder", path: "/api/reminders/{args.id}", about: "visits") {
      id
      start
      title
      description
      patientId
      allDay
      done
      patient
    }
  }
` as TypedDocumentNode<{ reminder: Reminder | null }, ById>;

export const SET_REMINDER_DONE = gql`
  mutation setReminderDone($id: Int!, $input: ReminderStatusRequest!) {
    setReminderDone(id: $id, input: $input)
      @rest(
        type: "SetReminderDone"
        path: "/api/reminders/{args.id}/done"
        method: "POST"
        changes: "visits"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, ById & { input: ById }>;

/**
 * The input carries no flag, so the choice between this document and `SET_REMINDER_DONE` alone
 * decides the state.
 */
export const SET_REMINDER_UNDONE = gql`
  mutation setReminderUndone($id: Int!, $input: ReminderStatusRequest!) {
    setReminderUndone(id: $id, input: $input)
      @rest(
        type: "SetReminderUndone"
        path: "/api/reminders/{args.id}/undone"
        method: "POST"
        changes: "visits"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, ById & { input: ById }>;

export const REMOVE_REMINDER = gql`
  mutation removeReminder($id: Int!) {
    removeReminder(id: $id)
      @rest(
        type: "RemoveReminder"
        path: "/api/reminders/{args.id}"
        method: "DELETE"
        changes: "visits"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, ById>;

export const UPDATE_REMINDER = gql`
  mutation updateReminder($id: Int!, $input: ReminderRequest!) {
    updateReminder(id: $id, input: $input)
      @rest(
        type: "UpdateReminder"
        path: "/api/reminders/{args.id}"
        method: "PUT"
        changes: "visits"
      ) {
      NoResponse
    }
  }
` as TypedDocumentNode<unknown, ById & { input: ReminderRequest }>;

/**
 * The type offers only `id` and `start` of what is selected, and callers must allow for a null
 * answer.
 */
export const CREATE_REMINDER = gql`
  mutation createReminder($input: ReminderRequest!) {
    createReminder(input: $input)
      @rest(type: "CreateReminder", path: "/api/reminders", method: "POST", changes: "visits") {
      id
      start
      title
      description
      patient
      done
      allDay
    }
  }
` as TypedDocumentNode<
  { createReminder: { id: number; start: string } | null },
  { input: ReminderRequest }
>;
