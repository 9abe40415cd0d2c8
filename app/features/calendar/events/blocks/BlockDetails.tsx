/*
 * Joins the block's query and deletion to the shared event view, handing the deletion over as the
 * header's delete action.
 */
import { EventDetails } from '../details/EventDetails';
import { type BlockDetailsProps, useBlockDetails } from './useBlockDetails';

export function BlockDetails(props: BlockDetailsProps) {
  const { deleteBlock, ...details } = useBlockDetails(props);
  return <EventDetails {...details} onPressDelete={deleteBlock} />;
}
