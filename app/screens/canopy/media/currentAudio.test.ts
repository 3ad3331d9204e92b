import AsyncStorage from '@react-native-async-storage/async-storage';
import { appStore } from '../../../core/state/appStore';
import { openSound, type Sound, type SoundStatus } from '../../../platform/soundPlayer';
import { mediaFiles } from '../../../platform/userFiles';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { settle } from '../../../testing/settle';
import { currentAudioAtom, deleteContent, jump, playContent, stopPlaying, togglePlaying } from './currentAudio';
import { type LocalContent, localContentAtom, openContent } from './localContent';

jest.mock('../../../platform/soundPlayer', () => ({ openSound: jest.fn() }));

const createSound = (): Sound => ({
  play: jest.fn(),
  pause: jest.fn(),
  seekTo: jest.fn(),
  getStatus: () => ({ currentTime: 0, duration: 0 }),
  remove: jest.fn(),
});
const createContent = (id: string): LocalContent => ({
  id,
  type: 'PODCAST',
  title: id,
  description: '',
  sizeInBytes: undefined,
  userId: 'kari',
  fileName: id,
  lastUsed: 0,
});
const [first, second] = [createContent('first'), createContent('second')];

beforeEach(async () => {
  await AsyncStorage.clear();
  fakeNetwork();
  appStore.set(localContentAtom, [first, second]);
  jest.spyOn(mediaFiles, 'open').mockImplementation(async (_, name) => `file:///${name}`);
});
afterEach(() => {
  stopPlaying();
  jest.restoreAllMocks();
});

test('a sound that fails late doesn’t silence the next one', async () => {
  let fail = (_: Error) => {};
  const sound = createSound();
  jest
    .mocked(openSound)
    .mockReturnValueOnce(new Promise((_, reject) => (fail = reject)))
    .mockResolvedValueOnce(sound);
  const opening = playContent(first);
  await settle();
  await playContent(second);
  fail(new Error('Broken'));
  await opening;
  expect(appStore.get(currentAudioAtom)?.content.id).toBe('second');
  expect(sound.remove).not.toHaveBeenCalled();
});

test('content that is deleted while it opens doesn’t come back', async () => {
  const opening = openContent(first);
  deleteContent(first);
  await opening;
  expect(appStore.get(localContentAtom).map(({ id }) => id)).toEqual(['second']);
});

test('plays a finished sound from the start, even if an iPhone reports a time before the end', async () => {
  const sound = { ...createSound(), getStatus: () => ({ currentTime: 59.9, duration: 60 }) };
  jest.mocked(openSound).mockResolvedValueOnce(sound);
  await playContent(first);
  const tell = jest.mocked(openSound).mock.lastCall?.[2] as (status: SoundStatus) => void;
  const end = { currentTime: 60, duration: 60, playing: false, error: null };
  tell({ ...end, didJustFinish: true });
  tell({ ...end, currentTime: 59.9, didJustFinish: false });
  await togglePlaying();
  expect(sound.seekTo).toHaveBeenLastCalledWith(0);
  tell({ ...end, didJustFinish: true });
  await jump('backward');
  await togglePlaying();
  expect(sound.seekTo).toHaveBeenLastCalledWith(44.9);
});
