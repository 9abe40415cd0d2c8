/*
 * Shows the camera for a QR login, or what stands in its way. useReadQr supplies both the state
 * and the handler for a code that is read; Reader turns each state into its own view. The header
 * stays outside Reader, so the user can go back in every state, also while the permission is being
 * asked for or a login is running.
 */
import { StyleSheet, View } from 'react-native';

import { QvSpinner } from '@/components/QvSpinner';
import { SettingsButton } from '@/components/SettingsButton';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { ScreenTitle } from '@/design-system/headers/ScreenTitle';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import { CameraPreview } from '@/platform/CameraPreview';

import { ScanWindow } from './ScanWindow';
import { useReadQr } from './useReadQr';

/** Logs in with the code that the web account shows, without a password. */
export function ReadQRScreen() {
  return (
    <Background>
      <QvHeader
        align="left"
        safeArea
        onGoBack={popScreen}
        renderContent={<ScreenTitle>{loc.t('qr_section_mobile_scan_title')}</ScreenTitle>}
      />
      <Reader />
    </Background>
  );
}

function Reader() {
  const { state, onQrCode } = useReadQr();
  switch (state) {
    // While busy, the spinner takes the place of the camera preview, so the preview is unmounted
    // and reads no further codes.
    case 'asking':
    case 'busy':
      return <QvSpinner />;
    case 'missing':
      return <Problem text="Can't use the camera in the simulator" />;
    case 'denied':
      return (
        <View style={styles.refusal}>
          <Problem text={loc.t('qr_section_mobile_error_no_camera_access')} />
          <SettingsButton />
        </View>
      );
    // The preview fills the space under the instructions, and ScanWindow comes after it in the
    // same view so that it is drawn on top.
    case 'granted':
      return (
        <>
          <Instructions />
          <View style={styles.fill}>
            <CameraPreview side="back" onQrCode={onQrCode} style={StyleSheet.absoluteFill} />
            <ScanWindow />
          </View>
        </>
      );
  }
}

const Problem = ({ text }: { text: string }) => (
  <QvText align="center" color="red" style={styles.text}>
    {text}
  </QvText>
);

/**
 * The icon sits inside the text and flows with it as a word would; the no-break space keeps a gap
 * before the second part without allowing a line break there.
 */
const Instructions = () => (
  <QvText type={textTypes.body.smallRegular} color="gray600" style={styles.text}>
    {loc.t('qr_section_mobile_scan_descr1')}
    <QvIcon name={QvIcons.HumanUserFilled} size="xs" color="gray600" />
    {`\u00a0${loc.t('qr_section_mobile_scan_descr2')}`}
  </QvText>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  refusal: { alignItems: 'center' },
  text: { padding: 16 },
});
