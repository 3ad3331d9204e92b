// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

export const DeleteCircleFill30Icon = createIcon('DeleteCircleFill30Icon', 30, 30, 'M15 3A12 12 0 0 0 15 27A12 12 0 0 0 15 3ZM19.23 17.81L16.41 15L19.23 12.19A1 1 0 0 0 17.81 10.77L15 13.59L12.19 10.77A1 1 0 0 0 10.77 12.19L13.59 15L10.77 17.81A1 1 0 0 0 12.19 19.23L15 16.41L17.81 19.23A1 1 0 0 0 19.23 17.81Z');
