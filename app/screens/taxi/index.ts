import { lazyScreen } from '../../core/navigation/lazyScreen';

export { TaxiContextProvider } from './order/TaxiContextProvider';
export { UnratedTaxiTripContainer } from './rating/UnratedTaxiTripContainer';

export const TaxiStack = lazyScreen(() => import('./TaxiStack'), 'TaxiStack');
export const TaxiRatingScreen = lazyScreen(() => import('./rating/TaxiRatingScreen'), 'TaxiRatingScreen');
