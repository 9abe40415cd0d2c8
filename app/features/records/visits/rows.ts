import { isSameDay } from '@/core/dates';
import { loc } from '@/core/localisation';
import type { PatientVisit } from '@/store/patients/visitTypes';

/** A line of the history: a visit, or the word that there is none today. */
export interface VisitRow {
  id: string;
  section: string;
  visit?: PatientVisit;
}

const toRow = (section: string) => (visit: PatientVisit) => ({
  id: `visit ${visit.id}`,
  section,
  visit,
});

/** The next visit, those of today, and all before; `past` comes with the newest first. */
export function listVisitRows(
  next: readonly PatientVisit[],
  past: readonly PatientVisit[],
  today: Date,
): VisitRow[] {
  const isToday = ({ startDateTime }: PatientVisit) =>
    Boolean(startDateTime && isSameDay(startDateTime, today));
  const firstBefore = past.findIndex((visit) => !isToday(visit));
  const ofToday = firstBefore < 0 ? past : past.slice(0, firstBefore);
  const noneToday = next.some(isToday) ? [] : [{ id: 'none today', section: loc.t('hoy') }];
  return [
    ...next.map(toRow(loc.t('ehr_mobile_visits_tab_next_visit'))),
    ...(ofToday.length > 0 ? ofToday.map(toRow(loc.t('hoy'))) : noneToday),
    ...past.slice(ofToday.length).map(toRow(loc.t('historial'))),
  ];
}
