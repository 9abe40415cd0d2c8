/*
 * Declares the events of the getting-started checklist: showing, starting and closing it, viewing
 * tasks and sub-tasks, and acting on them. Every event carries doctor_id, and the events deeper in
 * the list add the names needed to place them.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * One object serves all the actions, so a flag cannot be changed for a single event without giving
 * that event its own object.
 */
const tools = { ga: true };

/**
 * task_view names only the task, while the sub-task, completion and call-to-action events carry
 * both task_name and sub_task_name, so a sub-task is identified together with its parent.
 */
export default {
  name: 'DOCTOR_ONBOARDING_CHECK_LIST',
  description: 'The getting-started checklist of new doctors.',
  actions: {
    tasklistDisplayed: {
      name: 'tasklist_displayed',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    clickStartTaskList: {
      name: 'click_start_task_list',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    overviewView: {
      name: 'overview_view',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    closeTaskList: {
      name: 'close_task_list',
      properties: {
        doctor_id: { type: 'number' },
        reason: { type: 'string', description: 'why the list was closed' },
      },
      tools,
    },
    redirectToVideoTutorial: {
      name: 'redirect_to_video_tutorial',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    taskView: {
      name: 'task_view',
      properties: {
        doctor_id: { type: 'number' },
        task_name: { type: 'string' },
      },
      tools,
    },
    subTaskView: {
      name: 'sub_task_view',
      properties: {
        doctor_id: { type: 'number' },
        task_name: { type: 'string' },
        sub_task_name: { type: 'string' },
      },
      tools,
    },
    markAsComplete: {
      name: 'mark_as_complete',
      properties: {
        doctor_id: { type: 'number' },
        task_name: { type: 'string' },
        sub_task_name: { type: 'string' },
      },
      tools,
    },
    ctaExecuted: {
      name: 'cta_executed',
      properties: {
        doctor_id: { type: 'number' },
        task_name: { type: 'string' },
        sub_task_name: { type: 'string' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;
