/*
 * Draws one picture from its attributes, at first in a placeholder box and then in its own
 * proportions once Image.getSize has reported them. The effect fills the size state for the
 * current src, and the render joins that size with the requested width.
 */
import { useEffect, useState } from 'react';
import { type DimensionValue, Image, StyleSheet } from 'react-native';

import { palette } from '@/design-system/palette';

/** As wide as it was made, or as there is room. One that can't be loaded keeps its place. */
export function HtmlPicture({ attributes }: { attributes: Record<string, string> }) {
  const { src, alt, width } = attributes;
  const [size, setSize] = useState<{ width: number; height: number }>();

  useEffect(() => {
    if (!src) return undefined;
    // An answer that comes after unmounting or after src has changed is dropped, so that an old
    // picture's size can't replace the new one's.
    let isShown = true;
    const take = (width: number, height: number) => isShown && setSize({ width, height });
    Image.getSize(src, take, () => undefined);
    return () => {
      isShown = false;
    };
  }, [src]);

  // A percentage passes through as text and "120px" becomes 120. A missing width gives NaN, which
  // is falsy, so the measured width takes its place below.
  const wanted = width?.endsWith('%')
    ? (width as DimensionValue)
    : Number.parseInt(width ?? '', 10);
  // Undefined until the size is known, and after a failure too, so the 96 wide box with its ratio
  // of 2 stays.
  const shape = size && { width: wanted || size.width, aspectRatio: size.width / size.height };
  return (
    <Image
      accessible
      accessibilityRole="image"
      accessibilityLabel={alt}
      source={{ uri: src }}
      resizeMode="contain"
      style={[styles.picture, shape]}
    />
  );
}

const styles = StyleSheet.create({
  picture: {
    width: 96,
    height: undefined,
    minHeight: 24,
    aspectRatio: 2,
    maxWidth: '100%',
    marginVertical: 4,
    backgroundColor: palette.gray200,
  },
});
