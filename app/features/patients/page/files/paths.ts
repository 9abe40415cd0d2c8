import type { PatientFile } from '@/store/patients/types';

const IMAGES = ['.jpg', '.jpeg', '.png', '.gif'];

export const isImage = ({ fileExtension }: PatientFile) => IMAGES.includes(fileExtension ?? '');

export const getFilePath = (patientId: number, fileId: number) =>
  `/api/patients/${patientId}/files/${fileId}`;

/** The end of a local file's name; what a server says must not lead to another folder. */
export const getSafeExtension = (extension?: string | null) => {
  const letters = (extension ?? '').replace(/[^a-z\d]/gi, '').slice(0, 10);
  return letters && `.${letters}`;
};
