import { Pressable, Text, View } from 'react-native';

import type { CertificationFinding } from '@/api/records';
import { ListingPicture } from '@/components/media/ListingPicture';

import { styles } from './CertificationModal.styles';

interface FindingsProps {
  findings: CertificationFinding[];
  /** Stands in for an empty list. */
  none: string;
  onZoom: (image: string) => void;
}

/** What the certifier photographed: imperfections, or repairs. */
export function Findings({ findings, none, onZoom }: FindingsProps) {
  if (findings.length === 0) return <Text style={styles.none}>{none}</Text>;
  return findings.map(({ title, image }, index) => (
    <View key={index} style={styles.card}>
      {title ? <Text style={styles.chip}>{title}</Text> : null}
      <Pressable
        role="button"
        aria-label={`Enlarge: ${title || 'photo'}`}
        disabled={!image}
        onPress={() => image && onZoom(image)}
      >
        <ListingPicture source={image} style={styles.photo} />
      </Pressable>
    </View>
  ));
}
