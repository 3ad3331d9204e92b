import type { BoxProps } from '../../../design-system/Box';

const frame: BoxProps = {
  borderRadius: 'md',
  borderWidth: 1,
  borderColor: 'silver',
  backgroundColor: 'white',
  padding: 2,
};

/** The style of a row in the passengers' drawer. Highlights the row touched last, in colour if it has a count. */
export const getCategoryRowStyle = (isHighlighted: boolean, hasCount: boolean): BoxProps => ({
  ...frame,
  ...(isHighlighted && { borderWidth: 2, borderColor: 'primaryGreen' }),
  ...(isHighlighted && hasCount && { backgroundColor: 'green.50' }),
});

export const categoryRow = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 2,
  minHeight: 48,
} as const satisfies BoxProps;
