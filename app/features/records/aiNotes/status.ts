/** What the server says of a recording. */
export const SUMMARY_STATUS = {
  NOT_INITIALIZED: 'NotInitialized',
  INITIALIZED: 'Initialized',
  RECORDING: 'Recording',
  INTERRUPTED: 'Interrupted',
  RECORDED: 'Recorded',
  TRANSCRIBING: 'Transcribing',
  TRANSCRIBED: 'Transcribed',
  ANALYZING: 'Analyzing',
  ANALYZED: 'Analyzed',
  FAILED: 'Failed',
} as const;

/** What that means for the doctor. */
export const STATUS_TYPES = {
  FINISHED: 'finished',
  PROCESSING: 'processing',
  NOT_STARTED: 'notStarted',
  FAILED: 'failed',
} as const;

export type NotesStatus = (typeof STATUS_TYPES)[keyof typeof STATUS_TYPES];

const statuses: Record<string, NotesStatus> = {
  [SUMMARY_STATUS.NOT_INITIALIZED]: STATUS_TYPES.NOT_STARTED,
  [SUMMARY_STATUS.INITIALIZED]: STATUS_TYPES.NOT_STARTED,
  [SUMMARY_STATUS.RECORDING]: STATUS_TYPES.NOT_STARTED,
  [SUMMARY_STATUS.INTERRUPTED]: STATUS_TYPES.NOT_STARTED,
  [SUMMARY_STATUS.ANALYZED]: STATUS_TYPES.FINISHED,
  [SUMMARY_STATUS.FAILED]: STATUS_TYPES.FAILED,
};

/** Between the end of a recording and its notes the server may name steps that the app doesn't know. */
export const determineRecordingStatus = (
  status: string | null = SUMMARY_STATUS.NOT_INITIALIZED,
): NotesStatus => statuses[status ?? SUMMARY_STATUS.NOT_INITIALIZED] ?? STATUS_TYPES.PROCESSING;
