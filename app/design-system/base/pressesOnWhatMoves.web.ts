/** A mouse that moves further than this between down and up is dragging, in pixels. */
const REACH = 10;

const PRESSABLE = '[role=button], [role=radio], [role=checkbox], [role=switch], [role=tab], [role=link], button, a';

let pressed: { area: HTMLElement; x: number; y: number } | undefined;

document.addEventListener(
  'pointerdown',
  ({ target, pageX, pageY }) => {
    const area = target instanceof Element ? target.closest<HTMLElement>(PRESSABLE) : null;
    pressed = area ? { area, x: pageX, y: pageY } : undefined;
  },
  true,
);

/**
 * Browsers drop a press if its target moves before the finger is lifted, for example in a list that grows or a drawer
 * that is opening. They only report a click on a common parent, which is passed on here. Phones keep such presses.
 */
document.addEventListener(
  'click',
  (event) => {
    const { target, pageX, pageY, detail } = event;
    const was = pressed;
    if (detail === 0 || !was) return; // pressed by a key
    pressed = undefined;
    const hasMovedOn = target instanceof Element && target !== was.area && target.contains(was.area);
    if (!hasMovedOn || Math.hypot(pageX - was.x, pageY - was.y) > REACH || was.area.closest('[inert]')) return;
    event.stopImmediatePropagation();
    was.area.click();
  },
  true,
);
