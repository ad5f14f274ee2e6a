import type { Surface } from '../stage/canvas.ts';
import type { Press } from '../stage/stage.ts';
import type { GameStage } from './game.ts';
import { holds } from './holds.ts';
import { fitWindow, type ScaleType } from './scaling.ts';

/** The stage on the page: draws it into the canvas, at the size the window allows. */
export class View {
  /** The pointer has moved something since the last picture. */
  moved = false;
  private readonly context: CanvasRenderingContext2D;
  /** In the screen's pixels. The canvas gets it with the next picture, which may have to wait. */
  private size: Surface;

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly box: HTMLElement,
    readonly stage: GameStage,
  ) {
    this.context = canvas.getContext('2d', { alpha: false }) as CanvasRenderingContext2D;
    this.size = canvas;
  }

  fit(type: ScaleType): void {
    const { offsetWidth, clientWidth } = this.box.parentElement as HTMLElement;
    // Without the margins beside a phone's camera.
    const window = { width: innerWidth - offsetWidth + clientWidth, height: innerHeight };
    const ratio = devicePixelRatio || 1;
    const { drawn, shown } = fitWindow(type, this.stage, window, ratio);
    this.box.style.width = `${shown.width}px`;
    this.box.style.height = `${shown.height}px`;
    // Pixel on pixel: a canvas stretched by a fraction of one would be blurred.
    this.canvas.style.width = `${drawn.width / ratio}px`;
    this.canvas.style.height = `${drawn.height / ratio}px`;
    this.size = drawn;
    this.draw();
  }

  draw(): void {
    this.stage.draw(this.canvas, this.context, this.size);
    this.moved = false;
  }

  /** Ticks and draws from now on. */
  run(): void {
    const next = (now: number) => {
      // First, so that one failed picture does not end the game.
      requestAnimationFrame(next);
      const ticked = this.stage.advanceTo(now);
      // The pause picture and the hint to turn the phone cover the whole stage.
      if (holds.Paused || holds.lockGame) return;
      if (ticked || this.moved) this.draw();
    };
    requestAnimationFrame(next);
  }

  /**
   * Hands presses and moves to the stage. The newest finger moves the pointer; each one that lifts
   * ends its own press.
   */
  listen(): void {
    let finger = -1;
    const presses = new Map<number, Press>();
    const point = ({ clientX, clientY }: PointerEvent): [number, number] => {
      const area = this.canvas.getBoundingClientRect();
      return [
        ((clientX - area.left) / area.width) * this.stage.width,
        ((clientY - area.top) / area.height) * this.stage.height,
      ];
    };
    const light = (event: PointerEvent, isDown: boolean) => {
      if (event.pointerType === 'mouse') this.stage.point(...point(event), isDown);
    };
    /** When a button other than the first went down, and when the last press ended. */
    let [otherDown, lifted] = [0, 0];
    const press = (event: PointerEvent) => {
      // A thumb may rest beside the stage.
      if (event.pointerType !== 'mouse' && event.target !== this.canvas) return;
      finger = event.pointerId;
      light(event, true);
      presses.set(finger, this.stage.press(...point(event)));
    };
    // Beside the stage as well: its edge stops a carried thing, and not the mouse.
    const ground = this.box.parentElement as HTMLElement;
    ground.addEventListener('pointerdown', (event) => {
      if (event.button === 0) press(event);
      // A pen may click in the air.
      else if (event.pressure > 0) otherDown = event.timeStamp;
    });
    // Two fingers on a touchpad click so, and a pen that a hand holds by its button. Such a click
    // counts alone: both buttons together are one press, and some devices end a long press with one.
    ground.addEventListener('pointerup', (event) => {
      if (event.button === 2 && otherDown > lifted + 100) press(event);
    });
    // Over the whole window: the carried thing follows the mouse there, too.
    addEventListener('pointermove', (event) => {
      // A thumb that rests on the glass moves nothing, even when no other finger is down.
      const isOther = finger !== event.pointerId;
      if (isOther && (presses.has(finger) || event.pointerType === 'touch')) return;
      light(event, presses.has(finger));
      // A pen leaves the glass as a finger does.
      this.stage.move(...point(event), event.pointerType !== 'mouse');
      this.moved = true;
    });
    const lift = (event: PointerEvent) => {
      const press = presses.get(event.pointerId);
      if (!press) return;
      presses.delete(event.pointerId);
      lifted = event.timeStamp;
      light(event, false);
      if (event.type !== 'pointercancel') this.stage.release(...point(event), press);
    };
    addEventListener('pointerup', lift);
    addEventListener('pointercancel', lift);
    // While a mouse has another button down, browsers tell of this one by moves.
    addEventListener('pointermove', (event) => {
      const isDown = (event.buttons & 1) === 1;
      if (event.button !== 0 || isDown === presses.has(event.pointerId)) return;
      if (!isDown) lift(event);
      else if (ground.contains(event.target as Node)) press(event);
    });
  }
}
