import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { Colors } from '@/theme';

import { styles } from './MediaManager.styles';

interface ManagerMenuProps {
  entries: { text: string; onPress: () => void }[];
}

/** Three dots with a small card above them. */
export function ManagerMenu({ entries }: ManagerMenuProps) {
  const [open, setOpen] = useState(false);
  return (
    <View>
      {open && (
        <View style={styles.menu}>
          {[...entries, { text: 'Back', onPress: () => {} }].map(({ text, onPress }) => (
            <Pressable
              key={text}
              role="button"
              style={styles.entry}
              onPress={() => {
                setOpen(false);
                onPress();
              }}
            >
              <Text style={styles.entryText}>{text}</Text>
            </Pressable>
          ))}
        </View>
      )}
      <Pressable
        role="button"
        aria-label="More options"
        aria-expanded={open}
        style={styles.dots}
        onPress={() => setOpen(!open)}
      >
        <Ionicons name="ellipsis-vertical" size={24} color={Colors.labelColor} />
      </Pressable>
    </View>
  );
}
