import { localQuery } from '../clientOnly';

export const GET_NEW_EVENT_BUTTON = localQuery('NewEventButton', ['newAppointmentBtnVisibility']);
