export interface Recurrence {
  id: number;
  /** 2 weekly, 3 monthly. */
  recurrentType: number;
  interval: number;
  /** Weekly a bit for each weekday, Sunday first; monthly 1 same weekday, 2 same date. */
  repeatSettings: number;
  endAfter: number | null;
  endOn: string | null;
  onConflict: number | null;
}

export interface Appointment {
  id: number;
  scheduleId: number;
  patientId: number;
  /** Those on an insurance name it. */
  services: { id: number; duration: number; price: number; insuranceId?: number | null }[];
  start: string;
  end: string;
  createdAt: string;
  createdByUserId: number;
  /**
   * 0 scheduled, 1 cancelled by the practice, 2 by the patient, 7 for technical reasons, 3 to be
   * confirmed, 4 confirmed by the patient, 6 by the practice, 5 sent to another system.
   */
  status: number;
  /** 0 unknown, 1 came, 2 did not come, 3 waiting, 4 with the doctor, 5 paid, 6 cancelled. */
  attendance: number;
  /** Of an online visit: 1 phone, 4 the app's own video, 2 and 3 other video, 5 chat. */
  channel: number | null;
  comments: string;
  /** 0 is the practice. */
  scheduledBy: number;
  /** 1 is the marketplace. */
  eventTypeId: number;
  isPatientFirstTime: boolean;
  isPatientFirstAdminBooking: boolean;
  voucherId: number | null;
  hasIntegrationError: boolean;
  followUpDate: string | null;
  recurrence: Recurrence | null;
  roomId: number | null;
  checkInId: number | null;
  episodeId: number | null;
  /** Stays when the attendance is corrected later. */
  noShowIsReported: boolean;
  /** 0 none yet, 1 paid, 2 refunded, 3 refund failed. */
  onlinePaymentStatus: number;
  noShowProtection: boolean | null;
  notifications: {
    notifyAdminBooking: boolean;
    notifyAdvanceAppointment: boolean;
    notifyCheckIn: boolean;
    notifyPatient: boolean;
    notifyPatientReview: boolean;
    onlinePaymentType: number | null;
    suggestNextBookingOnline: boolean;
  };
}

/** Visits that a patient has paid in advance. */
export interface Voucher {
  id: number;
  patientId: number;
  voucherTypeId: number;
  serviceId: number;
  voucherTypeName: string;
  numberOfSessions: number;
  /** Sessions used up before the visits that the data knows. */
  usedBefore: number;
  price: number;
  expirationDate: string | null;
}

/** What a patient answered when booking online. */
export interface BookingAnswer {
  questionId: number;
  questionTitle: string;
  answerInput: string;
}

export interface Room {
  id: number;
  name: string;
  facilityId: number;
}
