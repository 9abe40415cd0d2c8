/*
 * Shows a visit's comments as one row of the details; null and an empty string alike leave the row
 * out.
 */
import { ListItemTitle } from '@/design-system/list/listItemTexts';

import { DetailsItem } from './DetailsItem';

export function CommentsItem({ comments }: { comments: string | null }) {
  if (!comments) return null;
  return (
    <DetailsItem icon="content-bubble-chat" testID="comment-section">
      <ListItemTitle color="gray600" numberOfLines={undefined}>
        {comments}
      </ListItemTitle>
    </DetailsItem>
  );
}
