/*
 * Chooses how chat messages of special types are drawn. Looking up a type gives a component that
 * draws the whole message, while a type without an entry gives undefined, so the caller has to
 * have another way to draw it. Apart from the renderer for non-booking requests, which is entered
 * as it stands and gets all the props itself, the entries are made by withCard. The cards get
 * nothing but the message, so the visit and referral ones find what they show from its data.
 */
import type { ComponentType } from 'react';

import type { MessageProps } from '../messages/DefaultMessageRenderer';
import { MessageContent } from '../messages/MessageContent';
import { MessageTemplate } from '../messages/MessageTemplate';
import type { ChatMessage } from '../session/chatMessage';
import { ChatBookingServiceFilesWidget } from './ChatBookingServiceFilesWidget';
import { ChatNonBookingRequestRenderer } from './ChatNonBookingRequestRenderer';
import { ChatPrescriptionRequestLabel } from './ChatPrescriptionRequestLabel';
import { ChatRequestBookingWidget } from './ChatRequestBookingWidget';
import * as types from './cardTypes';
import { ChatReferralDoctorKelvoraWidget } from './referrals/ChatReferralDoctorKelvoraWidget';
import { ChatReferralDoctorTypedManuallyWidget } from './referrals/ChatReferralDoctorTypedManuallyWidget';
import { ChatReferralSpecialityWidget } from './referrals/ChatReferralSpecialityWidget';
import { ChatAttendanceConfirmationWidget } from './visits/ChatAttendanceConfirmationWidget';
import { ChatVisitDetailsWidget } from './visits/ChatVisitDetailsWidget';

/**
 * An entry gets the full props of a message, though those made by withCard use only the message
 * and the initials.
 */
type Renderer = ComponentType<MessageProps>;

/** The text of the message, and its card below. */
const withCard =
  (Card: ComponentType<{ message: ChatMessage }>): Renderer =>
  ({ message, initials }) => (
    <>
      {message.content !== '' && (
        <MessageTemplate isOwn={message.isOwn} initials={initials}>
          <MessageContent message={message} />
        </MessageTemplate>
      )}
      <Card message={message} />
    </>
  );

/**
 * Made once, as the module loads. Each call of withCard gives a new component, and React would
 * unmount and mount the card again if that happened while drawing.
 */
const attendance = withCard(ChatAttendanceConfirmationWidget);
/**
 * Five types share this component: the card goes by the visit's present state, not by the
 * message's type.
 */
const visitDetails = withCard(ChatVisitDetailsWidget);

/** By the message's type; a map, since that is outside input and may be any text. */
export const CUSTOM_CHAT_RENDERERS: ReadonlyMap<string, Renderer> = new Map([
  [types.CHAT_MESSAGE_ATTENDANCE_CONFIRMATION, attendance],
  [types.CHAT_MESSAGE_CONFIRM_ATTENDANCE, attendance],
  [types.CHAT_MESSAGE_VISIT_DETAILS, visitDetails],
  [types.CHAT_MESSAGE_RESCHEDULED_BOOKING, visitDetails],
  [types.CHAT_MESSAGE_CANCELLED_BOOKING, visitDetails],
  [types.CHAT_MESSAGE_CREATED_BOOKING, visitDetails],
  [types.CHAT_MESSAGE_CREATED_BOOKING_WITH_CHECK_IN, visitDetails],
  [types.CHAT_MESSAGE_REQUEST_BOOKING, withCard(ChatRequestBookingWidget)],
  [types.CHAT_MESSAGE_PRESCRIPTION_REQUEST, withCard(ChatPrescriptionRequestLabel)],
  [types.CHAT_MESSAGE_REQUEST_NON_BOOKING, ChatNonBookingRequestRenderer],
  [types.CHAT_MESSAGE_REFERRAL_DOCTOR_KELVORA, withCard(ChatReferralDoctorKelvoraWidget)],
  [
    types.CHAT_MESSAGE_REFERRAL_DOCTOR_TYPED_MANUALLY,
    withCard(ChatReferralDoctorTypedManuallyWidget),
  ],
  [types.CHAT_MESSAGE_REFERRAL_SPECIALITY, withCard(ChatReferralSpecialityWidget)],
  [types.CHAT_MESSAGE_BOOKING_SERVICE_FILES, withCard(ChatBookingServiceFilesWidget)],
]);
