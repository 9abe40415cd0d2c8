import { useRef } from 'react';

import { trackEvent } from '@/analytics';
import { ActionSheet, type ActionSheetHandle } from '@/components/modal/ActionSheet';
import { useDeletion } from '@/components/saving/useDeletion';
import { loc } from '@/core/localisation';
import { success } from '@/core/logger';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { useMutation } from '@/store';
import { DELETE_OPINION_REPLY, DELETE_OPINION_REPLY_FACILITY } from '@/store/reviews/mutations';
import type { Review } from '@/store/reviews/types';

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
  const { action: deleteOfDoctor } = useMutation(DELETE_OPINION_REPLY);
  const { action: deleteOfClinic } = useMutation(DELETE_OPINION_REPLY_FACILITY);
  const { remove } = useDeletion();
  const { id, opinion_answer: answer } = review;

  async function deleteReply() {
    onDelete();
    const opinionAnswerId = answer?.opinion_answer_id ?? 0;
    if (facilityId) await deleteOfClinic({ variables: { opinionAnswerId, facilityId } });
    else await deleteOfDoctor({ variables: { opinionId: id } });
    trackEvent('opinions', 'deleteOpinionReply');
    success({ message: loc.t('qvw_opinions_confirm_delete'), asToast: true });
  }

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
