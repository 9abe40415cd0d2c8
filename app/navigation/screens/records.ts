/*
 * Names the screens for clinical episodes and the AI assistant, and types what each is opened
 * with.
 */
import type { NoParams } from '../params';

export const SCREEN_KEY_EPISODE_CREATE = 'episodeCreate';
export const SCREEN_KEY_EPISODE_DETAIL = 'episodeDetail';
export const AI_ASSISTANT_MODAL_SCREEN_KEY = 'aiAssistantModalScreen';
export const AI_ASSISTANT_RECORDER_SCREEN_KEY = 'aiAssistantRecorderScreen';
export const AI_ASSISTANT_SUMMARY_SCREEN_KEY = 'aiAssistantSummaryScreen';

export interface RecordScreens {
  /** A new episode, of a visit when it names one, or an existing one by `ehrId`. */
  [SCREEN_KEY_EPISODE_CREATE]: { patientId: number; eventId?: number; ehrId?: number };
  /**
   * Both ids are required here; creating an episode needs only the patient's.
   */
  [SCREEN_KEY_EPISODE_DETAIL]: { patientId: number; episodeId: number; appointmentId?: number };
  [AI_ASSISTANT_MODAL_SCREEN_KEY]: NoParams;
  [AI_ASSISTANT_RECORDER_SCREEN_KEY]: {
    recorderUrl: string;
    /**
     * The recorder reports its end through this callback, and the boolean tells the opener whether
     * the summary should follow.
     */
    onGoBack: (shouldNavigateToSummary: boolean) => void;
  };
  [AI_ASSISTANT_SUMMARY_SCREEN_KEY]: {
    patientId: number;
    episodeId: number;
    patientFullName?: string;
  };
}
