// This header's own close button. The one in ModalCloseButton.tsx is for modals without this header.

import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { isSmallScreen } from '../../core/device/device';
import { PressArea } from '../../design-system/base/PressArea';
import { CloseFill30Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';
import { GreyLine } from '../layout/GreyLine';
import { SIZES } from '../SIZES';
import { modalHeaderTexts } from './modalHeaderTexts';

type ButtonRef = ComponentProps<typeof PressArea>['ref'];

interface ModalTextHeaderProps {
  /** A text is shown as title; other content is shown unchanged. */
  children?: ReactNode;
  onClose: () => void;
  /** Style of the view around content other than text. */
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  closeButtonRef?: ButtonRef;
  hideGreyLine?: boolean;
}

/** A modal's title and close button. */
export const ModalTextHeader = ({
  children,
  onClose,
  style,
  headerStyle,
  closeButtonRef,
  hideGreyLine = false,
}: ModalTextHeaderProps) => (
  <View style={{ zIndex: 1 }}>
    <View style={[row, headerStyle]}>
      <View style={{ flex: 1, marginRight: SIZES.SM }}>
        {typeof children === 'string' ? (
          <Title>{children}</Title>
        ) : (
          <View accessible accessibilityRole="header" style={style}>
            {children}
          </View>
        )}
      </View>
      <ModalCloseButton onClose={onClose} closeButtonRef={closeButtonRef} />
    </View>
    {hideGreyLine ? null : <GreyLine style={{ width: 'auto', marginHorizontal: SIZES.MD }} />}
  </View>
);

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: SIZES.MD,
  paddingTop: SIZES.MD,
  paddingBottom: SIZES.SM,
} as const;

const Title = ({ children }: { children: string }) => (
  <Text
    accessibilityRole="header"
    allowFontScaling={false}
    variant={isSmallScreen() ? 'md' : 'xl-display'}
    fontWeight={isSmallScreen() ? 'normal' : 'bold'}
  >
    {children}
  </Text>
);

interface ModalCloseButtonProps {
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  closeButtonRef?: ButtonRef;
}

export const ModalCloseButton = ({ onClose, style, closeButtonRef }: ModalCloseButtonProps) => (
  <PressArea
    ref={closeButtonRef}
    feedback="dim"
    accessibilityRole="button"
    accessibilityLabel={modalHeaderTexts('close')}
    onPress={onClose}
    style={[{ padding: SIZES.MD, margin: -SIZES.MD }, style]}
  >
    <CloseFill30Icon color="primaryGreen" />
  </PressArea>
);
