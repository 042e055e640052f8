import { receive, receiver } from '../../../uikit/panel';
import { hangInHeroWindow } from '../window/heroWindow';
import { HeroSkinPanel } from './HeroSkinPanel';
import { SkinPanel } from './SkinPanel';

hangInHeroWindow({ btnSkin: { press: () => HeroSkinPanel.instance.open() } });
receive(receiver(() => HeroSkinPanel.instance, 'GC_SKIN_HERO', 'GC_HERO_BAG_STATIC'));
receive(receiver(() => SkinPanel.instance, 'GC_SKIN_BAG', 'GC_SKIN_BOOK'));
