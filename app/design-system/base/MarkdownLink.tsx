import { Link, type LinkProps } from '../Link';
import { TextLink } from '../TextLink';

interface MarkdownLinkProps extends Pick<LinkProps, 'size' | 'variant' | 'href' | 'onPress'> {
  /** It is in no text. */
  isAlone: boolean;
  children: string;
}

/**
 * A link among words is part of their text: iPhones read out no view that lies in a text, and Android gives it one line's
 * height. One that stands alone is a view: of a text, VoiceOver would press where it stood before the page was scrolled.
 */
export const MarkdownLink = ({ isAlone, ...link }: MarkdownLinkProps) =>
  isAlone ? <Link {...link} padding={0} marginLeft={0} paddingTop={1} /> : <TextLink {...link} />;
