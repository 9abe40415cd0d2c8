import { StyleSheet, View } from 'react-native';

import { SectionList } from './SectionList';
import { useSlotsAgenda } from './useSlotsAgenda';
import { WeekSelector } from './WeekSelector';

interface AgendaProps {
  /** The header's refresh is under way. */
  isLoading: boolean;
  showAllEvents: boolean;
}

export function Agenda({ isLoading, showAllEvents }: AgendaProps) {
  const agenda = useSlotsAgenda({ showAllEvents });
  return (
    <View style={styles.agenda}>
      <WeekSelector />
      <SectionList
        {...agenda}
        isRefreshing={agenda.isRefreshing || isLoading}
        isAllEventsView={showAllEvents}
      />
    </View>
  );
}

const styles = StyleSheet.create({ agenda: { flex: 1 } });
