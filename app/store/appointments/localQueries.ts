/*
 * Reads from local state whether the new appointment button shows.
 */
import { localQuery } from '@/core/localState/clientOnly';

export const GET_NEW_EVENT_BUTTON = localQuery('NewEventButton', ['newAppointmentBtnVisibility']);
