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
import { useIsLowWindow } from './useIsLowWindow';
import { useLowerEdge } from './useLowerEdge';
import { useIsLandscape } from './useOrientation';

interface PageProps
  extends Omit<BoxProps, 'backgroundColor' | 'tabIndex'>,
    Omit<KeyboardSafeScrollViewProps, 'style' | 'extraScrollHeight' | 'children'> {
  /** Stands still above the content, from edge to edge. */
  header?: ReactNode;
  /**
   * The way on. It stays in sight, but in a low window it comes after the content, and so begins anew when the phone
   * turns: what must not be lost belongs to the screen.
   */
  footer?: ReactNode;
  /** For forms, where the keyboard leaves no room for it: it comes after the content on a phone held sideways, too. */
  isFooterLoose?: boolean;
  /** What the content fades into above the footer's buttons. */
  footerColor?: ColorName;
  /** How far down the footer that colour is full, as a part of its height. */
  footerFade?: number;
  /** Stands still below the content, from edge to edge, and brings its own distances. */
  bar?: ReactNode;
  /** For a page without any header: it keeps clear of the phone's upper edge, too. */
  isTopmost?: boolean;
  backgroundColor?: ColorName;
  /** For maps and bands of colour, which hold a `Column` each. */
  isFullWidth?: boolean;
  /** What it shows is on its way: nothing of it changes until the answer is there. The ways out in the header stay open. */
  isBusy?: boolean;
}

/**
 * The frame of every screen that scrolls: how wide it is, how far from the phone's edges, and how much room keyboard and
 * footer need. Everything else goes to the box around the content. The footer is as wide as that.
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
  const bottom = useLowerEdge();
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
  // In browsers, "auto" would take presses where the page stands in something that takes none.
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
