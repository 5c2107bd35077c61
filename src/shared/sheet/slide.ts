import { glide, GlidingIndex } from './glide';
import { indexAt, nearestIndex } from './position';

const DURATION = 350;

/** Moves a sheet's panel in a browser, by CSS transitions. */
export class Slide {
  readonly index = new GlidingIndex();
  /** The snap point at which the panel is or will be; -1 is closed. */
  target: number;
  private heights: number[] = [];
  /** Whether the content is scrolled down. */
  isScrolled = false;
  private arrival?: ReturnType<typeof setTimeout>;
  private panel!: HTMLElement;
  private onRest!: (index: number) => void;

  constructor(target: number) {
    this.target = target;
  }

  /** Called when the panel is mounted. */
  attach(panel: HTMLElement, onRest: (index: number) => void) {
    this.panel = panel;
    this.onRest = onRest;
  }

  get lowest() {
    return this.heights[0] ?? 0;
  }

  get highest() {
    return this.heights.at(-1) ?? 0;
  }

  /** The visible height, also during an animation. */
  get height() {
    const room = this.panel.parentElement?.getBoundingClientRect().bottom ?? 0;
    return room - this.panel.getBoundingClientRect().top;
  }

  setHeights(heights: number[]) {
    if (heights.join() === this.heights.join()) return;
    const isFirst = !this.heights.length;
    const isMoved = heights[this.target] !== this.heights[this.target];
    this.heights = heights;
    this.panel.style.height = `${this.highest}px`;
    if (isFirst || isMoved) this.snapTo(this.target, isFirst ? 0 : DURATION);
  }

  snapTo(index: number, duration = DURATION) {
    this.target = Math.max(-1, Math.min(index, this.heights.length - 1 || 0));
    this.shareFinger();
    if (!this.heights.length) return;
    this.place(this.heights[this.target] ?? 0, duration);
    this.arrival = setTimeout(() => this.onRest(this.target), duration);
  }

  /** Follows a pointer, without animation. */
  moveTo(height: number) {
    this.place(Math.max(this.lowest, Math.min(height, this.highest)), 0);
  }

  letGo(speed: number) {
    this.snapTo(nearestIndex(this.heights, this.height, speed));
  }

  setScrolled(isScrolled: boolean) {
    this.isScrolled = isScrolled;
    this.shareFinger();
  }

  stop() {
    clearTimeout(this.arrival);
  }

  /**
   * Sets `touch-action`, which decides whether a finger scrolls the content or moves the panel. Browsers read it when
   * the finger touches the screen, so it must be set before.
   */
  private shareFinger() {
    const isHighest = (this.heights[this.target] ?? 0) >= this.highest;
    const scrolling = this.isScrolled ? 'pan-y' : 'pan-down';
    this.panel.style.setProperty('--scrolling-by-finger', isHighest ? scrolling : 'none');
  }

  private place(height: number, duration: number) {
    this.stop();
    glide(this.panel, { transform: `translateY(${-height}px)` }, duration);
    this.index.move(indexAt(this.heights, height), duration);
  }
}
