import { Box } from '../../../design-system/Box';
import { DropdownRightFill18Icon } from '../../../design-system/icons';

/** Between the chips of two vehicles. */
export const Delimiter = () => <DropdownRightFill18Icon color="steel" accessibilityRole="none" />;

/** Where no arrow stands. */
export const Spacing = ({ marginLeft }: { marginLeft: number }) => <Box style={{ marginLeft }} />;
