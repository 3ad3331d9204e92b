import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';
import { seatTexts } from './seatTexts';

interface SeatAndCarriageNumberWithIconsProps {
  carNumber?: number | string | null | undefined;
  seatNumbers?: readonly (number | string | null | undefined)[];
  horizontalAlignment?: 'flex-start' | 'flex-end';
}

/** The reserved carriage and seats. Many seats wrap below each other. */
export function SeatAndCarriageNumberWithIcons({
  carNumber,
  seatNumbers = [],
  horizontalAlignment = 'flex-end',
}: SeatAndCarriageNumberWithIconsProps) {
  const known = seatNumbers.filter((seat) => seat !== null && seat !== undefined);
  if (!carNumber && known.length === 0) return null;

  const hasSeveralSeats = seatNumbers.length > 1;
  const text = `${seatTexts('car')} ${carNumber || '-'}, ${seatTexts('seat').toLowerCase()}`;
  const seats = known.sort((a, b) => Number(a) - Number(b)).join(', ');
  return (
    <Box
      flexDirection="row"
      justifyContent={horizontalAlignment}
      alignItems={hasSeveralSeats ? 'flex-start' : 'center'}
    >
      {hasSeveralSeats ? (
        <>
          <Text variant="md" flexShrink={0}>{`${text} `}</Text>
          <Text variant="md" flexShrink={1}>
            {seats || '-'}
          </Text>
        </>
      ) : (
        <Text variant="md">{`${text} ${known[0] || '-'}`}</Text>
      )}
    </Box>
  );
}
