import { platformFetch } from './platformFetch';
import type { UploadFile } from './types';

export const uploadFile: UploadFile = async (url, { uri, fileName, type }, signal) => {
  const bytes = await (await platformFetch(uri)).arrayBuffer();
  const form = new FormData();
  form.append('file', new Blob([bytes], { type }), fileName);
  const response = await platformFetch(url, { method: 'POST', body: form, signal });
  return { status: response.status, body: await response.text() };
};
