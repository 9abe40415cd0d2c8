import { atom } from 'jotai';

/** Raised when a guided flow ends: the tab bar then points the way back to the guide. */
export const showGoBackTooltipAtom = atom(false);
/** The guide leads the user to the first visit. */
export const showCreateVisitGuideAtom = atom(false);
/** Raised once that visit is saved; the calendar then shows its sheet. */
export const showFirstVisitSheetAtom = atom(false);
/** The guide leads the user to the first patient. */
export const showCreatePatientGuideAtom = atom(false);
/** Raised once that patient is saved; the patient's page then shows its sheet. */
export const showNewPatientSheetAtom = atom(false);
