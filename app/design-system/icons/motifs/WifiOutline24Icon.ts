// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const WifiOutline24Icon = createIcon('WifiOutline24Icon', 24, 24, 'M6.62 6.28A12 12 0 0 0 2.71 9.4A.5 .5 0 0 0 3.49 10.03A11 11 0 0 1 20.51 10.03A.5 .5 0 0 0 21.29 9.4A12 12 0 0 0 6.62 6.28ZM5.42 11.62A8.5 8.5 0 0 1 18.58 11.62A.5 .5 0 0 1 17.8 12.25A7.5 7.5 0 0 0 6.2 12.25A.5 .5 0 0 1 5.42 11.62ZM8.13 13.83A5 5 0 0 1 15.87 13.83A.5 .5 0 0 1 15.1 14.47A4 4 0 0 0 8.9 14.47A.5 .5 0 0 1 8.13 13.83ZM10 17A2 2 0 0 1 14 17A2 2 0 0 1 10 17ZM11.29 17.71A1 1 0 0 1 12.71 16.29A1 1 0 0 1 11.29 17.71Z');
