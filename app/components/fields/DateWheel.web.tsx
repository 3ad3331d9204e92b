import { type CSSProperties, type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { useLatestValue } from '../../core/lifecycle/useLatestValue';
import { theme } from '../../design-system/theme';

interface DateWheelProps {
  label: string;
  options: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
  width: number;
  textAlign: 'left' | 'center' | 'right';
}

const ROW = 36;
export const WHEEL_HEIGHT = 5 * ROW;
/** Milliseconds without scrolling after which it counts as ended, as not all browsers report this. */
const REST = 120;
const STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 };

/** A column of options, chosen by finger, mouse wheel, press or arrow keys. */
export function DateWheel({ label, options, selected, onSelect, width, textAlign }: DateWheelProps) {
  const [isReachedByKey, setIsReachedByKey] = useState(false);
  const wheel = useRef<HTMLDivElement>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatestValue(selected);

  const turnTo = (index: number, behavior: ScrollBehavior) => wheel.current?.scrollTo({ top: index * ROW, behavior });
  const choose = (index: number) => {
    // A scroll that hasn't ended yet must not undo this choice.
    clearTimeout(rest.current);
    if (index !== latest.current) onSelect(index);
    // If the date is out of range the owner ignores it, and the wheel turns back.
    requestAnimationFrame(() => turnTo(latest.current, 'smooth'));
  };
  const followScrolling = () => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => choose(Math.round((wheel.current?.scrollTop ?? 0) / ROW)), REST);
  };
  const press = (event: KeyboardEvent) => {
    const step = STEPS[event.key];
    if (!step) return;
    event.preventDefault();
    choose(Math.min(options.length - 1, Math.max(0, selected + step)));
  };

  const isFirst = useRef(true);
  useEffect(() => {
    wheel.current?.scrollTo({ top: selected * ROW, behavior: isFirst.current ? 'instant' : 'smooth' });
    isFirst.current = false;
  }, [selected]);
  useEffect(() => () => clearTimeout(rest.current), []);

  return (
    <div
      ref={wheel}
      role="spinbutton"
      tabIndex={0}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={options.length - 1}
      aria-valuenow={selected}
      aria-valuetext={options[selected]}
      onFocus={(event) => setIsReachedByKey(event.target.matches(':focus-visible'))}
      onBlur={() => setIsReachedByKey(false)}
      onKeyDown={press}
      onScroll={followScrolling}
      style={{ ...WHEEL, width }}
    >
      {options.map((option, index) => (
        // biome-ignore lint/a11y/noStaticElementInteractions lint/a11y/useKeyWithClickEvents: the wheel has the keys
        <div
          key={option}
          onClick={() => choose(index)}
          style={{ ...OPTION, textAlign, ...(isReachedByKey && index === selected && FOCUSED) }}
        >
          {option}
        </div>
      ))}
    </div>
  );
}

const WHEEL: CSSProperties = {
  boxSizing: 'border-box',
  height: WHEEL_HEIGHT,
  outline: 'none',
  overflowY: 'scroll',
  overscrollBehavior: 'contain',
  paddingBlock: 2 * ROW,
  scrollbarWidth: 'none',
  scrollSnapType: 'y mandatory',
  maskImage: 'linear-gradient(transparent, black 40%, black 60%, transparent)',
};

const OPTION: CSSProperties = {
  color: theme.colors.black,
  cursor: 'pointer',
  fontFamily: theme.textVariants.lg.fontFamily,
  fontSize: theme.textVariants.lg.fontSize,
  fontVariantNumeric: 'tabular-nums',
  lineHeight: `${ROW}px`,
  scrollSnapAlign: 'center',
  userSelect: 'none',
  whiteSpace: 'nowrap',
};

const FOCUSED: CSSProperties = { borderRadius: 8, outline: `2px solid ${theme.colors.greenHaze}`, outlineOffset: -2 };
