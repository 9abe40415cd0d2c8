/*
 * Shows a round photo with a spinner while it loads and, if wanted, a dot for being online.
 * Without a photo, or after it failed, `SimpleAvatar` shows the text in its place. Both events of
 * the image feed the state that decides between the two.
 */
import { useState } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageProps,
  type ImageSourcePropType,
  StyleSheet,
  View,
} from 'react-native';

import { palette } from '../palette';
import { AVATAR_BORDER, getSize } from './avatarSizes';
import { SimpleAvatar, type SimpleAvatarProps } from './SimpleAvatar';

export interface PhotoAvatarProps extends Omit<ImageProps, 'source'>, SimpleAvatarProps {
  uri?: string;
  /** Wins over `uri`. */
  source?: ImageSourcePropType;
  hasOnlineBadge?: boolean;
  isOnline?: boolean;
}

/** A round photo. One that fails to load leaves the `text`, when there is one. */
export function PhotoAvatar({
  uri,
  source = uri ? { uri } : undefined,
  size = 'md',
  text,
  color,
  hasOnlineBadge = false,
  isOnline = false,
  style,
  onLoadEnd,
  onError,
  ...rest
}: PhotoAvatarProps) {
  // True from the start even without a photo, which is why the spinner also asks for a source.
  const [isLoading, setIsLoading] = useState(true);
  // `source` may be a new object on each render, so sources are compared by their content as text.
  const address = JSON.stringify(source);
  const [failedAddress, setFailedAddress] = useState<string>();
  // The failure belongs to one source: after `{"uri":"a"}` failed, a change to `{"uri":"b"}` no
  // longer matches, and the image is tried again.
  const isMissing = !source || failedAddress === address;

  const { avatar, badge } = getSize(size);
  const box = { width: avatar, height: avatar };
  const dot = {
    width: badge,
    height: badge,
    borderRadius: badge / 2,
    backgroundColor: isOnline ? palette.turquoise : palette.gray500,
  };

  // Without a `text`, the image stays in place even when it is missing or failed. The caller's
  // `style` reaches the image only, not the text avatar.
  return (
    <View style={box}>
      {text && isMissing ? (
        <SimpleAvatar size={size} color={color} text={text} />
      ) : (
        <Image
          {...rest}
          testID="uikit-avatar-image"
          source={source}
          onLoadEnd={() => {
            setIsLoading(false);
            onLoadEnd?.();
          }}
          onError={(event) => {
            // Replaced by the text, the image may not get to report its end.
            setIsLoading(false);
            setFailedAddress(address);
            onError?.(event);
          }}
          style={[box, styles.image, { borderRadius: avatar / 2 }, style]}
        />
      )}
      {isLoading && source && (
        <View style={styles.spinner}>
          <ActivityIndicator />
        </View>
      )}
      {hasOnlineBadge && <View testID="uikit-avatar-image-badge" style={[styles.dot, dot]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  image: { borderWidth: 1, borderColor: AVATAR_BORDER },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  dot: { position: 'absolute', right: 0, bottom: 0, borderWidth: 2, borderColor: palette.white },
});
