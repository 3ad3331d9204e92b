// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const PictureFill30Icon = createIcon('PictureFill30Icon', 30, 30, 'M4 5.88A1.87 1.87 0 0 1 5.88 4H24.13A1.87 1.87 0 0 1 26 5.88V24.13A1.87 1.87 0 0 1 24.13 26H5.88A1.88 1.88 0 0 1 4 24.13V5.88ZM16.98 10.6A1.98 1.98 0 0 1 20.94 10.6A1.98 1.98 0 0 1 16.98 10.6ZM4.98 20.96L11.28 14.24A.5 .5 0 0 1 11.99 14.23L16.68 18.91L19.27 16.33A.5 .5 0 0 1 19.97 16.33L25.01 21.37A.5 .5 0 0 1 24.31 22.07L19.62 17.39L17.03 19.97A.5 .5 0 0 1 16.33 19.97L11.65 15.3L5.7 21.64A.5 .5 0 0 1 4.98 20.96Z');
