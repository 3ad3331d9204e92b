import { Image, type ImageProps } from 'react-native';
import { getSpeechLanguageProps } from '../platform/pageLanguage';

interface PictureProps extends Pick<ImageProps, 'source' | 'resizeMode' | 'tintColor' | 'style' | 'onError'> {
  /** What the picture shows. Without a name it is decoration, which screen readers skip. */
  name?: string | undefined;
}

export const Picture = ({ name, ...image }: PictureProps) =>
  // Phones' screen readers stop at any image with `alt`, even an empty one.
  name ? (
    <Image {...image} {...getSpeechLanguageProps()} accessible accessibilityRole="image" accessibilityLabel={name} />
  ) : (
    <Image {...image} aria-hidden />
  );
