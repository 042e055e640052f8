import { SoundManager } from '../../../base/SoundManager';
import { logics } from '../../../boot/platform/hooks';
import { appHost } from './appHost';
import { apps } from './apps';

for (const [kind, app] of Object.entries(apps)) {
  logics[kind] = appHost(app);
  SoundManager.hostMusic.set(kind, app.music);
}
