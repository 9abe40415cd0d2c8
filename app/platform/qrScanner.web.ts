/** Many browsers can't read codes; the camera then uses this reader, which the app serves itself. */
export async function prepareQrScanner(): Promise<void> {
  if ('BarcodeDetector' in globalThis) return;
  const { prepareZXingModule } = await import('barcode-detector');
  const address: string = require('zxing-wasm/reader/zxing_reader.wasm');
  prepareZXingModule({ overrides: { locateFile: () => address } });
}
