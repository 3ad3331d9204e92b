import type { ViewProps } from 'react-native';

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/** In browsers the arrow keys choose the next or previous radio button of a group, in a circle. */
export const radioGroupKeys: ViewProps = {
  onKeyDown(event) {
    const step = STEPS[event.nativeEvent.key];
    if (!step) return;
    event.preventDefault();
    const group = event.currentTarget as unknown as HTMLElement;
    const radios = [...group.querySelectorAll<HTMLElement>('[role=radio]:not([aria-disabled=true])')];
    const current = radios.indexOf(document.activeElement as HTMLElement);
    const next = radios[(current + step + radios.length) % radios.length];
    next?.focus();
    next?.click();
  },
};
