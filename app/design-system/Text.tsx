import { type ComponentRef, createContext, type Ref, use, useContext } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import { growText } from '../platform/fontScale';
import { getSpeechLanguageProps } from '../platform/pageLanguage';
import { addSoftHyphens } from './base/addSoftHyphens';
import { FocusedScreenTitle, IsInDialog } from './base/FocusedScreenTitle';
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
    /** For a screen's title: leaves the screen reader where it is, for example on a tab or in a field. */
    keepsFocus?: boolean | undefined;
    ref?: Ref<ComponentRef<typeof PlatformText>>;
  };

/** Limits the growth of headings, which are large already, so that long words still fit into a line. */
const LARGEST_GROWTH: { [variant in TextVariant]?: number } = { 'xl-display': 1.5, 'xl-sans': 1.5, '2xl': 1.5 };

/** The scale of the surrounding text if that was shrunk, so that nested texts shrink with it. */
const SizeAround = createContext<number | undefined>(undefined);

/** A text in one of the theme's variants. Single props override the variant. */
export function Text({ style, variant, color, isScreenTitle, keepsFocus, children, ...given }: TextProps) {
  const props = { maxFontSizeMultiplier: variant && LARGEST_GROWTH[variant], ...given };
  const theme = useTheme();
  const takesFocus = isScreenTitle && !keepsFocus && !use(IsInDialog);
  useSpokenChanges({ ...props, children, takesFocus } as never);
  const sizeAround = useContext(SizeAround);
  const isInsideText = sizeAround !== undefined; // a nested text inherits its colour
  const [own, rest] = splitStyleProps(theme, { color: color ?? (isInsideText ? undefined : 'darkGrey'), ...props });
  const hyphenated = typeof children === 'string' ? addSoftHyphens(children) : children;
  const words = typeof hyphenated === 'string' ? joinSpans(hyphenated) : hyphenated;
  const { size, telling } = useWholeWords(isInsideText ? '' : getNodeText(children), props.maxFontSizeMultiplier);
  const shrunk = sizeAround ?? size;
  // Texts with limited growth can't wrap, for example in a bar, so they keep their `numberOfLines`.
  const needsLines = hasLargeLetters() && !props.maxFontSizeMultiplier && !isInsideText;
  const look = [variant && theme.textVariants[variant], own, style];
  const text = (
    <PlatformText
      {...telling}
      // Android ignores soft hyphens without this.
      {...(hyphenated !== children && { android_hyphenationFrequency: 'normal' })}
      {...getSpeechLanguageProps()}
      {...rest}
      {...(needsLines && { numberOfLines: undefined })}
      {...getHeadingLevel(props.accessibilityRole, isScreenTitle)}
      style={growText(shrunk < 1 ? shrinkText(look, shrunk) : look, props)}
    >
      {typeof children === 'object' ? <SizeAround value={shrunk}>{children}</SizeAround> : words}
    </PlatformText>
  );
  return isScreenTitle ? (
    <FocusedScreenTitle words={children} keepsFocus={keepsFocus}>
      {text}
    </FocusedScreenTitle>
  ) : (
    text
  );
}
