/*
 * Defines the review filters as the user picks them, and turns them into a request, a count and
 * address labels.
 */
import { loc, type TranslationKey } from '@/core/localisation';
import type { ReviewAddress, ReviewFilters } from '@/store/reviews/types';

/**
 * An entry without answered asks for no restriction, which differs from false: that asks for
 * unanswered reviews.
 */
export const REPLY_STATUSES: { key: string; label: TranslationKey; answered?: boolean }[] = [
  { key: 'all', label: 'qvw_all_todo' },
  { key: 'replied', label: 'qvw_answered_todo', answered: true },
  { key: 'not_replied', label: 'qvw_unanswered_todo', answered: false },
];

/** As the filters sheet shows them. */
export interface ChosenFilters {
  addressIds: number[];
  status: string;
}

export const NO_FILTERS: ChosenFilters = { addressIds: [], status: 'all' };

/**
 * 'not_replied' gives answered false; 'all', or an unknown status, gives undefined.
 */
export const toRequest = ({ addressIds, status }: ChosenFilters): ReviewFilters => ({
  addressIds,
  answered: REPLY_STATUSES.find(({ key }) => key === status)?.answered,
});

/**
 * Counts kinds of filter, not values: three addresses with status 'all' give 1.
 */
export const countFilters = ({ addressIds, status }: ChosenFilters) =>
  Number(addressIds.length > 0) + Number(status !== 'all');

/**
 * Empty parts are dropped first, so a lone city has no dash.
 */
export const getAddressLabel = ({ is_online_only, name, street, city }: ReviewAddress) =>
  is_online_only
    ? `${name ?? ''} (${loc.t('mobile_app_search_online')})`
    : [street, city].filter(Boolean).join(' - ');
