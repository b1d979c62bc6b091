import decoder from 'zxing-wasm/reader/zxing_reader.wasm';

const { uri = String(decoder) } = decoder as { uri?: string };

/** Browsers that can't read codes get a decoder, which comes with the app and not from elsewhere. */
export const prepareDecoder = async () => {
  if ('BarcodeDetector' in globalThis) return;
  const { setZXingModuleOverrides } = await import('barcode-detector');
  setZXingModuleOverrides({ locateFile: () => uri });
};
