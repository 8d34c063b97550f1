import { Image, type ImageSourcePropType } from 'react-native';

/** The picture over a notice that takes a page's place. */
export const NoticePicture = ({ source }: { source: ImageSourcePropType }) => (
  <Image source={source} resizeMode="contain" style={{ width: 200, height: 140 }} />
);
