import { useEffect, useState } from 'react';
import { ScreenView } from '../components/ScreenView';

const SHOWN_FOR = 1000;

/** Covers the first second, while the screens behind it settle. */
export function SplashScreen({ withoutAnimation = false }: { withoutAnimation?: boolean }) {
  const [isShown, setIsShown] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsShown(false), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  if (withoutAnimation) return <ScreenView />;
  return isShown ? <ScreenView style={{ alignItems: 'center', justifyContent: 'center' }} /> : null;
}
