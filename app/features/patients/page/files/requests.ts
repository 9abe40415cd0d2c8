import type { TypedDocumentNode } from '@apollo/client';

import { gql } from '@/store/document';
import type { PatientFile } from '@/store/patients/types';

/**
 * For patient 7 and file 3 the path becomes /api/patients/7/files/3/name. The caller trims the
 * name; nothing here does.
 */
export const RENAME_FILE = gql`
  mutation renameFile($fileId: Int!, $patientId: Int!, $input: renameFileRequest!) {
    file(fileId: $fileId, patientId: $patientId, input: $input)
      @rest(
        type: "PatientFile"
        path: "/api/patients/{args.patientId}/files/{args.fileId}/name"
        method: "PUT"
        changes: "patients"
      ) {
      id
      fileName
    }
  }
` as TypedDocumentNode<
  { file: Pick<PatientFile, 'id' | 'fileName'> | null },
  { fileId: number; patientId: number; input: { name: string } }
>;

/**
 * The result is typed as unknown, so a caller can rely only on the request having succeeded.
 */
export const DELETE_FILE = gql`
  mutation deleteFile($fileId: Int!, $patientId: Int!) {
    file(fileId: $fileId, patientId: $patientId)
      @rest(
        type: "DeleteFileResponse"
        path: "/api/patients/{args.patientId}/files/{args.fileId}"
        method: "DELETE"
        changes: "patients"
      ) {
      id
    }
  }
` as TypedDocumentNode<unknown, { fileId: number; patientId: number }>;

/** Takes the picture in Base64 and sends its bytes. */
export const UPLOAD_FILE = gql`
  mutation uploadFile($patientId: Int!, $input: uploadFileRequest!) {
    file(patientId: $patientId, input: $input)
      @rest(
        type: "UploadFileResponse"
        path: "/api/patients/{args.patientId}/files"
        method: "POST"
        bodySerializer: "imageData"
        changes: "patients"
      ) {
      id
    }
  }
` as TypedDocumentNode<
  { file: { id: number } | null },
  { patientId: number; input: { fileName: string; imageData: string } }
>;

/**
 * Differs from UPLOAD_FILE in its serializer, which goes with the filePath in the input, and is
 * the only one marked as repeatable.
 */
export const UPLOAD_PATIENT_PICTURE = gql`
  mutation uploadPatientPicture($patientId: Int!, $input: uploadPictureRequest!) {
    patientPicture(patientId: $patientId, input: $input)
      @rest(
        type: "UploadPatientPictureResponse"
        path: "/api/patients/{args.patientId}/picture"
        method: "POST"
        bodySerializer: "imageDataWithPath"
        changes: "patients"
        repeatable: true
      ) {
      id
    }
  }
` as TypedDocumentNode<
  unknown,
  {
    patientId: number;
    input: { fileName: string; filePath: string; fileType: string; source: 'patient' };
  }
>;
