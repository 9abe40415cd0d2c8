/*
 * Decides whether a row stands for the remembered event, by kind and id and, in `isLastEvent`,
 * also by start.
 */
import { isSame } from '@/core/dates';

import type { LastEvent } from './atoms';

/** Ids are unique within one kind of event only. */
export const hasIdOf = (
  event: LastEvent | undefined,
  row: { type: string; id?: number | string | null; externalId?: string },
) => event !== undefined && event.eventType === row.type && event.id === (row.id ?? row.externalId);

/**
 * Since the start counts too, a row that still has a moved event's old hour does not match.
 */
export const isLastEvent = (
  event: LastEvent | undefined,
  row: { type: string; id?: number | string | null; start?: string | null },
) => Boolean(event && row.start && hasIdOf(event, row) && isSame(event.start, row.start));
