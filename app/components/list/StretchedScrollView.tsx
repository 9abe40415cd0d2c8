/*
 * A scroll view that fills its parent and builds its own refresh control, which is why callers
 * can't pass one. Without `onRefresh` there is no control, so `loading` then shows nothing.
 */
import { RefreshControl, ScrollView, type ScrollViewProps } from 'react-native';

interface StretchedScrollViewProps extends Omit<ScrollViewProps, 'refreshControl'> {
  /** Shows the refresh indicator. */
  loading?: boolean;
  /** Makes the content refresh when pulled down. */
  onRefresh?: () => void;
}

export function StretchedScrollView({
  loading = false,
  onRefresh,
  testID = 'stretched-scroll-view',
  style,
  ...rest
}: StretchedScrollViewProps) {
  return (
    <ScrollView
      {...rest}
      style={[{ flex: 1 }, style]}
      testID={testID}
      refreshControl={
        onRefresh && <RefreshControl refreshing={loading} onRefresh={() => onRefresh()} />
      }
    />
  );
}
