/*
 * Holds the texts of message boxes in Norwegian, Swedish and English, one bundle for the box
 * itself and one that names the kinds of message.
 */
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/**
 * Tests look up the Norwegian texts literally, so a change here must be made there too.
 */
export const messageBoxTexts = createTextWithBundle({
  close_modal_accessibility_label: { no: 'Lukk melding', sv: 'Stäng meddelande', en: 'Close message' },
  published: { no: 'Publisert', sv: 'Publicerad', en: 'Published' },
  /** Heading above a screen's notices. */
  messages: { no: 'Meldinger', sv: 'Meddelanden', en: 'Messages' },
});

/**
 * The name is part of the heading a screen reader meets: an important message titled 'Buss for
 * tog' is found as 'Viktig melding: Buss for tog'.
 */
export const messageTypeTexts = createTextWithBundle({
  ALTERNATIVE_TRANSPORT: { no: 'Alternativ transport', sv: 'Ersättningstrafik', en: 'Alternative transport' },
  CONFIRMATION: { no: 'Bekreftelse', sv: 'Bekräftelse', en: 'Confirmation' },
  CRITICAL: { no: 'Kritisk melding', sv: 'Kritiskt meddelande', en: 'Critical message' },
  ERROR: { no: 'Feilmelding', sv: 'Felmeddelande', en: 'Error message' },
  IMPORTANT_MESSAGE: { no: 'Viktig melding', sv: 'Viktigt meddelande', en: 'Important message' },
  INFO: { no: 'Informasjon', sv: 'Information', en: 'Information' },
  INFOv2: { no: 'Informasjon', sv: 'Information', en: 'Information' },
  SHORT_TRANSFER_NOTICE: { no: 'Kort byttetid', sv: 'Kort bytestid', en: 'Short transfer time' },
});
