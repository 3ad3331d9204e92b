import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import type { StyleProp, ViewStyle } from 'react-native';
import { RadioButton } from '../../../../components/fields/RadioButton';
import { GreyLine } from '../../../../components/layout/GreyLine';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import { currentFlexTicketSelector } from '../../../../travel/flex-tickets/currentFlexTicket';
import { useFlexTicketAtom as isFlexTicketChosenAtom } from '../../../../travel/passengers/planner-passengers/useFlexTicketAtom';
import { modesSelector } from '../../../../travel/search/searchAtoms';
import { flexTicketChoiceTexts } from '../searchFormTexts';
import { SettingsHeading } from './SettingsHeading';

const analyticsEvents = createAnalyticsEvents('FLEX_TICKET_TURN_ON', 'FLEX_TICKET_TURN_OFF');

/** Asks whether to pay with the traveller's flex ticket for this journey. The choice takes effect immediately. */
export function FlexTicketRadioButtons({ lineStyles }: { lineStyles?: StyleProp<ViewStyle> }) {
  const ticket = useAtomValue(currentFlexTicketSelector);
  const [isChosen, setIsChosen] = useAtom(isFlexTicketChosenAtom);
  const setModes = useSetAtom(modesSelector);
  if (!ticket) return null;

  const flip = () => {
    if (isChosen) analyticsEvents.FLEX_TICKET_TURN_OFF();
    else analyticsEvents.FLEX_TICKET_TURN_ON();
    // Paying another way resets the filter for means of transport. Choosing the ticket again keeps it.
    if (isChosen) setModes(RESET);
    setIsChosen(!isChosen);
  };
  const { totalNumberOfRides, passengerDescription } = ticket;
  const rows = [
    {
      text: `${flexTicketChoiceTexts('flex_ticket')} ${totalNumberOfRides} - ${passengerDescription}`,
      isOn: isChosen,
    },
    { text: flexTicketChoiceTexts('use_regular_payment'), isOn: !isChosen },
  ];
  return (
    <Box gap={1.5}>
      <GreyLine style={lineStyles} />
      <SettingsHeading>{flexTicketChoiceTexts('use_your_flex_ticket')}</SettingsHeading>
      {rows.map(({ text, isOn }) => (
        <RadioButton
          key={text}
          size={24}
          value={isOn}
          onValueChange={flip}
          accessibilityRole="radio"
          accessibilityState={{ checked: isOn }}
        >
          <Text variant="sm">{text}</Text>
        </RadioButton>
      ))}
    </Box>
  );
}
