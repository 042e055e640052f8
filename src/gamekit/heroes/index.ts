import { defineWidgets } from '../../engine/view';
import { HeroStand } from './HeroStand';

defineWidgets({ 'gamekit/heroes/HeroStand': HeroStand });
