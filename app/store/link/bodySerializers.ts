import { base64ToBytes, textToBase64 } from '@/platform/base64';
import { platformOS } from '@/platform/device';
import { encodeFiles } from '@/platform/formFile';

/** Encodes a field's `input` as the request's body and sets the headers that go with it. */
export type BodySerializer = (input: never, headers: Headers) => BodyInit | Promise<BodyInit>;

interface UploadInput {
  fileName: string;
  source?: string;
}

/** What the store notes of a record's type is no part of it. */
const withoutType = (name: string, value: unknown) => (name === '__typename' ? undefined : value);

export const jsonSerializer = (input: unknown, headers: Headers) => {
  headers.set('Content-Type', 'application/json');
  return JSON.stringify(input, withoutType);
};

const formSerializer = (input: Record<string, string>) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(input)) form.append(name, value.trim());
  return form;
};

const textSerializer = (input: string, headers: Headers) => {
  headers.set('Content-Type', 'application/json');
  return input;
};

/** iOS hands over converted pictures under their old name. */
const getUploadImageNameAsBase64 = (fileName: string) =>
  textToBase64(platformOS === 'ios' ? fileName.replace(/\.(heic|HEIC)$/, '.jpg') : fileName);

const describeFile = ({ fileName, source }: UploadInput, headers: Headers) => {
  headers.set('Kelvora-File', `fileName=${getUploadImageNameAsBase64(fileName)}`);
  if (source) headers.set('Source', source);
};

/** The file's bytes are the whole body; the server takes its name from the header. */
const imageSerializer = (input: UploadInput & { imageData: string }, headers: Headers) => {
  describeFile(input, headers);
  headers.set('Content-Type', 'multipart/form-data');
  return base64ToBytes(input.imageData);
};

const imageWithPathSerializer = (
  { filePath: path, fileType: type, ...rest }: UploadInput & { filePath: string; fileType: string },
  headers: Headers,
) => {
  describeFile(rest, headers);
  return encodeFiles([{ field: 'file', path, type, fileName: rest.fileName }], headers);
};

export const bodySerializers: Record<string, BodySerializer> = {
  formData: formSerializer,
  text: textSerializer,
  imageData: imageSerializer,
  imageDataWithPath: imageWithPathSerializer,
};
