import type { LocalOperatorPlace } from '../../travel/orders/LocalOperatorPlace';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import {
  getCategoriesOfSelectablePlace,
  getExternalReferenceOfSelectablePlace,
} from '../../travel/places/selectablePlace';
import { getPlaceFromSelectablePlace } from '../tickets/send/getPlaceFromSelectablePlace';

/** Undefined if the place isn't in any zone. */
export const toLocalOperatorPlace = (place: SelectablePlace): LocalOperatorPlace | undefined =>
  getPlaceFromSelectablePlace({
    externalReferences: getExternalReferenceOfSelectablePlace(place),
    categories: getCategoriesOfSelectablePlace(place),
  });
