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
import { openFile, removeFile } from '@/platform/localFiles';
import type { PatientFile } from '@/store/patients/types';

import { getFilePath, getSafeExtension } from '../files/paths';
import { copyFile } from '../files/useServerFile';

interface DownloadPageProps {
  file: PatientFile;
  patientId: number;
}

/** For what the app can't draw: the device's other apps may. */
export function DownloadPage({ file, patientId }: DownloadPageProps) {
  const { isLoading, download } = useDownload({ file, patientId });
  if (isLoading) return <QvSpinner />;
  return (
    <View style={styles.page}>
      <View>
        <QvIcon name={QvIcons.ContentFileText} size="5xl" />
        {Boolean(file.fileExtension) && (
          <View style={styles.badge}>
            <Roboto size="xs" color="gray600">
              {file.fileExtension}
            </Roboto>
          </View>
        )}
      </View>
      <Roboto color="gray600" align="center">
        {loc.t('pms_files_preview_file_without_preview')}
      </Roboto>
      <QvButton onPress={download} testID="download-file">
        {loc.t('pms_files_download_file')}
      </QvButton>
    </View>
  );
}

function useDownload({ file, patientId }: DownloadPageProps) {
  const [isLoading, setIsLoading] = useState(false);
  const copies = useRef<string[]>([]);

  // Some apps go on reading when the user is back here already.
  useEffect(() => {
    const { current } = copies;
    return () => current.forEach(removeFile);
  }, []);

  async function download() {
    setIsLoading(true);
    const extension = getSafeExtension(file.fileExtension);
    try {
      const copy = await copyFile(getFilePath(patientId, file.id), extension);
      copies.current.push(copy);
      openFile(copy, `${file.fileName}${extension}`).catch(() => undefined);
    } catch {
      error({ message: loc.t('attach_files_error_message_generic'), asToast: true });
    }
    setIsLoading(false);
  }

  return { isLoading, download };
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
