/*
 * Registers both widget classes under path-like names when it is imported.
 */
import { defineWidgets } from '../../engine/view';
import { HeroStand } from './HeroStand';
import { Poser } from './Poser';

defineWidgets({ 'gamekit/heroes/HeroStand': HeroStand, 'gamekit/heroes/Poser': Poser });
