/*
 * Renders a `FlatList` or a `SectionList` by `type` and passes the properties on, replacing only
 * the content's style. The width limit sits on the content and not on the list, so the scrolling
 * area still spans the whole parent.
 */
import {
  FlatList,
  type FlatListProps,
  SectionList,
  type SectionListProps,
  StyleSheet,
  View,
} from 'react-native';

import { useReadableWidth } from '../layout/useReadableWidth';

/**
 * Leaving `type` out means a flat list; only 'section' selects the other.
 */
export type ListProps<Item, Section> =
  | ({ type?: 'flat' } & FlatListProps<Item>)
  | ({ type: 'section' } & SectionListProps<Item, Section>);

/** A flat or sectioned list, its content centred and readable on a tablet held in landscape. */
export function List<Item, Section = unknown>(props: ListProps<Item, Section>) {
  const maxWidth = useReadableWidth();
  const content = [styles.content, { maxWidth }, props.contentContainerStyle];
  return (
    <View style={styles.fill}>
      {props.type === 'section' ? (
        <SectionList {...props} contentContainerStyle={content} />
      ) : (
        <FlatList {...props} contentContainerStyle={content} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: 16, marginHorizontal: 'auto', width: '100%' },
});
