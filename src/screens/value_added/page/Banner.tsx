import { StyleSheet } from 'react-native';

import { Image } from '@/components/media/Image';
import { S3_URL } from '@/config';

interface BannerProps {
  /** Its place in the media store. */
  file: string;
  /** Its width by its height: a picture of another shape loses its edges, but keeps its proportions. */
  ratio?: number;
}

/** The picture at the head of a page, from edge to edge. */
export const Banner = ({ file, ratio = 1.84 }: BannerProps) => (
  <Image source={S3_URL + file} style={[styles.banner, { aspectRatio: ratio }]} contentFit="cover" />
);

const styles = StyleSheet.create({ banner: { marginTop: -16, marginHorizontal: -16 } });
