import { launchImageLibraryAsync } from 'expo-image-picker';

export interface PickedImage {
  bytes: Uint8Array;
  name: string;
}

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), character => character.charCodeAt(0));

/** Lets the customer choose a picture from the phone; null when they choose none. */
export const pickImage = async (): Promise<PickedImage | null> => {
  const { canceled, assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], base64: true });
  const [image] = assets ?? [];
  if (canceled || !image) return null;
  if (!image.base64) throw new Error('The picture has no content');
  return { bytes: bytesOf(image.base64), name: image.fileName ?? 'image.jpg' };
};
