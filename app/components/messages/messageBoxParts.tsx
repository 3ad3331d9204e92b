/*
 * Supplies parts for building message boxes: a frame style, Markdown text with pressable links,
 * and a line with the publishing date. The parts hold no state; a pressed link goes to the
 * caller's handler or, without one, to `links.open`.
 */
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { Markdown } from '../../design-system/base/Markdown';
import { MarkdownLink } from '../../design-system/base/MarkdownLink';
import { Text } from '../../design-system/Text';
import { links } from '../../platform/links';
import { SIZES } from '../SIZES';
import { messageBoxTexts } from './messageBoxTexts';

export const boxStyle = { padding: SIZES.SM, borderRadius: 8 };

export type LinkHandler = (url: string) => void;

/**
 * Nobody waits for this promise, so a failure is caught here; otherwise it would become an
 * unhandled rejection.
 */
const openOutside: LinkHandler = (url) => void links.open(url).catch(doNothingAndReturnUndefined);

interface MessageMarkdownProps {
  children: string;
  hasTypography?: boolean;
  onLinkPress?: LinkHandler | undefined;
}

export const MessageMarkdown = ({
  children,
  hasTypography = false,
  onLinkPress = openOutside,
}: MessageMarkdownProps) => (
  <Markdown
    textVariant="sm"
    hasTypography={hasTypography}
    renderLink={(url, text, key, isAlone) => (
      <MarkdownLink key={key} size="sm" variant="secondary" onPress={() => onLinkPress(url)} isAlone={isAlone}>
        {text}
      </MarkdownLink>
    )}
  >
    {children}
  </Markdown>
);

/**
 * Expects a date that is already formatted. Undefined or an empty text draws no line.
 */
export const PublishedLine = ({ publishedAt }: { publishedAt: string | undefined }) =>
  publishedAt ? <Text variant="xs" marginTop={1}>{`${messageBoxTexts('published')}: ${publishedAt}`}</Text> : null;
