import { type ComponentRef, createContext, type Ref, use, useContext } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import { growText } from '../platform/fontScale';
import { getVoice } from '../platform/pageLanguage';
import { ArrivingTitle, IsInDialog } from './base/ArrivingTitle';
import { addSoftHyphens } from './base/addSoftHyphens';
import { getHeadingLevel, type HeadingLevelProps } from './base/getHeadingLevel';
import { joinSpans } from './base/joinSpans';
import { useSpokenChanges } from './base/useSpokenChanges';
import { hasLargeLetters } from './base/useTextGrowth';
import { shrinkText, useWholeWords } from './base/useWholeWords';
import { getNodeText } from './getNodeText';
import { useTheme } from './OrbelProvider';
import { type StyleProps, splitStyleProps } from './styleProps';
import type { TextVariant } from './theme';

export type TextProps = Omit<PlatformTextProps, keyof StyleProps> &
  StyleProps &
  HeadingLevelProps & {
    variant?: TextVariant | undefined;
    /** Of a screen's title: the screen reader stays where it is, such as on a tab or in a field. */
    keepsFocus?: boolean | undefined;
    ref?: Ref<ComponentRef<typeof PlatformText>>;
  };

/** Long words of headings, which are large as they are, still fit into a line. */
const LARGEST_GROWTH: { [variant in TextVariant]?: number } = { 'xl-display': 1.5, 'xl-sans': 1.5, '2xl': 1.5 };

/** Of a text that holds others: to which part of their size they shrink with it. */
const SizeAround = createContext<number | undefined>(undefined);

/** A text in one of the theme's variants; single properties override the variant. */
export function Text({ style, variant, color, isScreenTitle, keepsFocus, children, ...given }: TextProps) {
  const props = { maxFontSizeMultiplier: variant && LARGEST_GROWTH[variant], ...given };
  const theme = useTheme();
  const takesFocus = isScreenTitle && !keepsFocus && !use(IsInDialog);
  useSpokenChanges({ ...props, children, takesFocus } as never);
  const sizeAround = useContext(SizeAround);
  const isInsideText = sizeAround !== undefined; // then the colour is that of the text around it
  const [own, rest] = splitStyleProps(theme, { color: color ?? (isInsideText ? undefined : 'darkGrey'), ...props });
  const hyphenated = typeof children === 'string' ? addSoftHyphens(children) : children;
  const words = typeof hyphenated === 'string' ? joinSpans(hyphenated) : hyphenated;
  const { size, telling } = useWholeWords(isInsideText ? '' : getNodeText(children), props.maxFontSizeMultiplier);
  const shrunk = sizeAround ?? size;
  // What can't wrap, as in a bar, doesn't grow so far either.
  const needsLines = hasLargeLetters() && !props.maxFontSizeMultiplier && !isInsideText;
  const look = [variant && theme.textVariants[variant], own, style];
  const text = (
    <PlatformText
      {...telling}
      // Without it, Android passes over soft hyphens, too.
      {...(hyphenated !== children && { android_hyphenationFrequency: 'normal' })}
      {...getVoice()}
      {...rest}
      {...(needsLines && { numberOfLines: undefined })}
      {...getHeadingLevel(props.accessibilityRole, isScreenTitle)}
      style={growText(shrunk < 1 ? shrinkText(look, shrunk) : look, props)}
    >
      {typeof children === 'object' ? <SizeAround value={shrunk}>{children}</SizeAround> : words}
    </PlatformText>
  );
  return isScreenTitle ? (
    <ArrivingTitle words={children} keepsFocus={keepsFocus}>
      {text}
    </ArrivingTitle>
  ) : (
    text
  );
}
