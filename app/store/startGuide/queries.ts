import { gql, type TypedDocumentNode } from '@apollo/client';

export interface GuideSteps {
  userGuideSteps: unknown[] | null;
  data: { showPrize?: boolean } | null;
}

export const GET_GUIDE_STEPS = gql`
  query getGuideSteps($currentDate: String!) {
    guideSteps(currentDate: $currentDate)
      @rest(
        type: "GuideSteps"
        path: "/api/startGuide/steps?currentDate={args.currentDate}"
        method: "GET"
        kind: "uncached"
      ) {
      userGuideSteps
      data
    }
  }
` as TypedDocumentNode<{ guideSteps: GuideSteps | null }, { currentDate: string }>;
