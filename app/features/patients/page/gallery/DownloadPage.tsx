/*
 * Offers a file as a download and shows it within the page where the platform has a view for it,
 * or else passes it to another app. A press fetches a copy to the device; its path in `shown`
 * decides what the page draws and what the next press does. The copies gather in a ref and are
 * removed together when the page goes.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { QvSpinner } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { error } from '@/core/logger';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { Roboto } from '@/design-system/ScaledText';
import { FileView, openFile } from '@/platform/fileViewer';
import { removeFile } from '@/platform/localFiles';
import type { PatientFile } from '@/store/patients/types';

import { getFilePath, getSafeExtension } from '../files/paths';
import { copyFile } from '../files/useServerFile';

interface DownloadPageProps {
  file: PatientFile;
  patientId: number;
}

/** For what the app can't draw: the system may, or the device's other apps. */
export function DownloadPage({ file, patientId }: DownloadPageProps) {
  const { isLoading, shown, openElsewhere, download } = useDownload({ file, patientId });
  if (isLoading) return <QvSpinner />;
  return (
    <View style={styles.page}>
      {shown && FileView ? (
        <FileView uri={shown} onFail={openElsewhere} />
      ) : (
        <WithoutPreview extension={file.fileExtension} />
      )}
      <QvButton onPress={download} testID="download-file">
        {loc.t('pms_files_download_file')}
      </QvButton>
    </View>
  );
}

/**
 * Stands where the view would be: before the first download, after the view has failed, and
 * wherever there is no FileView.
 */
const WithoutPreview = ({ extension }: { extension?: string | null }) => (
  <>
    <View>
      <QvIcon name={QvIcons.ContentFileText} size="5xl" />
      {Boolean(extension) && (
        <View style={styles.badge}>
          <Roboto size="xs" color="gray600">
            {extension}
          </Roboto>
        </View>
      )}
    </View>
    <Roboto color="gray600" align="center">
      {loc.t('pms_files_preview_file_without_preview')}
    </Roboto>
  </>
);

function useDownload({ file, patientId }: DownloadPageProps) {
  const [isLoading, setIsLoading] = useState(false);
  const [shown, setShown] = useState<string>();
  const extension = getSafeExtension(file.fileExtension);
  const copies = useRef<string[]>([]);

  // Some apps go on reading when the user is back here already.
  useEffect(() => {
    // The array is only pushed to and never replaced, so the one taken here at mount also holds
    // the copies that come later.
    const { current } = copies;
    return () => current.forEach(removeFile);
  }, []);

  // A failed opening ends here without a message, so callers needn't wait for it or catch
  // anything.
  const open = (copy: string) =>
    openFile(copy, `${file.fileName}${extension}`).catch(() => undefined);

  function openElsewhere() {
    // Brings back the page without preview. The next line still sees this render's path, so the
    // copy can be opened.
    setShown(undefined);
    if (shown) open(shown);
  }

  async function download() {
    // A copy in the view is used again. Without one, as after a failed view, each press downloads
    // anew.
    if (shown) return open(shown);
    setIsLoading(true);
    try {
      const copy = await copyFile(getFilePath(patientId, file.id), extension);
      copies.current.push(copy);
      if (FileView) setShown(copy);
      else open(copy);
    } catch {
      error({ message: loc.t('attach_files_error_message_generic'), asToast: true });
    }
    // Reached after a failure too, or the spinner would stay in place of the button.
    setIsLoading(false);
  }

  return { isLoading, shown, openElsewhere, download };
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 24 },
  badge: {
    position: 'absolute',
    right: -16,
    bottom: 0,
    paddingHorizontal: 4,
    borderRadius: 3,
    backgroundColor: palette.gray200,
  },
});
