import { InfoTag, type LineTagProps } from '../../../design-system/InfoTag';
import { getVariant } from '../../legs/getVariant';
import { Submode } from '../../legs/Submode';

interface InfoTagWrapperProps extends Omit<LineTagProps, 'variant'> {
  /** The leg's mode or submode. */
  mode: string;
  operator?: { id?: string } | undefined;
}

/** The chip of a leg's line. A replacement bus keeps its own colour: on the train's, its icon could hardly be seen. */
export const InfoTagWrapper = ({ mode, operator, color, ...props }: InfoTagWrapperProps) => (
  <InfoTag
    {...props}
    variant={getVariant(mode, operator)}
    color={mode === Submode.RAIL_REPLACEMENT_BUS ? undefined : color}
  />
);
