import { JsonDecoder } from '../../core/decoding/JsonDecoder';

export const VersionStatusResults = {
  UPDATE_AVAILABLE: 'UPDATE_AVAILABLE',
  UPDATE_REQUIRED: 'UPDATE_REQUIRED',
  NO_UPDATE_AVAILABLE: 'NO_UPDATE_AVAILABLE',
} as const;
export type VersionStatusResults = (typeof VersionStatusResults)[keyof typeof VersionStatusResults];

export const VersionStatusResultsDecoder = JsonDecoder.enumeration<VersionStatusResults>(
  VersionStatusResults,
  'VersionStatusResultsDecoder',
);
