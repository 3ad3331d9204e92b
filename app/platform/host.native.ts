import { NativeModules } from 'react-native';
import { buildSettings } from './buildSettings';
import { createHostStandIn } from './hostStandIn';
import { sessionStore } from './sessionStore';
import type { Host } from './types';

// Without its host an app in production can't do anything true: the calls then fail as they should.
const isHostExpected = buildSettings.ENV === 'production' || Boolean(NativeModules.BrenkNativeBridge);

/** The bridge modules of the phone's host. */
export const host: Host = isHostExpected ? (NativeModules as unknown as Host) : createHostStandIn(sessionStore);
