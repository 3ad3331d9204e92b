import { HttpError, type Routes } from '../router.ts';
import { createPdf } from './createPdf.ts';
import { createWav } from './createWav.ts';
import { requireMember } from './membership.ts';

const paper = (id: string, type: string, title: string, description: string, pages: string[][]) => ({
  id,
  type,
  title,
  description,
  contentType: 'application/pdf',
  bytes: createPdf(pages),
});
const sound = (id: string, type: string, title: string, description: string) => ({
  id,
  type,
  title,
  description,
  contentType: 'audio/wav',
  bytes: createWav(),
});

const media = [
  paper('skinneposten', 'NEWSPAPER', 'Skinneposten', 'Dagens avis', [
    ['Skinneposten', 'Snøen er ryddet mellom Finse og Geilo.', 'Togene går igjen som de skal.'],
    ['Været', 'Klart og kaldt i hele fjellet.', 'Mildere på kysten mot helgen.'],
  ]),
  paper('fjord-og-vidde', 'MAGAZINE', 'Fjord og vidde', 'Reisemagasin', [
    ['Fjord og vidde', 'Ti turer som begynner på en perrong.', 'Ta med kaffe og gode sko.'],
  ]),
  sound('nattoget', 'AUDIOBOOK', 'Nattoget til Bodø', 'Lydbok'),
  sound('i-kupeen', 'PODCAST', 'I kupeen', 'Podkast'),
];

/** Newspapers and audio for members. */
export const mediaRoutes: Routes = {
  'GET /loyalty/api/media': (call) => {
    requireMember(call);
    return {
      json: media.map(({ bytes, contentType: _, ...item }) => ({ ...item, sizeInBytes: bytes.length })),
    };
  },

  'GET /loyalty/api/media/:mediaId/file': (call) => {
    requireMember(call);
    const item = media.find(({ id }) => id === call.params.mediaId);
    if (!item) throw new HttpError(404, 'There is no such paper or sound');
    const headers = { 'Content-Type': item.contentType, 'Content-Length': String(item.bytes.length) };
    return { bytes: item.bytes, headers };
  },
};
