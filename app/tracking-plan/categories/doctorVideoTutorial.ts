/*
 * Declares the events of the tutorial videos, from visiting the library to opening the player,
 * playing, stopping, finishing and leaving. Every event carries doctor_id, and the player events
 * add the video and its category.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by all the actions; it states ga and says nothing of the other tools.
 */
const tools = { ga: true };

/**
 * Properties grow with the step: the library visit has only doctor_id, opening the player adds
 * video_key and category_key, and the play, stop, finish and exit events add video_time as well.
 * Only the exit event has leaving_reason. A video stopped at position 40 is thus described by its
 * two keys and video_time 40.
 */
export default {
  name: 'DOCTOR_VIDEO_TUTORIAL',
  description: "The product's tutorial videos.",
  actions: {
    visitVideoLibrary: {
      name: 'visit_video_library',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    visitVideoPlayer: {
      name: 'visit_video_player',
      properties: {
        doctor_id: { type: 'number' },
        video_key: { type: 'string' },
        category_key: { type: 'string', description: "the key of the video's category" },
      },
      tools,
    },
    exitVideoPlayer: {
      name: 'exit_video_player',
      properties: {
        doctor_id: { type: 'number' },
        video_key: { type: 'string' },
        category_key: { type: 'string', description: "the key of the video's category" },
        video_time: { type: 'number', description: 'the current playback position' },
        leaving_reason: { type: 'string' },
      },
      tools,
    },
    playVideoTutorial: {
      name: 'play_video_tutorial',
      properties: {
        doctor_id: { type: 'number' },
        video_key: { type: 'string' },
        category_key: { type: 'string', description: "the key of the video's category" },
        video_time: { type: 'number', description: 'the current playback position' },
      },
      tools,
    },
    stopVideoTutorial: {
      name: 'stop_video_tutorial',
      properties: {
        doctor_id: { type: 'number' },
        video_key: { type: 'string' },
        category_key: { type: 'string', description: "the key of the video's category" },
        video_time: { type: 'number', description: 'the current playback position' },
      },
      tools,
    },
    finishVideoTutorial: {
      name: 'finish_video_tutorial',
      properties: {
        doctor_id: { type: 'number' },
        video_key: { type: 'string' },
        category_key: { type: 'string', description: "the key of the video's category" },
        video_time: { type: 'number', description: 'the current playback position' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
