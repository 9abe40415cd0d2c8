/*
 * Provides the frame shared by a settings form and by the page shown before its data has come.
 * Page draws the header and background; FormPage adds the save link and a scrolling body, and
 * PendingPage fills the body with the state of a fetch. The caller owns the saving state, which
 * reaches both the link and the fields.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FetchedView } from '@/components/fetched/FetchedView';
import type { Fetched } from '@/components/fetched/fetched';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { KeyboardAwareScrollView } from '@/components/list/KeyboardAwareScrollView';
import { HeaderSaveLink } from '@/components/saving/HeaderSaveLink';
import { Background } from '@/components/views/Background';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { popScreen } from '@/navigation';

interface PageProps {
  title?: string | null;
  subtitle?: string;
  /**
   * Left out, the back button pops the screen; a form can pass its own handler to step in first.
   */
  onGoBack?: () => void;
  saveLink?: ReactNode;
  children: ReactNode;
}

function Page({ title, subtitle, onGoBack = popScreen, saveLink, children }: PageProps) {
  return (
    <Background type="secondary">
      <QvScreenHeader
        safeArea
        align="left"
        title={title ?? ''}
        subtitle={subtitle}
        onGoBack={onGoBack}
        ContentRight={saveLink}
      />
      {children}
    </Background>
  );
}

/**
 * saveLink is left out because FormPage builds it from onSave, isSaving and isSaveDisabled.
 */
interface FormPageProps extends Omit<PageProps, 'saveLink'> {
  onSave: () => void;
  isSaveDisabled?: boolean;
  isSaving: boolean;
  testID?: string;
}

/** A setting with its save link; what is being saved can't be changed meanwhile. */
export function FormPage({
  onSave,
  isSaveDisabled,
  isSaving,
  children,
  testID,
  ...page
}: FormPageProps) {
  // While saving, the fields take no touches, but the scroll view around them still does, so the
  // page can be read. With "handled", a tap on a button works at once while the keyboard is open
  // instead of only closing it.
  return (
    <Page
      {...page}
      saveLink={
        <HeaderSaveLink
          isSaving={isSaving}
          onPress={onSave}
          disabled={isSaveDisabled}
          testID="save"
        />
      }
    >
      <KeyboardAwareScrollView testID={testID} keyboardShouldPersistTaps="handled">
        <ResponsiveContainer>
          <View style={styles.fields} pointerEvents={isSaving ? 'none' : 'auto'}>
            {children}
          </View>
        </ResponsiveContainer>
      </KeyboardAwareScrollView>
    </Page>
  );
}

interface PendingPageProps extends Pick<PageProps, 'title' | 'subtitle'> {
  fetched: Fetched<unknown>;
}

/** The same page until what its form begins with has come. */
export function PendingPage({ fetched, ...page }: PendingPageProps) {
  // No save link is passed, as there is nothing to save yet. The render function returns null, so
  // the fetched data itself is never drawn here.
  return (
    <Page {...page}>
      <FetchedView fetched={fetched}>{() => null}</FetchedView>
    </Page>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16, paddingHorizontal: 24, paddingBottom: 48 } });
