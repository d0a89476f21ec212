import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { UIButton } from '@/components/buttons/UIButton';
import { CustomInput } from '@/components/fields/CustomInput';
import type { PickedFile } from '@/platform/mediaPicker';
import { Colors, Fonts } from '@/theme';

import {
  addFinding,
  changeFinding,
  removeFinding,
  type Edit,
  type Finding,
  type FindingsTab,
} from './checklist';
import { PhotoSlot } from './PhotoSlot';

export interface TabProps {
  edit: (change: Edit) => void;
  /** Asks for a photo, which may come much later. */
  askPhoto: (attach: (photo: PickedFile) => Edit) => void;
}

/** What the certifier came upon: a line of text and a photo each. */
export function Findings({
  tab,
  findings,
  edit,
  askPhoto,
}: TabProps & { tab: FindingsTab; findings: Finding[] }) {
  return (
    <>
      {findings.map(({ row, title, photo, image }, index) => {
        const label = title || `row ${index + 1}`;
        const change = (fields: Partial<Finding>) => changeFinding(tab, row, fields);
        return (
          <View key={row} style={styles.finding}>
            <CustomInput
              label={`Finding ${index + 1}`}
              placeholder="Type Here..."
              value={title}
              onChangeText={(text) => edit(change({ title: text }))}
            />
            <View style={styles.foot}>
              <PhotoSlot
                label={label}
                photo={photo}
                image={image}
                onAdd={() => askPhoto((taken) => change({ photo: taken }))}
                onRemove={() => edit(change({ photo: undefined, image: '' }))}
              />
              <Pressable
                role="button"
                aria-label={`Delete ${label}`}
                style={styles.delete}
                onPress={() => edit(removeFinding(tab, row))}
              >
                <Ionicons name="remove-circle" size={18} color={Colors.lightRed} />
                <Text style={styles.deleteText}>Delete</Text>
              </Pressable>
            </View>
          </View>
        );
      })}
      <UIButton text="Add" type="outline" size="large" onPress={() => edit(addFinding(tab))} />
    </>
  );
}

const styles = StyleSheet.create({
  finding: { gap: 8, paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: Colors.lightBackground },
  foot: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  delete: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 40 },
  deleteText: { ...Fonts.fontMedium, ...Fonts.sub2, color: '#C93A3F' },
});
