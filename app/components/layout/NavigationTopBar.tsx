import type { ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analyticsEvents } from '../../core/analytics/analyticsEvents';
import { isAndroid } from '../../core/device/device';
import { navigationToPreviousStack } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import { BackButton } from '../../design-system/BackButton';
import { Box } from '../../design-system/Box';
import { LARGEST_IN_BAR } from '../../design-system/base/useTextGrowth';
import { CloseButton } from '../../design-system/CloseButton';
import { Heading, type HeadingProps } from '../../design-system/Heading';
import { useTheme } from '../../design-system/OrbelProvider';
import { useIsLandscape } from './useOrientation';

interface NavigationTopBarProps {
  title?: string;
  titleSize?: HeadingProps['variant'];
  hideBackButton?: boolean;
  hideCloseButton?: boolean;
  /** Called instead of going back one screen. */
  onGoBack?: () => void;
  /** Called instead of closing the whole stack. */
  onClose?: () => void;
  /** If given, presses on the back button are logged under this name. */
  originForTracking?: string;
  /** Replaces the close button. */
  alternativeRightButton?: ReactElement;
  hideBottomBorder?: boolean;
}

/** The top bar of screens that draw their own header. */
export function NavigationTopBar({
  title,
  titleSize = 'sm',
  hideBackButton = false,
  hideCloseButton = false,
  onGoBack,
  onClose,
  originForTracking,
  alternativeRightButton,
  hideBottomBorder = false,
}: NavigationTopBarProps) {
  const navigation = useNavigation();
  const { spacing } = useTheme();
  const { top, left, right } = useSafeAreaInsets();
  const paddingVertical = usePaddingVertical();
  const goBack = () => {
    if (originForTracking) analyticsEvents.BACK_BUTTON({ origin: originForTracking });
    if (onGoBack) onGoBack();
    else navigation.goBack();
  };
  const close = onClose ?? (() => navigationToPreviousStack(navigation));
  const hasOnlyCloseButton = hideBackButton && !title && !hideCloseButton;

  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent={hasOnlyCloseButton ? 'flex-end' : 'space-between'}
      style={{
        paddingTop: top + paddingVertical,
        paddingBottom: paddingVertical,
        paddingLeft: left + spacing[2],
        paddingRight: right + spacing[2],
        borderBottomWidth: hideBottomBorder ? 0 : 1,
        borderBottomColor: 'rgba(0,0,0,0.2)',
      }}
    >
      {hideBackButton ? <PlaceHolder /> : <BackButton size="sm" onPress={goBack} />}
      {title ? <HeaderTitle title={title} size={titleSize} /> : null}
      {alternativeRightButton ?? (hideCloseButton ? <PlaceHolder /> : <CloseButton size="sm" onPress={close} />)}
    </Box>
  );
}

function usePaddingVertical() {
  const { spacing } = useTheme();
  if (!useIsLandscape()) return spacing[2];
  return isAndroid() ? 0 : spacing[0.5];
}

/** As large as a button, to keep the title centred. */
function PlaceHolder() {
  const { spacing } = useTheme();
  const size = spacing[4] + 2 * spacing[1];
  return <Box width={size} height={size} />;
}

const HeaderTitle = ({ title, size }: { title: string; size: HeadingProps['variant'] }) => (
  <Box flex={1} marginHorizontal={1.5}>
    <Heading isScreenTitle variant={size} color="darkGrey" maxFontSizeMultiplier={LARGEST_IN_BAR} textAlign="center">
      {title}
    </Heading>
  </Box>
);
