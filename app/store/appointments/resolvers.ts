/*
 * Writes the button's visibility to local state just as the caller gives it, without flipping the
 * old value, where `GET_NEW_EVENT_BUTTON` reads it.
 */
import { type LocalResolver, writeLocal } from '@/core/localState/clientOnly';
import { GET_NEW_EVENT_BUTTON } from './localQueries';

const toggleNewEventButton: LocalResolver<{ newBtnVisibility: boolean }> = (
  _,
  { newBtnVisibility },
  context,
) => writeLocal(context, GET_NEW_EVENT_BUTTON, { newAppointmentBtnVisibility: newBtnVisibility });

export const mutationResolvers = { toggleNewEventButton };
