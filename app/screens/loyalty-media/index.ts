/*
 * Exports `PDFView` as a component made by `notBuilt` from its name.
 */
import { notBuilt } from '../../components/notBuilt';

export const PDFView = notBuilt('PDFView');
