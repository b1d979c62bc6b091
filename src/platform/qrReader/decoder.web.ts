import decoder from 'zxing-wasm/reader/zxing_reader.wasm';

const { uri = String(decoder) } = decoder as { uri?: string };

/** Loads a decoder for browsers that can't read codes. The file comes with the app, not from another server. */
export const prepareDecoder = async () => {
  if ('BarcodeDetector' in globalThis) return;
  const { setZXingModuleOverrides } = await import('barcode-detector');
  setZXingModuleOverrides({ locateFile: () => uri });
};
