/*
 * Draws a referral in whatever state its request is, and calls its children only with one that was
 * found.
 */
import type { ReactNode } from 'react';

import { FetchedView } from '@/components/fetched/FetchedView';
import type { Fetched } from '@/components/fetched/fetched';

import { MessageWell, WidgetError, WidgetLoading } from '../MessageWell';

interface ReferralCardProps<Referral> {
  /**
   * Undefined means that the message has no token, not that the answer is on its way. There is
   * nothing to ask again, so that error has no refresh.
   */
  referral?: Fetched<Referral>;
  isOwn: boolean;
  children: (referral: Referral) => ReactNode;
}

export function ReferralCard<Referral>({ referral, isOwn, children }: ReferralCardProps<Referral>) {
  if (!referral) return <WidgetError isOwn={isOwn} />;
  return (
    <FetchedView
      fetched={referral}
      skeleton={<WidgetLoading isOwn={isOwn} />}
      failed={<WidgetError isOwn={isOwn} onRefresh={referral.refresh} />}
    >
      {(found) => <MessageWell isOwn={isOwn}>{children(found)}</MessageWell>}
    </FetchedView>
  );
}
