import { NativeModules } from 'react-native';
import { buildSettings } from './buildSettings';
import { createHostStandIn } from './hostStandIn';
import { sessionStore } from './sessionStore';
import type { Host } from './types';

// In production a missing host must not be imitated: its calls then fail.
const isHostExpected = buildSettings.ENV === 'production' || Boolean(NativeModules.BrenkNativeBridge);

export const host: Host = isHostExpected ? (NativeModules as unknown as Host) : createHostStandIn(sessionStore);
