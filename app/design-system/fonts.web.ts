const workSans: string = require('@/assets/fonts/WorkSans-Regular.ttf');

const textFaces: Record<string, string> = {
  Roboto: require('@/assets/fonts/Roboto.ttf'),
  'Roboto-Medium': require('@/assets/fonts/Roboto-Medium.ttf'),
  'Roboto-Bold': require('@/assets/fonts/Roboto-Bold.ttf'),
  'WorkSans-Regular': workSans,
  'WorkSans-SemiBold': require('@/assets/fonts/WorkSans-SemiBold.ttf'),
  WorkSans: workSans,
};

const iconFaces: Record<string, string> = {
  'qv-iconography': require('@/assets/fonts/qv-iconography.ttf'),
  'mobile-ui-kit-icons': require('@/assets/fonts/mobile-ui-kit-icons.ttf'),
};

// Fetched at once; the browser fetches the others when a text first asks for them.
const firstPicture = ['Roboto', 'Roboto-Medium', 'WorkSans-SemiBold', 'qv-iconography'];

/**
 * Makes the fonts known to the browser. No need to wait for the promise: until its font is
 * there, a text shows in the system's, and an icon stays blank instead of showing a box.
 */
export async function loadFonts(): Promise<void> {
  const faces = [...register(textFaces, 'swap'), ...register(iconFaces, 'block')];
  const early = faces.filter(({ family }) => firstPicture.includes(family));
  await Promise.allSettled(early.map((face) => face.load()));
}

function register(files: Record<string, string>, display: FontDisplay): FontFace[] {
  return Object.entries(files).map(([family, file]) => {
    const face = new FontFace(family, `url(${file})`, { display });
    document.fonts.add(face);
    return face;
  });
}
