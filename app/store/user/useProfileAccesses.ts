import { useQuery } from '../hooks/queries';
import { GET_PROFILE } from './queries';

/** The account's access switches, as the server numbers them. */
const ACCESS_SCOPES = {
  PATIENTS: 0,
  MESSAGES: 1,
  DASHBOARD: 2,
  REPORT: 3,
  REPORT_DAILY: 4,
  INVOICES: 5,
  CAMPAIGNS: 6,
  SETTINGS: 7,
} as const;

/** A scope that the profile doesn't list is open; until the profile is there, all are closed. */
export function useProfileAccesses() {
  const { data, loading } = useQuery(GET_PROFILE);
  const accesses = data?.getProfile?.userAccesses ?? [];
  const hasAccess = (scope?: number) =>
    accesses.find(({ accessId }) => accessId === scope)?.enabled ?? !loading;
  return {
    hasAccessToPatients: hasAccess(ACCESS_SCOPES.PATIENTS),
    hasAccessToMessages: hasAccess(ACCESS_SCOPES.MESSAGES),
    hasAccessToDashboard: hasAccess(ACCESS_SCOPES.DASHBOARD),
    hasAccessToReport: hasAccess(ACCESS_SCOPES.REPORT),
    hasAccessToReportDaily: hasAccess(ACCESS_SCOPES.REPORT_DAILY),
    hasAccessToInvoices: hasAccess(ACCESS_SCOPES.INVOICES),
    hasAccessToCampaigns: hasAccess(ACCESS_SCOPES.CAMPAIGNS),
    hasAccessToSettings: hasAccess(ACCESS_SCOPES.SETTINGS),
    hasAccessToAgenda: !loading,
    loading,
  };
}
