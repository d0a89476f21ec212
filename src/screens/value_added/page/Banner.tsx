import { StyleSheet } from 'react-native';

import { Image } from '@/components/media/Image';
import { S3_URL } from '@/config';

interface BannerProps {
  /** Its place in the media store. */
  file: string;
  height?: number;
}

/** The picture at the head of a page, from edge to edge. */
export const Banner = ({ file, height = 200 }: BannerProps) => (
  <Image source={S3_URL + file} style={[styles.banner, { height }]} contentFit="fill" />
);

const styles = StyleSheet.create({ banner: { marginTop: -16, marginHorizontal: -16 } });
