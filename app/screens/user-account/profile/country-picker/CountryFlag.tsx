import { Box } from '../../../../design-system/Box';
import { Picture } from '../../../../design-system/Picture';
import { getFlagIndex } from './countries';
import flags from './flags.png';

const WIDTH = 24;
const HEIGHT = 16;
const COLUMNS = 16;
const ROWS = 16;

/** Shows one flag from the image that contains all of them. */
export function CountryFlag({ code }: { code: string }) {
  const index = getFlagIndex(code);
  const left = -WIDTH * (index % COLUMNS);
  const top = -HEIGHT * Math.floor(index / COLUMNS);
  return (
    <Box width={WIDTH} height={HEIGHT} overflow="hidden" style={{ borderRadius: 2 }}>
      <Picture
        source={flags}
        style={{ position: 'absolute', left, top, width: WIDTH * COLUMNS, height: HEIGHT * ROWS }}
      />
      <Box position="absolute" top={0} right={0} bottom={0} left={0} style={outline} />
    </Box>
  );
}

/** Keeps white flags visible. */
const outline = { borderWidth: 1, borderColor: 'rgba(0,0,0,0.12)', borderRadius: 2 };
