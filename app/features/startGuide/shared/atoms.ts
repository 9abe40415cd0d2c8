import { sessionAtom } from '@/core/forgetting';

/** Raised when a guided flow ends: the tab bar then points the way back to the guide. */
export const showGoBackTooltipAtom = sessionAtom(false);
/** The guide leads the user to the first visit. */
export const showCreateVisitGuideAtom = sessionAtom(false);
/** Raised once that visit is saved; the calendar then shows its sheet. */
export const showFirstVisitSheetAtom = sessionAtom(false);
/** The guide leads the user to the first patient. */
export const showCreatePatientGuideAtom = sessionAtom(false);
/** Raised once that patient is saved; the patient's page then shows its sheet. */
export const showNewPatientSheetAtom = sessionAtom(false);
