import { Box, type BoxProps } from './Box';
import { Markdown } from './base/Markdown';
import { Link } from './Link';
import { TextLink } from './TextLink';
import type { TextVariant } from './theme';

interface MarkdownTextProps extends Omit<BoxProps, 'children'> {
  textVariant?: TextVariant;
  /** Markdown. */
  children: string;
}

/**
 * A link among words is part of their text: iPhones read out no view that lies in a text, and Android gives it one line's
 * height. One that stands alone is a view: of a text, VoiceOver would press where it stood before the page was scrolled.
 */
export const MarkdownText = ({ textVariant = 'sm', children, ...props }: MarkdownTextProps) => (
  <Box {...props}>
    <Markdown
      textVariant={textVariant}
      hasTypography
      renderLink={(href, text, key, isAlone) => {
        const link = { size: textVariant as 'sm', variant: 'primary', href } as const;
        return isAlone ? (
          <Link key={key} {...link} padding={0} marginLeft={0} paddingTop={1}>
            {text}
          </Link>
        ) : (
          <TextLink key={key} {...link}>
            {text}
          </TextLink>
        );
      }}
    >
      {children}
    </Markdown>
  </Box>
);
