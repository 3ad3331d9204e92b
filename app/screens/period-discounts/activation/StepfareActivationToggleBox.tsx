import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { Toggle } from '../../../components/fields/Toggle';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { LadderfareFill30Icon } from '../../../design-system/icons';
import { Link } from '../../../design-system/Link';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { stepfareTexts } from '../stepfareTexts';
import type { StepfareActivationProps } from './StepfareActivationProps';
import { StepfareReadMoreModal } from './StepfareReadMoreModal';
import { useStepfareSwitch } from './useStepfareSwitch';

const analyticsEvents = createAnalyticsEvents('LADDERFARE_READ_MORE_ACTIVATION_INFO');

/** Asks whether this purchase shall start a period. */
export function StepfareActivationToggleBox(props: StepfareActivationProps) {
  const { colors } = useTheme();
  const isSweden = useIsAppRegionSweden();
  const readMore = useDisclosure();
  const flip = useStepfareSwitch(props);
  const openReadMore = () => {
    readMore.onOpen();
    analyticsEvents.LADDERFARE_READ_MORE_ACTIVATION_INFO();
  };
  return (
    <Box
      gap={2}
      padding={3}
      borderRadius="md"
      borderStyle="solid"
      borderWidth={1}
      borderColor="silver"
      backgroundColor="white"
    >
      <Box flexDirection="row" alignItems="center" gap={2}>
        <LadderfareFill30Icon color="ocean" />
        <Text variant="sm" fontWeight="bold" flex={1}>
          {stepfareTexts('start_ladderfare_agreement')}
        </Text>
        <Toggle
          side={props.startNewStepfare ? 'right' : 'left'}
          onValueChange={() => void flip()}
          customColorTheme={{
            backgroundColorSwitchRight: colors.ocean,
            borderColorSwitchRight: colors.ocean,
            backgroundColorSwitchLeft: colors.osloGrey,
            borderColorSwitchLeft: colors.osloGrey,
          }}
          accessibilityLabel={stepfareTexts('start_ladderfare_agreement')}
        />
      </Box>
      <Text variant="sm">{stepfareTexts('activation_and_info_box_part_1')}</Text>
      {isSweden ? (
        <Text variant="sm" fontWeight="bold">
          {stepfareTexts('activation_and_info_box_sweden_ends_notice')}
        </Text>
      ) : (
        <Text variant="sm">{stepfareTexts('activation_and_info_box_part_2')}</Text>
      )}
      <Link variant="secondary" size="sm" onPress={openReadMore}>
        {stepfareTexts('read_more')}
      </Link>
      <StepfareReadMoreModal isVisible={readMore.isOpen} onClose={readMore.onClose} />
    </Box>
  );
}
