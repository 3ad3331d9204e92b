import type { ComponentType } from 'react';
import { ScrollView, type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { useTheme } from '../../../design-system/OrbelProvider';

/** The props of a card that buys a ticket again. */
export interface RebuyButtonProps<Ticket> {
  ticket: Ticket;
  style: StyleProp<ViewStyle>;
}

interface ExpressPurchaseContainerProps<Ticket> {
  tickets: Ticket[];
  ButtonComponent: ComponentType<RebuyButtonProps<Ticket>>;
  getKey: (ticket: Ticket) => string;
}

/** The visible part of the next card. */
const NEXT_CARD = 80;
const WIDEST = 400;

/** One card over the whole width, or several side by side. */
export function ExpressPurchaseContainer<Ticket>({
  tickets,
  ButtonComponent,
  getKey,
}: ExpressPurchaseContainerProps<Ticket>) {
  const { width } = useWindowDimensions();
  const { spacing } = useTheme();
  const [first] = tickets;
  if (first && tickets.length === 1) return <ButtonComponent ticket={first} style={{ marginRight: 6 }} />;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ marginHorizontal: -spacing[3] }}
      contentContainerStyle={{ paddingHorizontal: spacing[3] }}
    >
      {tickets.map((ticket) => (
        <ButtonComponent
          key={getKey(ticket)}
          ticket={ticket}
          style={{ width: Math.min(width - NEXT_CARD, WIDEST), marginRight: 15 }}
        />
      ))}
    </ScrollView>
  );
}
