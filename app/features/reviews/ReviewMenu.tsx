/*
 * Puts a dot icon beside a review and opens an action sheet from it. Reporting is handed straight
 * to the parent, while deleting passes through remove from useDeletion and then deleteReply, which
 * calls the parent, sends the mutation and shows a toast. The sheet is opened through a ref, so
 * this component holds no open or closed state.
 */
import { useRef } from 'react';

import { trackEvent } from '@/analytics';
import { ActionSheet, type ActionSheetHandle } from '@/components/modal/ActionSheet';
import { useDeletion } from '@/components/saving/useDeletion';
import { loc } from '@/core/localisation';
import { success } from '@/core/logger';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import type { Review } from '@/store/reviews/types';

import { useReplyDeletion } from './useReplyDeletion';

interface ReviewMenuProps {
  review: Review;
  /** Of a clinic's review. */
  facilityId?: string;
  onReport: () => void;
  onDelete: () => void;
}

/** What else can be done about a review: to report it, and to take back the reply. */
export function ReviewMenu({ review, facilityId, onReport, onDelete }: ReviewMenuProps) {
  const menu = useRef<ActionSheetHandle>(null);
  const deleteAnswer = useReplyDeletion(facilityId);
  const { remove } = useDeletion();
  const { opinion_answer: answer } = review;

  async function deleteReply() {
    // Runs before the request, so the parent has already noted the review's place when the
    // deletion changes it.
    onDelete();
    await deleteAnswer(review);
    // Reached only when the deletion resolves: a rejected one is neither tracked nor announced.
    trackEvent('opinions', 'deleteOpinionReply');
    success({ message: loc.t('qvw_opinions_confirm_delete'), asToast: true });
  }

  // Without a reply, or with one that can't be deleted, the sheet holds the report entry alone.
  const actions = [
    {
      title: loc.t('qvw_opinions_actions_report_opinion'),
      destructive: true,
      action: onReport,
    },
    ...(answer?.can_be_deleted
      ? [{ title: loc.t('qvw_opinions_actions_delete'), action: () => remove(deleteReply) }]
      : []),
  ];

  return (
    <>
      <QvIcon
        name={QvIcons.ActionDotMenu}
        accessibilityLabel={loc.t('qvw_opinions_actions_report_opinion')}
        onPress={() => menu.current?.show()}
        testID="review-menu"
      />
      <ActionSheet ref={menu} options={actions} />
    </>
  );
}
