/*
 * Logs in with the token of a QR code that is pasted as text, for devices without a usable camera.
 * The text goes to the handler of barcode reads, labelled with a QR type as a scan would be.
 */
import { useState } from 'react';

import { handleBarCodeRead, QR_CODE_TYPES } from '@/auth/qrLogin/handleBarCodeRead';
import { PROVIDER_KEYS } from '@/auth/session/providers';
import { useAuth } from '@/auth/session/useAuth';
import { QvSpinner } from '@/components/QvSpinner';
import { QvInputField } from '@/design-system/fields/QvInputField';
import { QvButton } from '@/design-system/QvButton';

import { Section } from './Section';

export function QrCodeTokenLogin() {
  const { loginAction, loading } = useAuth(PROVIDER_KEYS.ssoQRCodeProvider);
  const [isLoading, setIsLoading] = useState(false);
  const [data, setData] = useState('');
  // The spinner replaces the whole form, so the button can't be pressed again during a login. The
  // pasted text survives, as its state belongs to this component.
  if (loading || isLoading) return <QvSpinner full={false} />;

  const logIn = handleBarCodeRead({ loginAction, isLoading, setIsLoading });
  return (
    <Section
      title="Manual QR login"
      description="Paste the token from the SaaS login QR code to login. This is useful when using the app in the simulator."
    >
      <QvInputField
        label="Qr code token"
        value={data}
        onChangeText={setData}
        autoCapitalize="none"
        autoCorrect={false}
      />
      <QvButton variant="primary" onPress={() => logIn({ data, type: QR_CODE_TYPES.ISO })}>
        Login with QR
      </QvButton>
    </Section>
  );
}
