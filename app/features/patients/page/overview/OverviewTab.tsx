/*
 * Puts the overview into a scrolling tab that can be pulled to refresh, for layouts where it is a
 * tab and not a column of its own.
 */
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';

import { TabScrollView } from '../../shared/TabScrollView';
import type { PatientTabProps } from '../tabs';
import { Overview } from './Overview';

export const OverviewTab = ({ patient, refresh, isRefreshing }: PatientTabProps) => (
  <TabScrollView testID="patients-detail-view" onRefresh={refresh} loading={isRefreshing}>
    <ResponsiveContainer noPadding>
      <Overview patient={patient} />
    </ResponsiveContainer>
  </TabScrollView>
);
