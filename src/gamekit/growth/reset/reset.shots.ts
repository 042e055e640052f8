/*
 * Registers a shot of the reset dialog for the first active hero.
 */
import { opened, shots } from '../../../uikit/shots';
import { HeroBag } from '../../bags/HeroBag';
import { HeroResetPanel } from './HeroResetPanel';

shots({ heroReset: () => opened(HeroResetPanel.instance, (one) => one.show(HeroBag.getActiveHeros()[0]), 500) });
