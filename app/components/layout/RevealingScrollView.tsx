import { createContext, useCallback, useContext, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, View, type ViewInstance } from 'react-native';

type Reveal = (part: ViewInstance | null) => void;

const RevealContext = createContext<Reveal>(() => {});

/** Returns a function that scrolls until a part of the content is visible, or at least its beginning. */
export const useReveal = () => useContext(RevealContext);

/** A scroll view whose content can scroll itself into view, for example a list that has been expanded. */
export function RevealingScrollView({ children, ...props }: Omit<ScrollViewProps, 'onLayout' | 'onScroll'>) {
  const scroller = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewInstance>(null);
  const sight = useRef({ top: 0, height: 0 });
  const reveal = useCallback<Reveal>((part) => {
    if (!part || !content.current) return;
    part.measureLayout(content.current, (_left, top, _width, height) => {
      const missing = top + height - (sight.current.top + sight.current.height);
      if (missing > 0) scroller.current?.scrollTo({ y: Math.min(top, sight.current.top + missing), animated: false });
    });
  }, []);
  return (
    <ScrollView
      {...props}
      ref={scroller}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        sight.current.top = nativeEvent.contentOffset.y;
      }}
      onLayout={({ nativeEvent }) => {
        sight.current.height = nativeEvent.layout.height;
      }}
    >
      <View ref={content}>
        <RevealContext value={reveal}>{children}</RevealContext>
      </View>
    </ScrollView>
  );
}
