/** In dp: a mouse that has gone further between its two halves has dragged. */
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
 * Browsers drop a press whose area moves on before the finger is up: a list in which something comes in, a drawer that still
 * opens. All that they tell is a click on what both places have around them. Phones keep such a press.
 */
document.addEventListener(
  'click',
  (event) => {
    const { target, pageX, pageY, detail } = event;
    const was = pressed;
    if (detail === 0 || !was) return; // by a key
    pressed = undefined;
    const hasMovedOn = target instanceof Element && target !== was.area && target.contains(was.area);
    if (!hasMovedOn || Math.hypot(pageX - was.x, pageY - was.y) > REACH || was.area.closest('[inert]')) return;
    event.stopImmediatePropagation();
    was.area.click();
  },
  true,
);
