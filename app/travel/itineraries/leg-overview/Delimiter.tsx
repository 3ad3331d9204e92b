import { Box } from '../../../design-system/Box';
import { DropdownRightFill18Icon } from '../../../design-system/icons';

/** The arrow between the chips of two vehicles. */
export const Delimiter = () => <DropdownRightFill18Icon color="steel" accessibilityRole="none" />;

/** Replaces the arrow where there is none. */
export const Spacing = ({ marginLeft }: { marginLeft: number }) => <Box style={{ marginLeft }} />;
