import { Link, type LinkProps } from '../Link';
import { TextLink } from '../TextLink';

interface MarkdownLinkProps extends Pick<LinkProps, 'size' | 'variant' | 'href' | 'onPress'> {
  /** The link is a paragraph of its own, not inside a text. */
  isAlone: boolean;
  children: string;
}

/**
 * Within a sentence the link is a text: a view inside a text is skipped by iPhones' screen reader and cut to one line
 * on Android. On its own it is a view: on a text, VoiceOver would press the position from before a scroll.
 */
export const MarkdownLink = ({ isAlone, ...link }: MarkdownLinkProps) =>
  isAlone ? <Link {...link} padding={0} marginLeft={0} paddingTop={1} /> : <TextLink {...link} />;
