import type { Nullable } from '../nullable';

export const FIELD_TYPES = {
  TEXT_FIELD: 1,
  LONG_TEXT_FIELD: 2,
  DIAGNOSIS: 3,
  CLINICAL_EXAMINATION: 4,
  DOCUMENT: 5,
  PRIVATE_NOTE: 6,
  AI_NOTE: 7,
} as const;

export const STATE_TYPES = { ACTIVE: 1, REMOVED: 2, DOCUMENT: 3 } as const;

/** A part of an episode, as the doctor has set it up. The server gets back all that it has sent. */
export interface CustomField {
  /** None until the server has seen the field. */
  id?: number;
  label: string;
  /** Of `FIELD_TYPES`. */
  type: number;
  /** Of `STATE_TYPES`. */
  state?: number;
  sequenceNumber?: number;
  /**
   * HTML; for a diagnosis and an examination JSON as text, for a document a list. The fields of the
   * configuration have none.
   */
  value?: unknown;
}

/** What the assistant has made of a visit's recording. */
export interface AiNote {
  /** None until the server has seen it. */
  id?: number;
  /** HTML. */
  notes: string;
  status?: string;
  suspectedIncomplete?: boolean;
}

/** One entry of a patient's medical record, as a rule about one visit. */
export interface Episode
  extends Nullable<{
    date: string;
    isDraft: boolean;
    lastSavedDraft: string;
    /** The visit that it is about. */
    eventId: number;
    patientId: number;
    customFields: CustomField[];
    serviceIds: number[];
    serviceNames: string[];
    iaPrivateNotes: AiNote[];
    doctorFullName: string;
    event: unknown;
    files: unknown;
    invoicesIds: unknown;
    versions: unknown;
  }> {
  id: number;
}

/** What a save sends. The server takes what is left out as unchanged. */
export interface EpisodeInput extends Partial<Omit<Episode, 'eventId'>> {
  patientId: number;
  eventId?: number | null;
  customFields: CustomField[];
  fileIds?: number[];
}

export interface EpisodePage
  extends Nullable<{
    id: number;
    firstPage: boolean | number;
    lastPage: boolean | number;
    pagesAmount: number;
    /** From 0. */
    pageNumber: number;
    pageAmount: number;
    total: number;
    page: Episode[];
  }> {}

export type EpisodeHistoryVariables = {
  patientId: number;
  params: {
    pageNumber: number;
    pageSize: number;
    /** Only episodes in which this field is filled. */
    customFieldId?: number;
    order?: 'asc' | 'desc';
  };
};

/** A field that the patient's episodes use. */
export interface EpisodeSection {
  id: number;
  label: string | null;
}
