// Written by tools/icons/build.ts: change the motif there.
import { createIcon } from '../createIcon';

/**
 * The three letters, y 10.24 to 13.99, are subpaths inside the page, so even-odd turns them into
 * holes. P and D each need a further subpath to fill their bowls again; F has no enclosed area and
 * needs none.
 */
export const PdfFill24Icon = createIcon('PdfFill24Icon', 24, 24, [{"type":"path","d":"M13 3V7.5A1 1 0 0 0 14 8.5H18","stroke":"theme","strokeLinejoin":"round"},{"type":"path","d":"M5 3.5A1.5 1.5 0 0 1 6.5 2H13.33A.5 .5 0 0 1 13.7 2.16L18.87 7.74A.5 .5 0 0 1 19 8.08V20.5A1.5 1.5 0 0 1 17.5 22H6.5A1.5 1.5 0 0 1 5 20.5V3.5ZM17.75 8H14A.5 .5 0 0 1 13.5 7.5V3.42L17.75 8ZM8.63 10.24H7V13.99H7.75V12.86H8.63A1.31 1.31 0 0 0 8.63 10.24ZM10.63 10.24H12A1.87 1.87 0 0 1 12 13.99H10.63V10.24ZM14.75 13.99H15.5V12.61H16.63V11.86H15.5V10.99H17V10.24H14.75V13.99ZM8.63 12.11H7.75V10.99H8.63A.56 .56 0 0 1 8.63 12.11ZM12 13.24H11.38V10.99H12A1.12 1.12 0 0 1 12 13.24Z","fillRule":"evenodd"}]);
