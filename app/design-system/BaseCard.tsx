import { Box, type BoxProps } from './Box';
import { pickProps } from './pickProps';

const CONTENT_PROPS = ['alignItems', 'justifyContent', 'flexDirection', 'alignContent'] as const;

/** The frame of every card; the four layout properties act on its content. */
export function BaseCard({ children, ...props }: BoxProps) {
  const [layout, frame] = pickProps(props, CONTENT_PROPS);
  return (
    <Box borderStyle="solid" borderWidth={1} padding={3} borderRadius="md" {...frame}>
      {/* As high as the frame, which may be higher than the content. */}
      <Box flexDirection="row" flexGrow={1}>
        {/* In a card that is as wide as its content, "flex" would leave that no width on phones. */}
        <Box flexGrow={1} flexShrink={1} {...layout}>
          {children}
        </Box>
      </Box>
    </Box>
  );
}
