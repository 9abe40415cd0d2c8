import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

import { holdHour } from './holdHour';
import { keepUnderDays } from './keepUnderDays';
import { keepKeysInView } from './keysInView';

type Direction = 1 | -1;

/** In px. */
const SHORTEST_SWIPE = 40;
/** In px: a mouse that moves less still presses. */
const SHORTEST_DRAG = 8;
/** In ms: a finger that rests this long before it moves draws a new visit. */
const REST = 300;
/** In ms: the wheel's events of one movement follow each other faster. */
const WHEEL_PAUSE = 120;

/** In ms: the hours spring back from beyond their largest and smallest height. */
const SPRING = 1000;

/**
 * The grid's own gestures would keep fingers from scrolling it up and down, and a mouse on its way
 * sideways would mark the texts.
 */
function allowMoving(element: HTMLElement) {
  const style = document.createElement('style');
  style.textContent =
    '[data-turns-pages] * { touch-action: pan-y !important; user-select: none !important; }';
  element.dataset.turnsPages = '';
  element.append(style);
}

/**
 * A browser would scroll the grid freely, stop between two pages and tell nobody. Here each swipe
 * turns one page.
 */
export function useSwipes(onSwipe: (direction: Direction) => void) {
  const area = useRef<View>(null);
  const swipe = useEffectEvent(onSwipe);

  useEffect(() => {
    const element = area.current as unknown as HTMLElement | null;
    if (!element) return;
    const listening = new AbortController();
    const options = { capture: true, passive: false, signal: listening.signal };
    allowMoving(element);
    listenToTouches(element, options, swipe);
    listenToMouse(element, options, swipe);
    listenToWheel(element, options, swipe);
    keepUnderDays(element, listening.signal);
    keepKeysInView(element, listening.signal);
    return () => listening.abort();
  }, []);

  return area;
}

type Listen = (
  element: HTMLElement,
  options: AddEventListenerOptions,
  onSwipe: (direction: Direction) => void,
) => void;

const listenToTouches: Listen = (element, options, onSwipe) => {
  let start = { x: 0, y: 0, time: 0 };
  let movement: 'swipe' | 'scroll' | 'other' | undefined;
  let releaseHour: (() => void) | undefined;

  function onStart(event: TouchEvent) {
    const { touches, timeStamp } = event;
    const [touch] = touches;
    releaseHour?.();
    releaseHour = touches.length === 2 ? holdHour(event) : undefined;
    movement = touches.length > 1 ? 'other' : undefined;
    if (touch) start = { x: touch.clientX, y: touch.clientY, time: timeStamp };
  }

  function onMove(event: TouchEvent) {
    const [touch] = event.touches;
    if (!touch) return;
    if (!movement) {
      const isSideways = Math.abs(touch.clientX - start.x) > Math.abs(touch.clientY - start.y);
      const hasRested = event.timeStamp - start.time > REST;
      movement = hasRested ? 'other' : isSideways ? 'swipe' : 'scroll';
    }
    if (movement !== 'scroll' && event.cancelable) event.preventDefault();
  }

  function onEnd({ changedTouches: [touch] }: TouchEvent) {
    if (releaseHour) setTimeout(releaseHour, SPRING);
    if (movement !== 'swipe' || !touch) return;
    const distance = touch.clientX - start.x;
    if (Math.abs(distance) >= SHORTEST_SWIPE) onSwipe(distance < 0 ? 1 : -1);
  }

  element.addEventListener('touchstart', onStart, options);
  element.addEventListener('touchmove', onMove, options);
  element.addEventListener('touchend', onEnd, options);
};

const listenToMouse: Listen = (element, options, onSwipe) => {
  let start: MouseEvent | undefined;
  let isSwipe = false;

  function onDown(event: MouseEvent) {
    start = event.button === 0 ? event : undefined;
    isSwipe = false;
  }

  function onMove({ clientX, clientY, timeStamp, buttons }: MouseEvent) {
    if (!start || !buttons || isSwipe) return;
    const [x, y] = [Math.abs(clientX - start.clientX), Math.abs(clientY - start.clientY)];
    if (Math.max(x, y) < SHORTEST_DRAG) return;
    isSwipe = x > y && timeStamp - start.timeStamp < REST;
    if (!isSwipe) start = undefined;
  }

  function onUp({ clientX }: MouseEvent) {
    const distance = start ? clientX - start.clientX : 0;
    start = undefined;
    if (isSwipe && Math.abs(distance) >= SHORTEST_SWIPE) onSwipe(distance < 0 ? 1 : -1);
    setTimeout(() => {
      isSwipe = false;
    });
  }

  /** The browser takes the end of a drag for a press, and tells it before any timer. */
  function onClick(event: MouseEvent) {
    if (isSwipe) event.stopPropagation();
  }

  element.addEventListener('mousedown', onDown, options);
  element.addEventListener('mousemove', onMove, options);
  element.addEventListener('mouseup', onUp, options);
  element.addEventListener('click', onClick, options);
};

const listenToWheel: Listen = (element, options, onSwipe) => {
  let distance = 0;
  let lastTime = 0;
  let hasTurned = false;

  function onWheel(event: WheelEvent) {
    const { deltaX, deltaY, timeStamp, ctrlKey } = event;
    // The grid would stop the days above it on their way to the next page, over the wrong columns.
    if (!ctrlKey) event.stopPropagation();
    if (Math.abs(deltaX) <= Math.abs(deltaY)) return;
    event.preventDefault();
    if (timeStamp - lastTime > WHEEL_PAUSE) {
      distance = 0;
      hasTurned = false;
    }
    lastTime = timeStamp;
    distance += deltaX;
    if (hasTurned || Math.abs(distance) < SHORTEST_SWIPE) return;
    hasTurned = true;
    onSwipe(distance > 0 ? 1 : -1);
  }

  element.addEventListener('wheel', onWheel, options);
};
