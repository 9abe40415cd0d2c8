/** What an alert tells; which of these it has depends on its type. */
export type AlertParams = Partial<
  Record<
    | 'cancelledByUserName'
    | 'createdByUserName'
    | 'doctorName'
    | 'eventEndDateTime'
    | 'eventStartDateTime'
    | 'invitedUsername'
    | 'patientName'
    | 'startDateTime'
    | 'title'
    | 'userReceiverName'
    | 'userSenderName',
    string | null
  > &
    Record<
      'eventId' | 'eventStatus' | 'patientAffected' | 'patientId' | 'reminderId',
      number | string | null
    >
>;

/** Something that has happened in the practice without the user. */
export interface Alert {
  id: number;
  /** In UTC, without saying so. */
  createdAt: string;
  type: string;
  readed: boolean;
  params: AlertParams | null;
}
