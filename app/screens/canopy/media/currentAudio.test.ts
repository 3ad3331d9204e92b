import AsyncStorage from '@react-native-async-storage/async-storage';
import { appStore } from '../../../core/state/appStore';
import { openSound, type Sound } from '../../../platform/soundPlayer';
import { mediaFiles } from '../../../platform/userFiles';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { settle } from '../../../testing/settle';
import { currentAudioAtom, deleteContent, playContent, stopPlaying } from './currentAudio';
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

test('what is deleted while it opens doesn’t come back', async () => {
  const opening = openContent(first);
  deleteContent(first);
  await opening;
  expect(appStore.get(localContentAtom).map(({ id }) => id)).toEqual(['second']);
});
