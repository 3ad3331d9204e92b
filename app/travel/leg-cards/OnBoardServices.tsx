import { useMemo, useState } from 'react';
import { Animated, type LayoutChangeEvent, View } from 'react-native';
import { colors } from '../../components/colors';
import { SIZES } from '../../components/SIZES';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { Box } from '../../design-system/Box';
import { PressArea } from '../../design-system/base/PressArea';
import { DropdownDownFill24Icon, DropdownUpFill24Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';
import type { OnBoardService } from '../legs/Leg';
import { ExpandableBoxAnimation } from './ExpandableBoxAnimation';
import { ExpandableBoxContainer } from './ExpandableBoxContainer';
import { OnBoardServicesModal, type ShownService } from './OnBoardServicesModal';
import { mapKeyToIconName, OnBoardServiceOutlineIcon } from './onBoardServiceIcons';
import { onBoardServicesTexts as text } from './onBoardServicesTexts';

const analyticsEvents = createAnalyticsEvents('TPID_ONBOARD_SERVICES_PRESS');

const border = { borderWidth: 1, borderColor: colors.blueGrey40, borderRadius: 8 };
const padding = { paddingVertical: SIZES.XS, paddingHorizontal: 8 };

/** Leaves out services without an icon: the app doesn't know them. */
function mapService({ key, title, description }: OnBoardService): ShownService[] {
  const iconName = mapKeyToIconName(key);
  return iconName ? [{ iconName, title, description }] : [];
}

interface OnBoardServicesProps {
  services: OnBoardService[];
  /** 0 until the card has been laid out, which the folded list waits for. */
  maxWidth: number;
}

/** What the vehicle offers: icons in a chip that opens into a list. */
export function OnBoardServices({ services, maxWidth }: OnBoardServicesProps) {
  const shown = useMemo(() => services.flatMap(mapService), [services]);
  const [isExpanded, setIsExpanded] = useState(false);
  const [isModalVisible, setIsModalVisible] = useState(false);
  if (shown.length === 0) return null;

  const toggle = () => {
    setIsExpanded(!isExpanded);
    if (!isExpanded) analyticsEvents.TPID_ONBOARD_SERVICES_PRESS();
  };
  return (
    <View style={{ marginTop: SIZES.SM }}>
      <ExpandableBoxAnimation
        isExpanded={isExpanded}
        expandInline
        expandStyles={border}
        compressedContent={(measure, opacity) => (
          <Chip services={shown} isExpanded={isExpanded} onPress={toggle} onLayout={measure} opacity={opacity} />
        )}
        expandedContent={(_, opacity) =>
          (isExpanded || maxWidth > 0) && (
            <ServicesList
              services={shown}
              width={maxWidth}
              isExpanded={isExpanded}
              opacity={opacity}
              onPress={() => setIsExpanded(false)}
              onReadMore={() => setIsModalVisible(true)}
            />
          )
        }
      />
      <OnBoardServicesModal isVisible={isModalVisible} onClose={() => setIsModalVisible(false)} services={shown} />
    </View>
  );
}

interface ChipProps {
  services: ShownService[];
  isExpanded: boolean;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
  opacity: Animated.Value;
}

const Chip = ({ services, isExpanded, onPress, onLayout, opacity }: ChipProps) => (
  <Animated.View onLayout={onLayout} style={{ opacity, marginRight: SIZES.SM }}>
    <PressArea
      accessibilityRole="button"
      accessibilityLabel={text('onboard_services')}
      accessibilityState={{ expanded: isExpanded }}
      onPress={onPress}
      hitSlop={6}
      style={[border, padding, { flexDirection: 'row', alignItems: 'center', gap: SIZES.XS }]}
    >
      <ExpandableBoxContainer marginLeft={0}>
        {services.map(({ iconName, title }) => (
          <OnBoardServiceOutlineIcon key={title} icon={iconName} />
        ))}
      </ExpandableBoxContainer>
      <DropdownDownFill24Icon />
    </PressArea>
  </Animated.View>
);

interface ServicesListProps {
  services: ShownService[];
  width: number;
  isExpanded: boolean;
  opacity: Animated.Value;
  onPress: () => void;
  onReadMore: () => void;
}

/** Any press closes the list. Screen readers and keyboards use the chip for that. */
const ServicesList = ({ services, width, isExpanded, opacity, onPress, onReadMore }: ServicesListProps) => (
  <PressArea accessible={false} onPress={onPress} style={[padding, { width }]}>
    <Animated.View style={{ opacity, flexDirection: 'row' }}>
      <View style={{ flex: 1, gap: SIZES.XS, paddingVertical: SIZES.XS }}>
        {services.map(({ iconName, title }) => (
          <Box key={title} flexDirection="row" alignItems="center" gap={1}>
            <OnBoardServiceOutlineIcon icon={iconName} />
            <Text variant="sm" flexShrink={1}>
              {title}
            </Text>
          </Box>
        ))}
        <Box marginTop={1} alignItems="flex-end">
          <PressArea accessibilityRole="link" isDisabled={!isExpanded} onPress={onReadMore} hitSlop={10}>
            <Text variant="sm" textDecorationLine="underline">
              {text('read_more')}
            </Text>
          </PressArea>
        </Box>
      </View>
      <DropdownUpFill24Icon />
    </Animated.View>
  </PressArea>
);
