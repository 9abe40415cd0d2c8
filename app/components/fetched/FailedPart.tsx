import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { hideToast } from '@/core/toastChannel';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { useToldFailure } from './useToldFailure';

interface Failed {
  failure: unknown;
  refetch: () => Promise<unknown>;
}

/** What `FailedPart` needs of a request that has failed and has nothing earlier to show. */
export const getFailed = ({
  data,
  error,
  refetch,
}: Pick<Failed, 'refetch'> & { data?: unknown; error?: unknown }): Failed | undefined =>
  error && !data ? { failure: error, refetch } : undefined;

interface FailedPartProps extends Failed {
  /** What is missing, as its field or row calls it. */
  name: string;
}

/** In place of a part of a page that couldn't be fetched: left out, it would pass for none. */
export function FailedPart({ name, failure, refetch }: FailedPartProps) {
  useToldFailure(failure);
  const [isRetrying, setIsRetrying] = useState(false);

  async function retry() {
    setIsRetrying(true);
    hideToast();
    await refetch().catch(tellNetworkFailure);
    setIsRetrying(false);
  }

  return (
    <View style={styles.part} testID="part-failed">
      <QvText type={textTypes.body.smallRegular} color="gray600" style={styles.text}>
        {loc.t('part_not_loaded', { part: name })}
      </QvText>
      <QvLink size="sm" disabled={isRetrying} onPress={retry}>
        {loc.t('try_again_generic')}
      </QvLink>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flexShrink: 1 },
});
