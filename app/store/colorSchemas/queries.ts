import { gql, type TypedDocumentNode } from '@apollo/client';

/** The colours in which a schedule or a service is drawn. */
export interface ColorSchema {
  id: number;
  baseColor: string;
  textColor: string;
  eventColor: string;
  iconColor: string;
  backgroundColor: string;
  hoverEventColor: string;
  name: string;
}

export const GET_COLOR_SCHEMAS = gql`
  query getColorSchemas {
    colorSchemas @rest(type: "[ColorSchemas]", path: "/api/color-schemas") {
      id
      baseColor
      textColor
      eventColor
      iconColor
      backgroundColor
      hoverEventColor
      name
    }
  }
` as TypedDocumentNode<{ colorSchemas: ColorSchema[] | null }>;
