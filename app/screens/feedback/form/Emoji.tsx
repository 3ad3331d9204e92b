import {
  FrownFill30Icon,
  FrownOutline30Icon,
  NeutralFill30Icon,
  NeutralOutline30Icon,
  SmileFill30Icon,
  SmileOutline30Icon,
} from '../../../design-system/icons';
import type { EmojiEnum } from './GetFeedbackResponse';

const faces = {
  HAPPY: [SmileFill30Icon, SmileOutline30Icon],
  NEUTRAL: [NeutralFill30Icon, NeutralOutline30Icon],
  UNHAPPY: [FrownFill30Icon, FrownOutline30Icon],
} as const;

export function Emoji({ active, emoji }: { active: boolean; emoji: EmojiEnum }) {
  const face = faces[emoji];
  if (!face) return null;
  const Face = face[active ? 0 : 1];
  return <Face width={60} height={60} />;
}
