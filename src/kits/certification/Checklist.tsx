import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { CertificationCategory, CertificationQuestion } from '@/api/records';
import { ListingPicture } from '@/components/media/ListingPicture';
import { Colors, Fonts, Texts } from '@/theme';

import { styles as cardStyles } from './CertificationModal.styles';

type Mark = Pick<ComponentProps<typeof Ionicons>, 'name' | 'color'>;

const marks: Record<string, Mark> = {
  Good: { name: 'checkmark-circle', color: Colors.green },
  Average: { name: 'checkmark-circle', color: Colors.yellow },
};
const bad: Mark = { name: 'remove-circle', color: Colors.red };

interface ChecklistProps {
  category: CertificationCategory;
  onZoom: (image: string) => void;
}

/** One category of the inspection, section by section. */
export const Checklist = ({ category, onZoom }: ChecklistProps) =>
  category.list.map(({ title, list }, index) => (
    <View key={index} style={cardStyles.card}>
      {title ? <Text style={cardStyles.chip}>{title}</Text> : null}
      {list.map((item, position) => (
        <Item key={position} item={item} onZoom={onZoom} />
      ))}
    </View>
  ));

interface ItemProps extends Pick<ChecklistProps, 'onZoom'> {
  item: CertificationQuestion;
}

function Item({ item, onZoom }: ItemProps) {
  const { keyword, options, optionRatingValue: rating, image } = item;
  const chosen = options.filter(({ selected }) => selected).map(({ name }) => name);
  // An unanswered question says whether a photo is asked for; an answered one holds it.
  const photo = typeof image === 'string' ? image : '';
  return (
    <View style={styles.item}>
      {rating ? (
        <View accessible role="img" aria-label={rating}>
          <Ionicons {...(marks[rating] ?? bad)} size={20} />
        </View>
      ) : null}
      <View style={styles.texts}>
        <Text style={styles.keyword}>{keyword}</Text>
        {photo !== '' &&
          chosen.map((name) => (
            <Text key={name} style={styles.text}>
              {name}
            </Text>
          ))}
      </View>
      {photo === '' ? (
        <Text style={styles.answer}>{chosen.join('  ')}</Text>
      ) : (
        <Pressable
          role="button"
          aria-label={`Enlarge: ${keyword ?? 'photo'}`}
          hitSlop={4}
          onPress={() => onZoom(photo)}
        >
          <ListingPicture source={photo} style={styles.thumbnail} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  texts: { flex: 1 },
  keyword: { ...Texts.note, ...Fonts.fontBold, color: Colors.darkText },
  text: { ...Texts.note, color: Colors.gray },
  answer: { ...Texts.label, maxWidth: '50%', textAlign: 'right', color: Colors.green },
  thumbnail: { width: 40, height: 40, aspectRatio: 'auto', borderRadius: 6 },
});
