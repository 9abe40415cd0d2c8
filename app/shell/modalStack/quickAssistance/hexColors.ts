/** "#abc" in full: "#aabbcc". */
function getNormalizedHexColorCode(color = ''): string {
  if (/^#[\da-f]{6}$/i.test(color)) return color;
  if (/^#[\da-f]{3}$/i.test(color)) return color.replace(/[\da-f]/gi, '$&$&');
  throw new Error('The color must be a color hex code');
}

/** The opacity in percent becomes the code's last two digits. */
export function getColorHexWithOpacity({
  color,
  opacity = 100,
}: {
  color: string;
  opacity?: number;
}): string {
  const percent = Math.min(Math.max(opacity, 0), 100);
  const digits = Math.ceil(percent * 2.55)
    .toString(16)
    .padStart(2, '0')
    .toUpperCase();
  return getNormalizedHexColorCode(color) + digits;
}
