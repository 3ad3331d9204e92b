/*
 * Draws a bordered box with one row for each contact detail, an icon beside a text. A screen
 * reader meets each row as a single element.
 */
import type { ReactNode } from 'react';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';

export interface ContactRow {
  icon: ReactNode;
  text: string;
  /**
   * Read aloud instead of the text. It is also the key of the row, so two rows must not have the
   * same.
   */
  spoken: string;
  /**
   * Changes only the look; the row doesn't react to presses.
   */
  isUnderlined?: boolean;
}

/** The company's contact details. */
export const ContactBox = ({ rows }: { rows: ContactRow[] }) => (
  <Box borderWidth={1} borderColor="silver" borderRadius="sm" padding={2} gap={2} marginTop={3}>
    {rows.map(({ icon, text, spoken, isUnderlined }) => (
      <Box key={spoken} accessible role="group" accessibilityLabel={spoken} flexDirection="row" gap={2}>
        {icon}
        <Text variant="sm" flex={1} textDecorationLine={isUnderlined ? 'underline' : 'none'}>
          {text}
        </Text>
      </Box>
    ))}
  </Box>
);
