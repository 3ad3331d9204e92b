import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { endpoints } from '../../../travel/canopy/loyaltyEndpoints';

const { enumeration, failover, number, object, optional, string } = JsonDecoder;

export const MediaType = {
  NEWSPAPER: 'NEWSPAPER',
  MAGAZINE: 'MAGAZINE',
  AUDIOBOOK: 'AUDIOBOOK',
  PODCAST: 'PODCAST',
} as const;
export type MediaType = (typeof MediaType)[keyof typeof MediaType];

export const mediaFields = {
  id: string,
  type: enumeration(MediaType, 'MediaType'),
  title: string,
  description: failover('', string),
  sizeInBytes: failover(undefined, optional(number)),
};
const MediaDecoder = object(mediaFields, 'MediaDecoder');

/** A newspaper, magazine, audiobook or podcast that members can download. */
export type Media = DecodedValue<typeof MediaDecoder>;

export const isSound = ({ type }: Pick<Media, 'type'>): boolean =>
  type === MediaType.AUDIOBOOK || type === MediaType.PODCAST;

/** Leaves out types that this version of the app doesn't know. */
export const fetchMedia = (): Promise<Media[]> =>
  baseFetchGet(endpoints.media(), lenientArray(MediaDecoder, 'MediaListDecoder'));
