import { getRemoteConfigFlagValueString } from '../../../core/toggles/remoteConfiguration';
import { TaxiOutline24Icon } from '../../../design-system/icons';
import { EntranceIcon } from './EntranceIcon';

/** As large as the icon of the departures beside it. */
export const TaxiColorIcon = () => (
  <EntranceIcon color="blonde" size={getRemoteConfigFlagValueString('da_button_variants_v2') === 'NORMAL' ? 42 : 30}>
    <TaxiOutline24Icon />
  </EntranceIcon>
);
