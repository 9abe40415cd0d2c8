/*
 * Lists a patient's files, with the pictures still being uploaded above those the server already
 * has. The two come from separate hooks: usePatientFiles fetches and refreshes, while useUploads
 * follows the uploads for the same patient id. AddButton starts an upload through addPhoto and
 * tells the tab nothing itself; a new picture reaches the list through useUploads. Pulling down
 * refreshes only the fetched files.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { FetchedView } from '@/components/fetched/FetchedView';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { ActionSheet, type ActionSheetHandle } from '@/components/modal/ActionSheet';
import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system/QvButton';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { Roboto } from '@/design-system/ScaledText';

import { TabScrollView } from '../../shared/TabScrollView';
import type { PatientTabProps } from '../tabs';
import { FileRow } from './FileRow';
import { UploadRow } from './UploadRow';
import { addPhoto, useUploads } from './uploads';
import { usePatientFiles } from './usePatientFiles';

/**
 * Limits pictures taken with the camera; a picture chosen by browsing is passed on without a limit
 * from here.
 */
const CAMERA_SIZE = 900;

/** The documents and pictures that are kept with a patient. */
export function FilesTab({ patient: { id: patientId } }: PatientTabProps) {
  const fetched = usePatientFiles(patientId);
  const uploads = useUploads(patientId);
  // Uploads stand outside FetchedView, so they stay in view whatever the state of the fetch. While
  // one is listed, the empty state is a bare View, since a text about having no files would
  // contradict the row above it. The add button waits for data, and an empty array counts as data,
  // so a patient without files gets it too.
  return (
    <TabScrollView
      testID="patient-files"
      onRefresh={fetched.refresh}
      loading={fetched.isRefreshing}
    >
      <ResponsiveContainer noPadding>
        {uploads.map((upload) => (
          <View key={upload.path}>
            <UploadRow upload={upload} />
            <QvDivider />
          </View>
        ))}
        <FetchedView fetched={fetched} empty={uploads.length === 0 ? <NoFiles /> : <View />}>
          {(files) =>
            files.map((file) => (
              <View key={file.id}>
                <FileRow file={file} patientId={patientId} />
                <QvDivider />
              </View>
            ))
          }
        </FetchedView>
        {fetched.data && <AddButton patientId={patientId} />}
      </ResponsiveContainer>
    </TabScrollView>
  );
}

/**
 * Stands in for the list only when there are neither files nor uploads. It points to the add
 * button in words, because the button itself is drawn by FilesTab.
 */
const NoFiles = () => (
  <View testID="has-no-files">
    <View style={styles.promise}>
      <QvIcon name={QvIcons.ActionLock} size="xs" />
      <Roboto size="sm" color="gray600" style={styles.shrinking}>
        {loc.t('attach_files_security_first_message')}
      </Roboto>
    </View>
    <View style={styles.nothing}>
      <QvIcon name={QvIcons.ContentFile} size="5xl" color="gray500" />
      <Roboto color="gray600">{loc.t('attach_files_mobile_click_the_add_button')}</Roboto>
    </View>
  </View>
);

/**
 * Pressing the button only opens a sheet; the picture is asked for once the camera or browsing is
 * chosen there.
 */
function AddButton({ patientId }: { patientId: number }) {
  const sheet = useRef<ActionSheetHandle>(null);
  function choose() {
    trackEvent('ehrFiles', 'fileUpload');
    sheet.current?.show();
  }
  return (
    <View style={styles.add}>
      <QvButton
        variant="primary"
        iconLeft={QvIcons.ActionUpload}
        onPress={choose}
        testID="upload-file"
      >
        {loc.t('import_patients_browse_a_file')}
      </QvButton>
      <ActionSheet
        ref={sheet}
        title={loc.t('ehr_doctor_select_file')}
        options={[
          {
            title: loc.t('mobile_take_a_photo'),
            action: () => addPhoto(patientId, { fromCamera: true, maxSize: CAMERA_SIZE }),
          },
          {
            title: loc.t('import_patients_browse_a_file'),
            // Without fromCamera the same function lets the user choose an existing picture.
            action: () => addPhoto(patientId, {}),
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  promise: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 16,
  },
  nothing: { height: 140, alignItems: 'center', justifyContent: 'center', gap: 16 },
  add: { alignItems: 'center', padding: 24 },
});
