import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { ticketEndpoints } from '../../../travel/trips/api/ticketEndpoints';

const LinkDecoder = JsonDecoder.object({ link: JsonDecoder.string }, 'LinkDecoder');

/** The address that opens the audio guide's app, or the page for downloading it. */
export const getLinkForVoiceOfNorway = () => baseFetchGet(ticketEndpoints.voiceOfNorway(), LinkDecoder);
