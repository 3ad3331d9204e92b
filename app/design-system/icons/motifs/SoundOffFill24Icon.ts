// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const SoundOffFill24Icon = createIcon('SoundOffFill24Icon', 24, 24, 'M2.5 9.8A1 1 0 0 1 3.5 8.8H6.68L10.76 5.59A1 1 0 0 1 12.38 6.38V17.62A1 1 0 0 1 10.76 18.41L6.68 15.2H3.5A1 1 0 0 1 2.5 14.2V9.8ZM18.12 11.35L15.56 9.22A.5 .5 0 0 0 14.92 9.98L17.34 12L14.92 14.02A.5 .5 0 0 0 15.56 14.78L18.12 12.65L20.68 14.78A.5 .5 0 0 0 21.32 14.02L18.9 12L21.32 9.98A.5 .5 0 0 0 20.68 9.22L18.12 11.35Z');
