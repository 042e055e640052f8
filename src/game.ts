// What a player meets in the first quarter of an hour. Such a feature registers itself in its early.ts.
import { publish } from './boot/publish';
import { MsgHandler } from './net/MsgHandler';
import { PanelManager } from './uikit/panels/PanelManager';
import { Utils } from './uikit/Utils';

import.meta.glob(['./gamekit/**/index.ts', './features/**/early.ts'], { eager: true });

publish({ MsgHandler, PanelManager, Utils });
MsgHandler.start();
