const RATE = 8000;
const SECONDS = 5;
/** The frequencies of the tune, in hertz. */
const NOTES = [262, 330, 392, 523, 392];

/** Five quiet seconds of sound as a WAV file. */
export function createWav(): Buffer {
  const header = Buffer.alloc(44);
  const length = RATE * SECONDS;
  header.write('RIFF', 0);
  header.writeUInt32LE(36 + length, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20); // uncompressed
  header.writeUInt16LE(1, 22); // mono
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE, 28);
  header.writeUInt16LE(1, 32);
  header.writeUInt16LE(8, 34); // bits per sample
  header.write('data', 36);
  header.writeUInt32LE(length, 40);
  const samples = Buffer.alloc(length);
  for (let at = 0; at < length; at += 1) {
    const note = NOTES[Math.floor((at / length) * NOTES.length)] ?? 0;
    const fading = 1 - ((at * NOTES.length) % length) / length;
    samples[at] = 128 + 30 * fading * Math.sin((2 * Math.PI * note * at) / RATE);
  }
  return Buffer.concat([header, samples]);
}
