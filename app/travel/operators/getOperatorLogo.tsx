import type { ComponentType, ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { BrakarLogo } from './BrakarLogo';
import { KolumbusLogo } from './KolumbusLogo';
import type { LogoProps } from './LogoFrame';
import { FarteLogo, GoAheadLogo, OKTLogo, SJLogo, SkyssLogo, VKTLogo } from './smallLogos';
import { TavoLogo } from './TavoLogo';
import { VovavLogo } from './VovavLogo';

const logos: Record<string, ComponentType<LogoProps>> = {
  VOVAV: VovavLogo,
  KOLUMBUS: KolumbusLogo,
  SKYSS: SkyssLogo,
  BRAKAR: BrakarLogo,
  SJ_NORD: SJLogo,
  VESTFOLD_OG_TELEMARK: VKTLogo,
  VESTFOLD: VKTLogo,
  OSTFOLD: OKTLogo,
  FARTE: FarteLogo,
  GOAHEAD: GoAheadLogo,
};

export const OWN_OPERATORS = ['TAVO_TOG', 'TAVO', 'TAVO_BUSS'];

/** The logo at the start of a line; null for an operator without one. Only the app's own logo can be resized. */
export function getOperatorLogo(
  operatorId: string | undefined,
  style?: StyleProp<ViewStyle>,
  size = 16,
): ReactElement | null {
  if (operatorId === undefined) return null;
  if (OWN_OPERATORS.includes(operatorId)) return <TavoLogo size={size} style={style} />;
  const Logo = Object.hasOwn(logos, operatorId) ? logos[operatorId] : undefined;
  return Logo ? <Logo style={style} /> : null;
}
