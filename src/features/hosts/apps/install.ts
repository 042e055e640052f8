import { SoundManager } from '../../../base/SoundManager';
import { logics } from '../../../boot/platform/hooks';
import { appHost } from './appHost';
import { apps, quickGameMusic } from './apps';

for (const [kind, app] of Object.entries(apps)) {
  logics[kind] = appHost(app);
  if (app.music) SoundManager.hostMusic.set(kind, app.music);
}
for (const [name, music] of Object.entries(quickGameMusic)) SoundManager.hostMusic.set(name, music);
