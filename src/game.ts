// Everything that is not needed for the login. Each feature registers itself in its index.ts.
import { publish } from './boot/publish';
import { MsgHandler } from './net/MsgHandler';
import { PanelManager } from './uikit/panels/PanelManager';
import { Utils } from './uikit/Utils';

import.meta.glob('./{gamekit,features}/**/index.ts', { eager: true });

publish({ MsgHandler, PanelManager, Utils });
MsgHandler.start();
