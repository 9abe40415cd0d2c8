import type { DocumentNode } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities/internal';
import type { FieldNode, OperationDefinitionNode } from 'graphql';

import { directive, textArgument } from '../link/shape';

/** How fresh an answer must be, as the `kind` of its document's REST directive says. */
const KINDS = [
  /** Medical and calendar data: the last answer shows while the server is asked, each time. */
  'live',
  /** What seldom changes: asked once, and again after a return to the app or a change of its subject. */
  'reference',
  /** What must never be kept: whoever asks has the answer alone. */
  'uncached',
  /** The client-only fields. */
  'local',
] as const;

export type Kind = (typeof KINDS)[number];

const isKind = (name: string): name is Kind => KINDS.includes(name as Kind);

export function kindOf(document: DocumentNode): Kind {
  const { selectionSet } = getMainDefinition(document) as OperationDefinitionNode;
  const [field] = selectionSet.selections as FieldNode[];
  if (!field || directive(field, 'client')) return 'local';
  const rest = directive(field, 'rest');
  // The marketplace's own documents are all about the account.
  const kind = rest ? (textArgument(rest, 'kind') ?? 'live') : 'reference';
  if (!isKind(kind)) throw new Error(`No kind of data is called "${kind}"`);
  return kind;
}

export const isReference = (document: DocumentNode) => kindOf(document) === 'reference';
