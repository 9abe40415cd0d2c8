import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '../document';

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

/** What a request asks of a colour scheme. */
export const COLOR_SCHEMA_FIELDS = `
  id
  baseColor
  textColor
  eventColor
  iconColor
  backgroundColor
  hoverEventColor
  name
`;

export const GET_COLOR_SCHEMAS = gql`
  query getColorSchemas {
    colorSchemas @rest(type: "[ColorSchemas]", path: "/api/color-schemas", kind: "reference") {
      ${COLOR_SCHEMA_FIELDS}
    }
  }
` as TypedDocumentNode<{ colorSchemas: ColorSchema[] | null }>;
