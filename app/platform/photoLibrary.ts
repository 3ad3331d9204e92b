import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';
import { trackSystemWindow } from './systemWindows';
import type { Photo, PhotoLibrary } from './types';

/** Lets the traveller choose photos, with the phone's picker or the browser's file dialog. */
export const photoLibrary: PhotoLibrary = {
  async pick() {
    const { canceled, assets } = await trackSystemWindow(
      launchImageLibraryAsync({
        mediaTypes: ['images'],
        // Makes iPhones provide JPEG instead of their own format, which few programs can open.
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
