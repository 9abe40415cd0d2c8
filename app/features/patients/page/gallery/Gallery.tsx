/*
 * Shows a patient's files in a pager, with a counter above and the file's name below. The list is
 * fetched first; Pages then keeps the list it was mounted with and holds the position and the zoom
 * for whichever page is in front. An image page fetches its own copy and reports its zoom upwards,
 * which stops the pager from swiping until the picture is whole again. Other files get the
 * download page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FailedPage } from '@/components/fetched/FailedPage';
import { FetchedView } from '@/components/fetched/FetchedView';
import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { Pager } from '@/components/pager/Pager';
import { QvSpinner } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { getColorWithOpacity } from '@/design-system/colors';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { Roboto } from '@/design-system/ScaledText';
import { popScreen } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_GALLERY } from '@/navigation/screens/patients';
import type { PatientFile } from '@/store/patients/types';

import { getFilePath, isImage } from '../files/paths';
import { usePatientFiles } from '../files/usePatientFiles';
import { useServerFile } from '../files/useServerFile';
import { DownloadPage } from './DownloadPage';
import { ZoomableImage } from './ZoomableImage';

/** A patient's files, one a page, from the chosen one on. */
export function Gallery({ patientId, initialPage }: ScreenParams[typeof SCREEN_KEY_GALLERY]) {
  const fetched = usePatientFiles(patientId);
  return (
    <SafeAreaContainer testID="patient-detail-gallery">
      <FetchedView fetched={fetched}>
        {(files) => <Pages files={files} patientId={patientId} firstId={initialPage} />}
      </FetchedView>
      <View style={styles.close}>
        <QvIcon
          name={QvIcons.ActionClose}
          size="md"
          onPress={popScreen}
          accessibilityLabel={loc.t('close')}
          testID="close-container"
        />
      </View>
    </SafeAreaContainer>
  );
}

interface PagesProps {
  files: readonly PatientFile[];
  patientId: number;
  firstId?: number;
}

function Pages({ files: newest, patientId, firstId }: PagesProps) {
  // A file that comes or goes meanwhile must not put another one under the user's eyes.
  const [files] = useState(newest);
  // Counted from 0, so position 2 of five files reads "3 / 5". When no file has the id it is -1:
  // no pager and no name are drawn, and the counter reads "0 / 5".
  const [position, setPosition] = useState(() => files.findIndex(({ id }) => id === firstId));
  // One flag serves all pages, since only the selected one can be pinched or moved by the user.
  const [isZoomed, setIsZoomed] = useState(false);

  // The picture left behind starts whole again through its key and reports nothing about it.
  // Without the reset here a zoom from before could keep the pager locked.
  function select(next: number) {
    setPosition(next);
    setIsZoomed(false);
  }

  return (
    <View style={styles.fill}>
      <View style={styles.counter}>
        <Roboto testID="count-container">{`${position + 1} / ${files.length}`}</Roboto>
      </View>
      {position >= 0 && (
        <Pager
          count={files.length}
          initialPage={position}
          isSwipeable={!isZoomed}
          onPageSelected={select}
          renderPage={(page) => {
            const file = files[page];
            // An index outside the list draws nothing.
            if (!file) return null;
            return isImage(file) ? (
              <ImagePage
                isSelected={page === position}
                file={file}
                patientId={patientId}
                onZoom={setIsZoomed}
              />
            ) : (
              <DownloadPage file={file} patientId={patientId} />
            );
          }}
        />
      )}
      <View style={styles.caption}>
        <Roboto size="sm" color="white" align="center" testID="caption-container">
          {files[position]?.fileName}
        </Roboto>
      </View>
    </View>
  );
}

interface ImagePageProps {
  /**
   * Used only for the key of the picture: each change of it mounts the picture anew, with its zoom
   * and place forgotten.
   */
  isSelected: boolean;
  file: PatientFile;
  patientId: number;
  onZoom: (isZoomed: boolean) => void;
}

function ImagePage({ isSelected, file, patientId, onZoom }: ImagePageProps) {
  // The copy belongs to this page and is removed when the page unmounts or asks anew.
  const { uri, failure, askAnew } = useServerFile(getFilePath(patientId, file.id));
  // Another try changes the address the hook works with, which clears the failure at once, so the
  // spinner shows until the new answer.
  if (failure) return <FailedPage failure={failure} onRetry={askAnew} />;
  if (!uri) return <QvSpinner />;
  // Seen whole again when the user comes back to it.
  return <ZoomableImage key={String(isSelected)} uri={uri} onZoom={onZoom} />;
}

/**
 * The counter's height, and the least height of the caption, which grows with a long name.
 */
const BAR = 56;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  close: { position: 'absolute', top: 6, right: 8 },
  counter: { height: BAR, justifyContent: 'center', paddingHorizontal: 24 },
  caption: {
    minHeight: BAR,
    justifyContent: 'center',
    padding: 12,
    backgroundColor: getColorWithOpacity(palette.black, 0.7),
  },
});
