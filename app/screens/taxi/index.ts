import { Fragment } from 'react';
import { notBuilt } from '../../components/notBuilt';

export const TaxiStack = notBuilt('TaxiStack');
export const TaxiRatingScreen = notBuilt('TaxiRatingScreen');
/** Passes its children through until there is an order to hold. */
export const TaxiContextProvider = Fragment;
/** The prompt to rate the last trip, until trips are built. */
export const UnratedTaxiTripContainer = () => null;
