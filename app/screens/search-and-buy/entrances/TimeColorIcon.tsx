import { TimeOutline30Icon } from '../../../design-system/icons';
import { EntranceIcon } from './EntranceIcon';

export const TimeColorIcon = () => (
  <EntranceIcon color="champagne">
    <TimeOutline30Icon />
  </EntranceIcon>
);
