/*
 * Describes two reads, the steps of the start guide for a given date and the link for opinions,
 * and types the answer of the first. A step's progress comes as a number that is to be compared
 * with `STATUS`.
 */
import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

/**
 * `GuideStep.status` is a plain number, so the compiler doesn't rule out a value outside 0 to 3.
 */
export const STATUS = { isLocked: 0, isTodo: 1, isInProgress: 2, isCompleted: 3 } as const;

export interface GuideStep {
  name: string;
  /** One of `STATUS`. */
  status: number;
}

export interface GuideSteps {
  /**
   * Null separately from `data`, so the presence of one says nothing about the other.
   */
  userGuideSteps: GuideStep[] | null;
  data: {
    hasWorkPeriods?: boolean;
    /** Has no working hours yet. */
    unconfiguredAddress?: { address?: string | null } | null;
    /** The server alone unlocks it. */
    showPrize?: boolean;
  } | null;
}

/**
 * `userGuideSteps` and `data` are selected without subfields although they hold objects. Their
 * inner shape therefore stands only in `GuideSteps`, and the document doesn't show when it
 * changes.
 */
export const GET_GUIDE_STEPS = gql`
  query getGuideSteps($currentDate: String!) {
    guideSteps(currentDate: $currentDate)
      @rest(
        type: "GuideSteps"
        path: "/api/startGuide/steps?currentDate={args.currentDate}"
        method: "GET"
        kind: "uncached"
        about: "visits patients schedules"
      ) {
      userGuideSteps
      data
    }
  }
` as TypedDocumentNode<{ guideSteps: GuideSteps | null }, { currentDate: string }>;

/** Where patients leave an opinion on the doctor. */
export const GET_SHARE_OPINION_LINK = gql`
  query getShareOpinionUrl {
    shareOpinionUrl
      @rest(
        type: "ShareOpinionUrl"
        path: "/api/profile/opinion-url"
        nullable: true
        kind: "uncached"
      ) {
      profileUrl
    }
  }
` as TypedDocumentNode<{ shareOpinionUrl: { profileUrl: string | null } | null }>;
