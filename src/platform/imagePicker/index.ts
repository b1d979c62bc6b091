import { launchImageLibraryAsync } from 'expo-image-picker';

export interface PickedImage {
  bytes: Uint8Array;
  name: string;
}

/** Lets the customer choose a picture from the phone. Returns null if none is chosen. */
export const pickImage = async (): Promise<PickedImage | null> => {
  const { canceled, assets } = await launchImageLibraryAsync({ mediaTypes: ['images'] });
  const [image] = assets ?? [];
  if (canceled || !image) return null;
  const file = await fetch(image.uri);
  if (!file.ok) throw new Error('The picture has no content');
  return { bytes: new Uint8Array(await file.arrayBuffer()), name: image.fileName ?? 'image.jpg' };
};
