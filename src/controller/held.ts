import { type Box, meet } from '../stage/box.ts';
import type { Clip } from '../stage/clip.ts';
import { addRim, seenBox } from '../stage/held-up.ts';
import { state } from './state.ts';

interface Point {
  x: number;
  y: number;
}

/** How much larger a thing is while it is held up, and how far it has left the ground. */
const NEARER = 1.12;
const LIFTED = 6;
/** So much stays free round the place at which the hand points, and along the stage's edge. */
const CLEARANCE = 34;
const MARGIN = 6;
/** A finger on the glass trembles; from here on it moves. */
const A_MOVE = 12;
/** It has left the glass when nothing has moved for so many ticks. */
const A_REST = 8;
/** Dearer than any way across the stage: to crowd the hand, to hide a face, to hide what it shows. */
const [CROWDS, HIDES_A_FACE, HIDES_THE_PLACE] = [1000, 10_000, 100_000];

const longerSide = ([left, top, right, bottom]: Box) => Math.max(right - left, bottom - top);
const middle = ([left, top, right, bottom]: Box): Point => ({
  x: (left + right) / 2,
  y: (top + bottom) / 2,
});
/** Where there is too little room, the left or upper end counts. */
const within = (at: number, least: number, most: number) => Math.max(least, Math.min(most, at));

/** About the face of each child who stands there; one who is carried herself does not. */
const facesThere = (): Box[] =>
  [state.currentBaby, state.currentKirro].flatMap((child) => {
    const box = child?.visible && child.label !== 'blank' && seenBox(child);
    return box ? [[box[0], box[1], box[2], (box[1] + box[3]) / 2] as const] : [];
  });

/**
 * A thing while it is carried. All have one look: a little larger, off the ground, with a light rim
 * and a shadow. A mouse takes it along; a finger leaves it somewhere, and there it makes way for the
 * hand that shows where it goes.
 */
export class HeldThing {
  private readonly scale: readonly [x: number, y: number];
  private takeOffRim = () => {};
  /** From its own point to what it covers. */
  private readonly around: Box;
  private at: Point;
  private follows = false;
  /** What moved it last: a mouse, or a finger that may have left the glass. */
  private byFinger = false;
  private rested = 0;
  private faces: readonly Box[] | undefined;

  /** `source` is what the player saw as the same thing before it was pressed. */
  constructor(
    private readonly thing: Clip,
    private readonly pressed: Point,
    source: Clip | undefined,
  ) {
    const { x, y, scaleX, scaleY } = thing;
    const is = seenBox(thing) ?? [x, y, x, y];
    const was = (source && seenBox(source)) ?? is;
    const grows = (NEARER * longerSide(was)) / longerSide(is) || NEARER;
    const [left, top, right, bottom] = is;
    this.scale = [scaleX, scaleY];
    this.around = [
      (left - x) * grows,
      (top - y) * grows,
      (right - x) * grows,
      (bottom - y) * grows,
    ];
    this.at = {
      x: middle(was).x - middle(this.around).x,
      y: middle(was).y - middle(this.around).y - LIFTED,
    };
    Object.assign(thing, { scaleX: scaleX * grows, scaleY: scaleY * grows });
    this.renewRim();
    Object.assign(thing, this.onStage(this.at));
  }

  renewRim(): void {
    this.takeOffRim();
    this.takeOffRim = addRim(this.thing);
  }

  /** It looks again as it did before. */
  letGo(): void {
    this.takeOffRim();
    [this.thing.scaleX, this.thing.scaleY] = this.scale;
  }

  /** Its own point, if a mouse has brought it there: the stage's edge stops it, and not the mouse. */
  get broughtTo(): Point | undefined {
    const { x, y } = this.thing;
    return this.follows && !this.byFinger ? { x, y } : undefined;
  }

  follow(x: number, y: number, byFinger: boolean): void {
    const { pressed, thing } = this;
    if (!this.follows && Math.hypot(x - pressed.x, y - pressed.y) < A_MOVE) return;
    this.follows = true;
    this.byFinger = byFinger;
    this.rested = 0;
    this.at = { x, y };
    Object.assign(thing, this.onStage(this.at));
  }

  /** On each tick it goes half of the way that is left. */
  makeWay(): void {
    if (this.follows && (!this.byFinger || ++this.rested < A_REST)) return;
    const { thing } = this;
    const { x, y } = this.besideHand();
    const share = Math.hypot(x - thing.x, y - thing.y) < 1 ? 1 : 0.5;
    thing.x += (x - thing.x) * share;
    thing.y += (y - thing.y) * share;
  }

  /** The nearest point at which the stage's edge cuts nothing off. */
  private onStage({ x, y }: Point): Point {
    const [left, top, right, bottom] = this.around;
    const { width, height } = this.thing.stage;
    return {
      x: within(x, MARGIN - left, width - MARGIN - right),
      y: within(y, MARGIN - top, height - MARGIN - bottom),
    };
  }

  /** Where it hides neither what the hand points at nor, if that can be, a face. */
  private besideHand(): Point {
    const finger = state.currentStep?.find('hand1')?.seek('hand1');
    const stays = this.onStage(this.at);
    if (!finger?.onDisplay) return stays;
    const { x, y } = finger;
    const [left, top, right, bottom] = this.around;
    const covers = (place: Point, box: Box) =>
      meet([place.x + left, place.y + top, place.x + right, place.y + bottom], box);
    const room = CLEARANCE - 1;
    const about: Box = [x - room, y - room, x + room, y + room];
    if (!covers(stays, about)) return stays;

    this.faces ??= facesThere();
    const faces = this.faces;
    const price = (place: Point) =>
      Math.hypot(place.x - stays.x, place.y - stays.y) +
      (covers(place, about) ? CROWDS : 0) +
      faces.filter((face) => covers(place, face)).length * HIDES_A_FACE +
      (covers(place, [x, y, x, y]) ? HIDES_THE_PLACE : 0);
    const places = [
      stays,
      { x: x - CLEARANCE - right, y: stays.y },
      { x: x + CLEARANCE - left, y: stays.y },
      { x: stays.x, y: y - CLEARANCE - bottom },
      { x: stays.x, y: y + CLEARANCE - top },
    ].map((place) => this.onStage(place));
    return places.sort((a, b) => price(a) - price(b))[0] ?? stays;
  }
}
