import { Box, type BoxProps } from './Box';
import { pickProps } from './pickProps';

const CONTENT_PROPS = ['alignItems', 'justifyContent', 'flexDirection', 'alignContent'] as const;

/** The frame of every card. The four layout props apply to its content. */
export function BaseCard({ children, ...props }: BoxProps) {
  const [layout, frame] = pickProps(props, CONTENT_PROPS);
  return (
    <Box borderStyle="solid" borderWidth={1} padding={3} borderRadius="md" {...frame}>
      {/* Grows with the frame, which may be higher than the content. */}
      <Box flexDirection="row" flexGrow={1}>
        {/* Not "flex": on phones, a card as wide as its content would then have no width. */}
        <Box flexGrow={1} flexShrink={1} {...layout}>
          {children}
        </Box>
      </Box>
    </Box>
  );
}
