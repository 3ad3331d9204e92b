import { UIManager } from 'react-native';
import { isDevEnvironment } from '../core/device/appVersion';
import { isAndroid } from '../core/device/device';
import { loadFonts } from '../design-system/loadFonts';
import { registerPlaybackService } from '../platform/playbackService';
import { startApp } from '../platform/startApp';
import { updates } from '../platform/updates';
import { connectCore } from './connectCore';
import { Main } from './Main';

export function startTavo(): void {
  connectCore();
  loadFonts();
  if (isAndroid()) UIManager.setLayoutAnimationEnabledExperimental?.(true);
  startApp('Tavo', isDevEnvironment() ? Main : underUpdateService());
  registerPlaybackService(() =>
    import('../screens/canopy/media/TrackPlayerService').then((module) => module.TrackPlayerService()),
  );
}

function underUpdateService() {
  return updates.wrap(Main, {
    checkFrequency: 'ON_APP_RESUME',
    installMode: 'ON_NEXT_RESUME',
    mandatoryInstallMode: 'IMMEDIATE',
    minimumBackgroundDuration: 600,
    rollbackRetryOptions: { delayInHours: 3, maxRetryAttempts: 3 },
  });
}
