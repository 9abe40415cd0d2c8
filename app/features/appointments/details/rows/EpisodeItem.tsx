/*
 * Gives the clinical episode of a visit a section header of its own and one row with its date,
 * which opens the episode when pressed. The header is rendered here, so it goes away together with
 * the row.
 */
import { ListSectionHeader } from '@/components/list/ListSectionHeader';
import { calendar } from '@/core/dates';
import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_EPISODE_DETAIL } from '@/navigation/screens/records';

import { DetailsItem } from './DetailsItem';

interface EpisodeItemProps {
  episode?: { id: number; date: string };
  patientId?: number;
}

export function EpisodeItem({ episode, patientId }: EpisodeItemProps) {
  // The episode's screen is opened with both ids, so without either of them there is no row that
  // would lead nowhere.
  if (!episode || !patientId) return null;
  return (
    <>
      <ListSectionHeader>
        {loc.t('revidorida_mobile_information_about_the_visit_clinical_episode')}
      </ListSectionHeader>
      <DetailsItem
        icon="content-resume"
        title={loc.t('ehr_mobile_visits_tab_episode_tag')}
        lines={[calendar(episode.date)]}
        hasDivider={false}
        renderRight={<QvIcon name={QvIcons.CaretCaretRight} />}
        onPress={() =>
          openScreenWithPush(SCREEN_KEY_EPISODE_DETAIL, { episodeId: episode.id, patientId })
        }
        testID="episode-list"
      />
    </>
  );
}
