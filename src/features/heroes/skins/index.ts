import { hangInHeroWindow } from '../../../gamekit/heroes/heroWindow';
import { receive } from '../../../uikit/panel';
import { HeroSkinPanel } from './HeroSkinPanel';
import { SkinPanel } from './SkinPanel';

hangInHeroWindow({ btnSkin: { press: () => HeroSkinPanel.instance.open() } });
receive(HeroSkinPanel);
receive(SkinPanel);
