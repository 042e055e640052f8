/*
 * Importing this module registers the event widget under its path.
 */
import { defineWidgets } from '../../engine/view';
import { EventPlace } from './EventPlace';

defineWidgets({ 'gamekit/events/EventPlace': EventPlace });
