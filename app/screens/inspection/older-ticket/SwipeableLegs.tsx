import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { usePages } from '../../../components/layout/usePages';
import { PressArea } from '../../../design-system/base/PressArea';
import type { OlderLeg } from '../../../travel/trips/olderLeg';
import { isJourneyActive } from './isJourneyActive';
import { LegIndexIndicator } from './LegIndexIndicator';
import { olderInspectionTexts as text } from './olderInspectionTexts';
import { TicketInspectionLeg } from './TicketInspectionLeg';

interface SwipeableLegsProps {
  legs: OlderLeg[];
  bus?: boolean;
}

/** Milliseconds until the sheet is open. */
const DELAY = 750;

/** The rides of a ticket as pages. Opens at the current ride. */
export function SwipeableLegs({ legs, bus = false }: SwipeableLegsProps) {
  const window = useWindowDimensions();
  const [listWidth, setListWidth] = useState(window.width - 36);
  const [activeLegIndex, setActiveLegIndex] = useState(0);
  const { pager, index: shown, goTo, onScroll } = usePages(listWidth);
  const findCurrent = useEffectEvent(() =>
    legs.findIndex(({ departureTime, arrivalTime }) => isJourneyActive(departureTime, arrivalTime)),
  );
  const turnTo = useEffectEvent(goTo);

  // Runs only once; after that the traveller chooses the page.
  useEffect(() => {
    const current = findCurrent();
    if (current <= 0) return;
    const timer = setTimeout(() => turnTo(current), DELAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View>
      {legs.length > 1 ? <LegIndexIndicator length={legs.length} activeLegIndex={activeLegIndex} /> : null}
      <View onLayout={({ nativeEvent }) => setListWidth(nativeEvent.layout.width)} style={{ marginTop: 8 }}>
        <ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={(event) => {
            setActiveLegIndex(event.nativeEvent.contentOffset.x / listWidth);
            onScroll(event);
          }}
        >
          {legs.map((leg, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a ride is known by its place
            <View key={index}>
              <TicketInspectionLeg leg={leg} width={listWidth} bus={bus} />
              {index === shown && index > 0 ? (
                <Half side="left" label={text('previous_leg')} onPress={() => goTo(index - 1)} />
              ) : null}
              {index === shown && index < legs.length - 1 ? (
                <Half side="right" label={text('next_leg')} onPress={() => goTo(index + 1)} />
              ) : null}
            </View>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

/** One half of the page. Pressing it turns the page. */
const Half = ({ side, label, onPress }: { side: 'left' | 'right'; label: string; onPress: () => void }) => (
  <PressArea
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={{ position: 'absolute', top: 0, bottom: 0, width: '50%', [side]: 0 }}
  />
);
