import { type ReactNode, useEffect } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, type BoxProps } from '../../design-system/Box';
import type { ColorName } from '../../design-system/theme';
import { contentWidth } from './contentWidth';
import { useAbsoluteFooterGradient } from './FooterGradient';
import { KeyboardSafeScrollView } from './KeyboardSafeScrollView';
import type { KeyboardSafeScrollViewProps } from './KeyboardSafeScrollViewProps';
import { PageFooter } from './PageFooter';
import { useBottomInset } from './useBottomInset';
import { useIsLowWindow } from './useIsLowWindow';
import { useIsLandscape } from './useOrientation';

interface PageProps
  extends Omit<BoxProps, 'backgroundColor' | 'tabIndex'>,
    Omit<KeyboardSafeScrollViewProps, 'style' | 'extraScrollHeight' | 'children'> {
  /** Fixed above the content, at full width. */
  header?: ReactNode;
  /**
   * Usually the button that leads on. Fixed below the content, except in low windows, where it scrolls with it. It is
   * remounted when this changes, so keep its state in the screen.
   */
  footer?: ReactNode;
  /** For forms: the footer also scrolls with the content in landscape, where the keyboard leaves no space for it. */
  isFooterLoose?: boolean;
  /** The colour of the footer's background. */
  footerColor?: ColorName;
  /** How far down the footer its colour becomes opaque, as a fraction of its height. */
  footerFade?: number;
  /** Fixed below the content, at full width and without padding. */
  bar?: ReactNode;
  /** For pages without a header: adds space for the phone's top edge. */
  isTopmost?: boolean;
  backgroundColor?: ColorName;
  /** For maps and bands of colour. Put other content into a `Column`. */
  isFullWidth?: boolean;
  /** The content has been sent and can't be changed until the answer is there. The header stays usable. */
  isBusy?: boolean;
}

/**
 * The frame of every scrolling screen: sets its width and the space for the phone's edges, the keyboard and the footer.
 * Other props go to the box around the content.
 */
export function Page({
  header,
  footer,
  isFooterLoose = false,
  footerColor,
  footerFade,
  bar,
  isTopmost = false,
  backgroundColor = 'white',
  isFullWidth = false,
  isBusy = false,
  innerRef,
  onScroll,
  scrollEventThrottle,
  showsVerticalScrollIndicator,
  refreshControl,
  tabIndex,
  style,
  ...content
}: PageProps) {
  const { top, left, right } = useSafeAreaInsets();
  const bottom = useBottomInset();
  const { footerHeight, handleLayoutChanged } = useAbsoluteFooterGradient();
  const isLandscape = useIsLandscape();
  const isPinned = !useIsLowWindow() && !(isFooterLoose && isLandscape);
  const room = footer && isPinned ? footerHeight : 0;
  const foot = footer ? (
    <PageFooter
      isPinned={isPinned}
      color={footerColor}
      fade={footerFade}
      paddingHorizontal={content.paddingHorizontal ?? content.padding}
      onLayout={handleLayoutChanged}
    >
      {footer}
    </PageFooter>
  ) : null;
  useEffect(() => {
    if (isBusy) Keyboard.dismiss();
  }, [isBusy]);
  // Undefined rather than "auto", which in browsers would accept presses even inside a parent that ignores them.
  const presses = isBusy ? ({ pointerEvents: 'none' } as const) : undefined;
  return (
    <Box flex={1} backgroundColor={backgroundColor} style={{ paddingTop: isTopmost ? top : 0 }}>
      {header}
      <Box flex={1}>
        <KeyboardSafeScrollView
          innerRef={innerRef}
          onScroll={onScroll}
          scrollEventThrottle={scrollEventThrottle}
          showsVerticalScrollIndicator={showsVerticalScrollIndicator}
          refreshControl={refreshControl}
          tabIndex={tabIndex}
          extraScrollHeight={room}
          style={{ flexGrow: 1, paddingBottom: footer || bar ? room : bottom }}
        >
          <Box flexGrow={1} style={[presses, isFullWidth ? undefined : { paddingLeft: left, paddingRight: right }]}>
            <Box flexGrow={1} {...content} style={[isFullWidth ? undefined : contentWidth, style]} />
          </Box>
          {isPinned ? null : foot}
        </KeyboardSafeScrollView>
        {isPinned ? foot : null}
      </Box>
      {bar}
    </Box>
  );
}
