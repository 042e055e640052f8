import { receive } from '../../../uikit/panel';
import { hangInHeroWindow } from '../window/heroWindow';
import { HeroSkinPanel } from './HeroSkinPanel';
import { SkinPanel } from './SkinPanel';

hangInHeroWindow({ btnSkin: { press: () => HeroSkinPanel.instance.open() } });
receive(HeroSkinPanel);
receive(SkinPanel);
