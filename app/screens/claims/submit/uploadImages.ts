import { buildSettings } from '../../../platform/buildSettings';
import type { Photo } from '../../../platform/types';
import { uploadFile } from '../../../platform/uploadFile';

const FILE_ENDPOINT = `${buildSettings.BASE_URL}/form/file`;

/** Uploads a photo and returns the reference for the claim. */
async function uploadImage(image: Photo, signal?: AbortSignal): Promise<string> {
  const { status, body } = await uploadFile(FILE_ENDPOINT, image, signal);
  if (status >= 200 && status <= 299 && body) return body;
  throw Object.assign(new Error(`The upload was answered with ${status}`), { json: readRefusal(body) });
}

/** The backend's reason for refusing a photo. Retrying wouldn't help. */
function readRefusal(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return undefined;
  }
}

/** Uploads all photos in parallel. The references are in the order of the photos. */
export const uploadImages = (images: Photo[], signal?: AbortSignal): Promise<string[]> =>
  Promise.all(images.map((image) => uploadImage(image, signal)));
