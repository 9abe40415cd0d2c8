/*
 * Shows the version and passes each press on it to handleVersionPress, with no change of opacity
 * to give the switch away. The count lives in a ref, so counting causes no render. The flag and
 * its setter belong to the parent, which renders anew once a full run of presses has flipped the
 * flag.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { useAppVersion } from '@/core/appVersion';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';
import { getTestID } from '@/design-system/utilities';

import { handleVersionPress } from './versionPress';

interface VersionComponentProps {
  showDeveloperOptions: boolean;
  setShowDeveloperOptions: (isShown: boolean) => void;
}

/** The app's version, and the hidden switch of the developer options. */
export function VersionComponent(props: VersionComponentProps) {
  const versionPressCountRef = useRef(0);
  return (
    <View style={{ alignItems: 'center' }}>
      <Touchable
        {...getTestID('app-version-text')}
        activeOpacity={1}
        onPress={() => handleVersionPress({ versionPressCountRef, ...props })}
      >
        <AppVersionText />
      </Touchable>
      <QvSpacer />
    </View>
  );
}

/**
 * Reads the version here and not in the parent, so that its arrival renders this text alone.
 */
function AppVersionText() {
  const { appVersion } = useAppVersion();
  return (
    <QvText type={textTypes.body.xSmallRegular} align="center" color="gray500">
      {`v.${appVersion}`}
    </QvText>
  );
}
