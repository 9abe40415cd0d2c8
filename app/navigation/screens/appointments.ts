export const SCREEN_KEY_APPOINTMENT_DETAILS = 'appointmentScreen_detail';
export const SCREEN_KEY_APPOINTMENT_FORM = 'appointmentFormScreen';
export const SCREEN_VIDEO_SESSION_WEB_VIEW = 'videoSessionScreenWebView';

/** What a calendar or a list shows of a visit: it is drawn until the rest is there. */
export interface KnownOfAppointment {
  patientName?: string | null;
  start: string;
  end?: string | null;
  service?: string | null;
}

export interface AppointmentScreens {
  [SCREEN_KEY_APPOINTMENT_DETAILS]: {
    appointmentId?: number;
    known?: KnownOfAppointment;
    /** The clinical episode that the visit belongs to. */
    episode?: { id: number; date: string };
    /** For who comes from that patient's screen. */
    navigateToPatientDisabled?: boolean;
  };
  /** With an appointment's id it is edited; all else proposes values for a new one. */
  [SCREEN_KEY_APPOINTMENT_FORM]: {
    appointmentId?: number;
    /** A local time, as texts of the server have it. */
    dateTime?: string;
    scheduleId?: number;
    patientId?: number;
    showCreateVisitGuide?: boolean;
  };
  /** The appointment names the room. */
  [SCREEN_VIDEO_SESSION_WEB_VIEW]: { eventId?: number };
}
