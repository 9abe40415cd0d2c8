/*
 * Declares the events of the AI assistant in the doctors' app, from the first modal through
 * recording to the summary, which can be added to an episode or deleted.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by all the actions here; none overrides it.
 */
const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'DAPP_AI_ASSISTANT',
  description: "The AI-assistant flow of the doctors' app.",
  actions: {
    showInitialModal: { name: 'show_initial_modal', tools },
    openRecorderTool: { name: 'open_recorder_tool', tools },
    closeRecorderTool: { name: 'close_recorder_tool', tools },
    finishRecording: { name: 'finish_recording', tools },
    viewSummaryInstructions: { name: 'view_summary_instr', tools },
    addToEpisode: { name: 'add_to_episode', tools },
    startAIAssistant: { name: 'start_ai_assistant', tools },
    deleteSummary: { name: 'delete_summary', tools },
    aiAssistantFromEpisode: { name: 'ai_assistant_from_episode', tools },
  },
} satisfies TrackingCategoryDefinition;
