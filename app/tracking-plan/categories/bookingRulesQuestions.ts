/*
 * Lists the events for managing booking questions and for reading the answers, four of them with
 * typed properties and all with the same tool flags.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true };

/**
 * Keys and event names differ for the answer events: answersViewAnswersClicked is sent under the
 * name 'view_answers_clicked', so a search by one will not find the other. The property
 * '3_seconds_passed' must stay quoted, since an identifier cannot begin with a digit.
 */
export default {
  name: 'BookingQuestions',
  description:
    'The flow of adding, changing and deleting the questions that patients answer while booking.',
  actions: {
    questionsOpened: { name: 'questions_opened', tools },
    addQuestionClicked: {
      name: 'add_question_clicked',
      properties: {
        first_time: { type: 'boolean' },
      },
      tools,
    },
    allCalendarsSelected: { name: 'all_calendars_selected', tools },
    changesSaved: {
      name: 'changes_saved',
      properties: {
        question_name: {
          type: 'string',
          values: ['personal_id', 'birth_date', 'visit_reason', 'symptoms', 'medical_history'],
        },
      },
      tools,
    },
    questionsRemoved: { name: 'questions_removed', tools },
    answersViewAnswersClicked: {
      name: 'view_answers_clicked',
      properties: {
        appointment_id: { type: 'number' },
      },
      tools,
    },
    answersAnswersShown: {
      name: 'answers_shown',
      properties: {
        answers_buttons_shown: { type: 'boolean' },
        '3_seconds_passed': { type: 'boolean' },
      },
      tools,
    },
    answersEnoughInfoClicked: { name: 'enough_info_clicked', tools },
    answersNeedMoreInfoClicked: { name: 'need_more_info_clicked', tools },
  },
} satisfies TrackingCategoryDefinition;
