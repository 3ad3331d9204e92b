import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';
import type { Photo, PhotoLibrary } from './types';
import { layOverApp } from './windowsOverApp';

/** The traveller's own photos, through the phone's picker or the browser's file chooser. */
export const photoLibrary: PhotoLibrary = {
  async pick() {
    const { canceled, assets } = await layOverApp(
      launchImageLibraryAsync({
        mediaTypes: ['images'],
        // iPhones keep photos in a format that few others open; this has them hand over JPEG.
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
      }),
    );
    if (canceled) return [];
    if (!assets?.length) throw new Error('The picker gave no photo');
    return assets.map(
      ({ uri, fileName, mimeType = 'image/jpeg' }, index): Photo => ({
        uri,
        type: mimeType,
        fileName: fileName || `photo-${index + 1}.${mimeType.replace(/^image\/|\+.*/g, '').replace('jpeg', 'jpg')}`,
      }),
    );
  },
};
