import type { ComponentProps } from 'react';
import { MenuNavigationButton } from '../../../../components/buttons/MenuNavigationButton';

/** An action for a ticket, as a row below its details. */
export const ActionRow = (props: ComponentProps<typeof MenuNavigationButton>) => (
  <MenuNavigationButton textVariant="sm" fontWeight="normal" {...props} />
);
