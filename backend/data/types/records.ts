export interface CustomField {
  id: number;
  label: string;
  /** 1 text, 2 long text, 3 diagnosis, 4 examination, 5 document, 6 private note, 7 AI note. */
  type: number;
  /** 1 in use, 2 removed, 3 of a document. */
  state: number;
  sequenceNumber: number;
  /** HTML; JSON as text for 3 and 4; a list for 5. Fields of the configuration have none. */
  value?: unknown;
}

interface AiNote {
  id: number;
  notes: string;
  status: string;
  suspectedIncomplete: boolean;
}

/** One entry of a patient's medical record. */
export interface Episode {
  id: number;
  patientId: number;
  /** Who wrote it, and alone may change it. */
  doctorId: number;
  eventId: number | null;
  date: string;
  isDraft: boolean;
  lastSavedDraft: string | null;
  customFields: CustomField[];
  serviceIds: number[];
  iaPrivateNotes: AiNote[];
}

/** What became of a visit's recording. */
export interface Recording {
  status: string;
  /** When it ended; the status then moves on by itself. Without it the status stays. */
  endedAt: string | null;
}
