import type { ReactNode } from 'react';
import { Text } from './Text';

/** Makes the text between asterisks bold. */
export const addMediumBoldToMarkedText = (text: string): ReactNode[] =>
  text.split('*').map((piece, place) =>
    place % 2 === 0 ? (
      piece
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: a piece is known by its place
      <Text key={place} variant="md" fontWeight="bold">
        {piece}
      </Text>
    ),
  );
