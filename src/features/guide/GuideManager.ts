import { CityState } from '../../boot/cityEntry';
import { PopupQueue } from '../../data/PopupQueue';
import { clock } from '../../engine/clock';
import type { Node } from '../../engine/Node';
import { store } from '../../engine/store';
import { every, stop } from '../../engine/timers';
import { Fighting } from '../../gamekit/fights/askFight';
import { SceneSwitcher } from '../../gamekit/fights/SceneSwitcher';
import { panelEvents } from '../../uikit/BasePanel';
import { Curtain } from '../../uikit/Curtain';
import { LoadingOverlay } from '../../uikit/LoadingOverlay';
import { Panel, PanelManager, type ReceivedFields } from '../../uikit/panel';
import { topDialog } from '../../uikit/topDialog';
import { isAnythingAwaited } from '../../uikit/waiting';
import { behaviors, type Lesson, leftBy } from './behaviors';
import { conditions } from './conditions';
import { GuideOverlay } from './GuideOverlay';
import { GuideStep } from './GuideStep';
import { isReady, spotOf } from './Lifted';
import { SpecialHand } from './SpecialHand';
import { isAsked, wayPast } from './wayPast';

/** From one look at what the step waits for to the next. */
const LOOK = 50;
/** For so long the player waits for what the guide will show. Then he can do what he likes, and the guide goes on looking. */
const PATIENCE = 5000;
/** After a refusal: what is gone by then was done all the same, and the refusal meant something else. */
const SEARCH_AGAIN = 2000;
/** What is not there by then never comes. */
const LONGEST_SEARCH = 10_000;

/** When panels were left last. */
const leftAt = new WeakMap<object, number>();
panelEvents.on('hidden', leftAt, (panel) => leftAt.set(panel, clock.time));

const isOpen = (panel: number) => !!PanelManager.getPanel(panel)?.inStage();
/** Whether the player is where it happens. */
const isHere = ({ panel }: Lesson) => !panel || isOpen(panel);

/** Leads a new player through the game, step by step. The server says what comes, and waits until each step is done. */
export const GuideManager = store(
  class GuideManager {
    /** The current step. */
    data?: GuideStep;
    private current?: Lesson;
    /** Since when there has been nothing to see of the guide, and nothing to be found where it looks. */
    private quietSince = 0;
    private missingSince = 0;
    /** Where the control was that has been found, until it stands still. */
    private spot = '';
    private isHolding = false;
    /** When the player has done what was shown, and the server has still to agree ... */
    private usedAt = 0;
    /** ... which it has not. */
    private isRefused = false;
    private isAnew = false;

    private get lesson() {
      return this.current;
    }
    private set lesson(lesson) {
      this.current?.leave?.();
      this.current = lesson;
    }

    /** For host pages, like the next ones: the hand that leads beginners on when no step does. */
    get LV() {
      return SpecialHand.LV;
    }
    get isFail() {
      return SpecialHand.isFail;
    }
    showSpecialHand() {
      SpecialHand.look(this.isLeading);
    }

    get isRunning() {
      return !!this.data;
    }
    /** Something is shown, or soon will be. Whoever has gone elsewhere meanwhile is left to himself, and to other hands. */
    get isLeading() {
      return this.isRunning && clock.time - this.quietSince < PATIENCE;
    }
    /** The name of what the current step does. */
    get behavior() {
      return this.data?.isFinished ? undefined : this.data?.behavior[0];
    }

    GC_GUIDE_STEP({ steps: [info] }: ReceivedFields['GC_GUIDE_STEP']) {
      if (!info) {
        this.end();
        return;
      }
      GuideOverlay.instance.next(false);
      this.data = new GuideStep(info);
      this.lesson = undefined;
      this.usedAt = 0;
      this.quietSince = clock.time;
      every(this, 'look', LOOK, () => this.look());
      this.look();
    }

    /** No step any more. */
    end() {
      stop(this, 'look');
      this.data = this.lesson = undefined;
      this.usedAt = 0;
      this.hold(false);
      GuideOverlay.instance.close();
    }

    /** The player has done what was shown. A press that the server refuses does not count. */
    onNext() {
      if (!this.lesson?.find || !isAnythingAwaited()) this.finish();
      else {
        this.usedAt = clock.time;
        this.isRefused = false;
      }
    }
    onRefused() {
      if (!this.usedAt) return;
      this.isRefused = true;
      this.usedAt = clock.time;
    }

    /** What the current step is about is done. */
    finish() {
      this.usedAt = 0;
      this.data?.finish();
      this.lesson = undefined;
      this.quietSince = clock.time;
    }

    /** The player has a name. */
    GC_ROLE_CHANGE_NAME({ result }: ReceivedFields['GC_ROLE_CHANGE_NAME']) {
      if (result === 1 && this.behavior === 'changeName') this.finish();
    }

    /** The player was taken back to the city, with nothing open: whatever the step had begun begins anew. */
    onCity() {
      GuideOverlay.instance.next(false);
      this.isAnew = !this.lesson?.isFree;
      this.quietSince = clock.time;
    }

    private look() {
      const { data } = this;
      // Nothing is pointed out on a page that the player can't see yet.
      if (!data || LoadingOverlay.instance.keepsLast) return;
      // What a fight has brought waits until the player has seen it, and is back where he came from.
      const isFighting = Fighting.isOn && !isOpen(Panel.BATTLE_END);
      if (!isFighting && this.isOut(data)) {
        data.giveUp();
        this.lesson = undefined;
      }
      // Not before: the touch that has led there may be the one that finishes the step.
      if (this.isAnew) {
        this.isAnew = false;
        if (this.usedAt) this.finish();
        this.lesson = undefined;
        data.beginAnew();
        this.quietSince = clock.time;
      }
      if (data.isWaiting && !isFighting && !Curtain.instance.isDown && !this.isNewsComing) this.begin(data);
      if (this.usedAt) this.awaitConsent();
      else if (this.lesson && !data.isFinished) this.teach(data, this.lesson);
      const isLed = GuideOverlay.instance.teaches || isAsked();
      const isQuiet = !isLed && (!this.lesson?.isFree || !!this.lesson.isComing?.());
      if (!isQuiet) this.quietSince = clock.time;
      this.hold(isQuiet && CityState.isInCity && clock.time - this.quietSince < PATIENCE);
    }

    /** Whoever has left a page is not led out of it any more, also if that was to come now. */
    private isOut(step: GuideStep) {
      const panel = PanelManager.getPanel(leftBy(step.behavior) ?? 0);
      if (!panel || panel.inStage() || step.isFinished) return false;
      return !step.isWaiting || clock.time - (leftAt.get(panel) ?? Number.NEGATIVE_INFINITY) < LONGEST_SEARCH;
    }

    /** A new level, for example: nothing is said that it would cover at once. What does not come holds nobody up. */
    private get isNewsComing() {
      return PopupQueue.isBusy && !topDialog() && clock.time - this.quietSince < PATIENCE;
    }

    private begin(step: GuideStep) {
      const [name, argument] = step.behavior;
      const action = name === undefined ? undefined : behaviors[name];
      if (!action || step.conditions.some(([condition]) => !conditions[condition])) step.giveUp();
      else if (step.begins((condition, asked) => conditions[condition](asked))) {
        this.lesson = action(argument as never, step);
        this.missingSince = clock.time;
        this.spot = '';
        if (!this.lesson) step.giveUp();
      }
    }

    /** After a refusal the player is shown the same again, if it is still there. */
    private awaitConsent() {
      if (isAnythingAwaited()) return;
      if (!this.isRefused || clock.time - this.usedAt > SEARCH_AGAIN) this.finish();
      else if (this.standsStill(this.lesson?.find?.())) this.usedAt = 0;
    }

    private teach(step: GuideStep, lesson: Lesson) {
      const overlay = GuideOverlay.instance;
      if (lesson.act) {
        if (lesson.act()) this.finish();
        else if (!lesson.isFree) this.search(step, lesson);
        return;
      }
      if (!overlay.inStage()) {
        overlay.open();
        return;
      }
      // What the player is asked he answers by himself.
      if (isAsked()) {
        if (overlay.target || overlay.teaches) overlay.rest();
        this.missingSince = clock.time;
        return;
      }
      // A dialog may come at any time, such as a new level whose message was late.
      if (overlay.teaches && !wayPast(overlay.home)) {
        overlay.follow();
        return;
      }
      if (overlay.target || overlay.teaches) overlay.rest();
      const meant = lesson.find?.();
      // Whoever is somewhere else is not led out of what he has opened there.
      const way = isHere(lesson) ? wayPast(meant) : undefined;
      const target = way ?? meant;
      if ((way || lesson.find) && !this.standsStill(target)) {
        this.search(step, lesson);
        return;
      }
      this.missingSince = clock.time;
      if (way) overlay.show(way, { ...step, content: '' }, { isOnTheWay: true });
      else overlay.show(target, step, { offset: lesson.offset, isOnTheWay: target && lesson.isOnTheWay?.(target) });
    }

    /** A panel that slides in or grows still takes its controls along. */
    private standsStill(target: Node | undefined) {
      const before = this.spot;
      this.spot = target && isReady(target) ? spotOf(target) : '';
      return !!this.spot && this.spot === before;
    }

    /** Nobody waits for ever for what is not where it should be. */
    private search(step: GuideStep, lesson: Lesson) {
      if (lesson.find && !isHere(lesson)) this.missingSince = clock.time;
      else if (clock.time - this.missingSince > LONGEST_SEARCH) {
        step.giveUp();
        this.lesson = undefined;
      }
    }

    private hold(isOn: boolean) {
      if (isOn === this.isHolding) return;
      this.isHolding = isOn;
      SceneSwitcher.showMaskClick(isOn);
    }
  },
);
