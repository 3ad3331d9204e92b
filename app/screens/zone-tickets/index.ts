import { lazyScreen } from '../../core/navigation/lazyScreen';

export { useReloadGeoLocation } from '../local-operators/localOperatorSources';

export const ZoneTicketModalStack = lazyScreen(() => import('./ZoneTicketModalStack'), 'ZoneTicketModalStack');
