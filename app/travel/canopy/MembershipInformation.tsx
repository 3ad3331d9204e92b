import { Box } from '../../design-system/Box';
import { AlignWithFirstLine } from '../../design-system/base/AlignWithFirstLine';
import { CanopyOutline30Icon, CheckmarkOutline18Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';
import { theme } from '../../design-system/theme';
import { membershipTexts as text } from './membershipTexts';

const BENEFITS = ['benefit_papers', 'benefit_sound', 'benefit_climate'] as const;

interface MembershipInformationProps {
  /** Set where no header names the screen: the heading is then its title. */
  isScreenTitle?: boolean;
}

/** The benefits of Canopy's members. */
export const MembershipInformation = ({ isScreenTitle = false }: MembershipInformationProps) => (
  <Box backgroundColor="green.50" borderRadius="md" padding={3} gap={2}>
    <Box alignItems="center" gap={1}>
      <CanopyOutline30Icon width={68} height={68} color="coralGreen" />
      <Text
        variant="lg"
        fontWeight="bold"
        textAlign="center"
        accessibilityRole="header"
        {...(isScreenTitle && { isScreenTitle })}
      >
        {text('title')}
      </Text>
    </Box>
    <Text variant="md">{text('introduction')}</Text>
    {BENEFITS.map((benefit) => (
      <Box key={benefit} flexDirection="row" gap={1}>
        <AlignWithFirstLine lineHeight={theme.textVariants.md.lineHeight}>
          <CheckmarkOutline18Icon color="primaryGreen" />
        </AlignWithFirstLine>
        <Text variant="md" flexShrink={1}>
          {text(benefit)}
        </Text>
      </Box>
    ))}
  </Box>
);
