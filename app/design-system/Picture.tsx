import { Image, type ImageProps } from 'react-native';
import { getVoice } from '../platform/pageLanguage';

interface PictureProps extends Pick<ImageProps, 'source' | 'resizeMode' | 'tintColor' | 'style' | 'onError'> {
  /** What it shows. Without a name it is an ornament, which screen readers pass by. */
  name?: string | undefined;
}

export const Picture = ({ name, ...image }: PictureProps) =>
  // Any `alt`, even an empty one, would make phones stop at it.
  name ? (
    <Image {...image} {...getVoice()} accessible accessibilityRole="image" accessibilityLabel={name} />
  ) : (
    <Image {...image} aria-hidden />
  );
