// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const HeadphonesFill24Icon = createIcon('HeadphonesFill24Icon', 24, 24, 'M5.25 11V11.01A2.5 2.5 0 0 0 3 13.5V17A2.5 2.5 0 0 0 5.5 19.5H8V11H6.75A5.25 5.25 0 0 1 17.25 11H16V19.5H18.5A2.5 2.5 0 0 0 21 17V13.5A2.5 2.5 0 0 0 18.75 11.01V11A6.75 6.75 0 0 0 5.25 11Z');
