import type { ComponentProps } from 'react';
import { PressArea } from '../../design-system/base/PressArea';

/** A pressable area that dims while it is pressed. */
export const PlatformAwareTouchableOpacity = (props: ComponentProps<typeof PressArea>) => (
  <PressArea accessibilityRole="button" {...props} feedback="dim" />
);
