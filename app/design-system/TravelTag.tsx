import { Box } from './Box';
import type { LineTagProps } from './InfoTag';
import {
  ErrorFill18Icon,
  ErrorFill24Icon,
  InformationFill18Icon,
  InformationFill24Icon,
  WarningFill18Icon,
  WarningFill24Icon,
} from './icons';
import { LineTagIcon } from './LineTagIcon';
import { LineTagText } from './LineTagText';
import { Text } from './Text';
import { type LineTagSize, variantStyling } from './variantStyling';

export type DeviationLevel = 'critical' | 'major' | 'minor' | 'info' | 'none';

interface TravelTagProps extends LineTagProps {
  deviationLevel?: DeviationLevel | undefined;
  /** Colour value of the tag. */
  backgroundColor?: string | undefined;
}

const MEASURES = {
  sm: { radius: 9, iconRadius: 6, gap: 1, marker: { top: -7, right: -8 } },
  md: { radius: 12, iconRadius: 9, gap: 1.5, marker: { top: -7, right: -8 } },
  lg: { radius: 12, iconRadius: 9, gap: 1.5, marker: { top: -10, right: -11 } },
} as const;

const BORDERS = { critical: 'brightRed', major: 'golden' } as const;

/** A means of transport as a pill, with a mark if the journey deviates. */
export function TravelTag({
  variant,
  size,
  title,
  children,
  deviationLevel = 'none',
  color,
  backgroundColor,
}: TravelTagProps) {
  const isWalk = variant === 'walk';
  const { radius, iconRadius, gap } = MEASURES[size];
  const border = deviationLevel === 'critical' || deviationLevel === 'major' ? BORDERS[deviationLevel] : undefined;
  return (
    <Box
      flexDirection="row"
      alignItems="flex-start"
      maxWidth="100%"
      backgroundColor={isWalk ? 'transparent' : variantStyling[variant].accentBackgroundColor}
      {...(!isWalk && { paddingVertical: 0.5, paddingLeft: 0.5, paddingRight: 1 })}
      {...(border && { borderWidth: 1, borderStyle: 'solid', borderColor: border })}
      style={[backgroundColor !== undefined && { backgroundColor }, { borderRadius: radius }]}
    >
      <LineTagIcon
        variant={variant}
        size={size}
        borderWidth={0}
        borderColor="transparent"
        {...(isWalk && { backgroundColor: 'transparent' })}
        padding={0.5}
        marginRight={isWalk ? 0 : gap}
        alignSelf="center"
        style={[{ borderRadius: iconRadius }, color !== undefined && { backgroundColor: color }]}
      />
      {isWalk ? (
        <Text variant="xs" allowFontScaling={false} marginLeft="-1" marginBottom="-1" alignSelf="flex-end">
          {title}
        </Text>
      ) : (
        <LineTagText title={title} size={size}>
          {children}
        </LineTagText>
      )}
      <DeviationMarker level={deviationLevel} size={size} />
    </Box>
  );
}

function DeviationMarker({ level, size }: { level: DeviationLevel; size: LineTagSize }) {
  if (level === 'none') return null;
  const isLarge = size === 'lg';
  return (
    <Box position="absolute" {...MEASURES[size].marker}>
      {level === 'critical' &&
        (isLarge ? <ErrorFill24Icon color="brightRed" /> : <ErrorFill18Icon color="brightRed" />)}
      {(level === 'major' || level === 'minor') && (isLarge ? <WarningFill24Icon /> : <WarningFill18Icon />)}
      {level === 'info' &&
        (isLarge ? <InformationFill24Icon color="ocean" /> : <InformationFill18Icon color="ocean" />)}
    </Box>
  );
}
