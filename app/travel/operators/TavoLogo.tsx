import { Path, Rect } from 'react-native-svg';
import { LogoFrame, type LogoProps } from './LogoFrame';

/** The app's own brand: a track that runs under a roof. */
export const TavoLogo = ({ size, style }: LogoProps & { size: number }) => (
  <LogoFrame size={[24, 24]} scale={size / 24} style={style}>
    <Rect width={24} height={24} rx={6} fill="#00685E" />
    <Path d="M5 7.2h14v3.4h-5.2V19h-3.6v-8.4H5V7.2Z" fill="#FFFFFF" />
  </LogoFrame>
);
