/*
 * Decides which tabs a patient's page offers and in what order. Each entry carries its label, its
 * tracking event and the component to show, which receives the same `PatientTabProps` in every
 * tab. Feature flags and the user's permission switch single entries off, so the list can change
 * while the page is open.
 */
import type { ComponentType } from 'react';

import { loc } from '@/core/localisation';
import { EpisodesTab } from '@/features/records/shared/EpisodesTab';
import { VisitsTab } from '@/features/records/shared/VisitsTab';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import type { Patient } from '@/store/patients/types';
import type { ActionKey } from '@/tracking-plan';

import { DataTab } from './data/DataTab';
import { FilesTab } from './files/FilesTab';
import { getFilesTitle, usePatientFiles } from './files/usePatientFiles';
import { OverviewTab } from './overview/OverviewTab';
import { useCanSeeBackground } from './useCanSeeBackground';

export interface PatientTabProps {
  patient: Patient;
  refresh: () => void;
  isRefreshing: boolean;
  /** The visit that the user came from. */
  eventId?: number;
}

/**
 * `key` must be unique: `PatientTabs` counts visits by it, and the layouts start the tabs over
 * when the joined keys change.
 */
export interface PatientTab {
  key: string;
  /** Sent when its label is pressed. */
  event: ActionKey<'ehrPatientProfile'>;
  title: string;
  Content: ComponentType<PatientTabProps>;
  /**
   * Left out means shown; only an explicit `false` hides the tab.
   */
  isShown?: boolean;
}

/** The tabs of the patient's page; the first one stands beside the others where there is room. */
export function usePatientTabs(patientId = 0): PatientTab[] {
  const hasFiles = useUnleashFeatureToggle(UNLEASH_REGISTRY.DisplayPatientFiles);
  // Called whatever the flag says, as hooks must be; the missing id or the disabled flag is passed
  // in instead.
  const files = usePatientFiles(patientId, !patientId || !hasFiles);
  const canSeeEpisodes = useCanSeeBackground();
  // The overview has to stay first and unconditional, because `TwoColumnLayout` cuts off the first
  // entry unseen. The files title counts 0 until the files have arrived.
  const tabs: PatientTab[] = [
    {
      key: 'patient',
      event: 'overviewTab',
      title: loc.t('paciente', { count: 1 }),
      Content: OverviewTab,
    },
    {
      key: 'episodes',
      event: 'episodesTab',
      title: loc.t('ehr_patient_page_episodes_tab'),
      Content: EpisodesTab,
      isShown: canSeeEpisodes,
    },
    {
      key: 'visitHistory',
      event: 'visitHistoryTab',
      title: loc.t('historial_de_visitas'),
      Content: VisitsTab,
    },
    {
      key: 'patientData',
      event: 'patientDataTab',
      title: loc.t('pms_patient_data'),
      Content: DataTab,
    },
    {
      key: 'files',
      event: 'filesTab',
      title: getFilesTitle(files.data?.length ?? 0),
      Content: FilesTab,
      isShown: hasFiles,
    },
  ];
  // With the files flag off and no right to see episodes, three remain: `patient`, `visitHistory`
  // and `patientData`.
  return tabs.filter(({ isShown = true }) => isShown);
}
