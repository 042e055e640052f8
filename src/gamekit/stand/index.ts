/*
 * Ties the path that `heroStand` names to its class; both must be spelled alike.
 */
import { defineWidgets } from '../../engine/view';
import { HeroStand } from './HeroStand';

defineWidgets({ 'gamekit/stand/HeroStand': HeroStand });
