import { InfoTag, type LineTagProps } from '../../../design-system/InfoTag';
import { getVariant } from '../../legs/getVariant';

interface InfoTagWrapperProps extends Omit<LineTagProps, 'variant'> {
  /** The leg's mode or submode. */
  mode: string;
  operator?: { id?: string } | undefined;
}

/** The chip of a leg's line. */
export const InfoTagWrapper = ({ mode, operator, ...props }: InfoTagWrapperProps) => (
  <InfoTag {...props} variant={getVariant(mode, operator)} />
);
