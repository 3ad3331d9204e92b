import type { LocalOperatorPlace } from '../../travel/orders/LocalOperatorPlace';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import {
  getCategoriesOfSelectablePlace,
  getExternalReferenceOfSelectablePlace,
} from '../../travel/places/selectablePlace';
import { getPlaceFromSelectablePlace } from '../tickets/send/getPlaceFromSelectablePlace';

/** Nothing for a place that belongs to no zone. */
export const toLocalOperatorPlace = (place: SelectablePlace): LocalOperatorPlace | undefined =>
  getPlaceFromSelectablePlace({
    externalReferences: getExternalReferenceOfSelectablePlace(place),
    categories: getCategoriesOfSelectablePlace(place),
  });
