import { buildSettings } from '../../../platform/buildSettings';
import type { Photo } from '../../../platform/types';
import { uploadFile } from '../../../platform/uploadFile';

const FILE_ENDPOINT = `${buildSettings.BASE_URL}/form/file`;

/** Gives the reference by which a claim names the photo. */
async function uploadImage(image: Photo, signal?: AbortSignal): Promise<string> {
  const { status, body } = await uploadFile(FILE_ENDPOINT, image, signal);
  if (status >= 200 && status <= 299 && body) return body;
  throw Object.assign(new Error(`The upload was answered with ${status}`), { json: readRefusal(body) });
}

/** Why the backend doesn't take a photo, such as one that is too large: the next try would end like this one. */
function readRefusal(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return undefined;
  }
}

/** All at once; the references come in the order of the photos. */
export const uploadImages = (images: Photo[], signal?: AbortSignal): Promise<string[]> =>
  Promise.all(images.map((image) => uploadImage(image, signal)));
