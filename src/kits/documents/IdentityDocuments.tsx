import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { CardButton } from '@/components/buttons/CardButton';
import { usePhotoSource, type PhotoSource } from '@/components/media/usePhotoSource';
import { PhotoPickerSheet } from '@/components/overlays/PhotoPickerSheet';
import { Colors, Fonts } from '@/theme';

import type { DocumentKind, Documents } from './useDocuments';

const texts: Record<DocumentKind, { label: string; title: string }> = {
  pan: { label: 'Upload Pan', title: 'Upload Pan' },
  aadhaar: { label: 'Upload Aadhaar Card', title: 'Upload Aadhar Card' },
  rc: { label: 'Upload RC', title: 'Upload RC' },
};

interface IdentityDocumentsProps {
  documents: Documents;
  /** The user is about to pick one. */
  onOpen?: (kind: DocumentKind) => void;
  onPicked: (from: PhotoSource) => void;
}

/** Where the user picks the documents that are asked for. */
export function IdentityDocuments({ documents, onOpen, onPicked }: IdentityDocumentsProps) {
  const { asked, files, set } = documents;
  const [kind, setKind] = useState<DocumentKind>('pan');
  const source = usePhotoSource((photo, type) => {
    set(kind, photo);
    onPicked(type);
  });
  const open = (next: DocumentKind) => {
    setKind(next);
    source.open();
    onOpen?.(next);
  };

  return (
    <>
      {asked.includes('pan') && (
        <Text style={styles.note}>Note:We dont share this Information to anyone</Text>
      )}
      {asked.map((document) => {
        const { label } = texts[document];
        const file = files[document];
        return (
          <View key={document} style={styles.document}>
            <Text style={styles.label}>{label}</Text>
            <View style={styles.row}>
              <Pressable role="button" aria-label={label} style={styles.box} onPress={() => open(document)}>
                <Text numberOfLines={1} style={[styles.file, !file && styles.none]}>
                  {file?.name ?? 'Choose File'}
                </Text>
              </Pressable>
              {file && (
                <CardButton label={`Remove ${file.name}`} style={styles.remove} onPress={() => set(document)}>
                  <Ionicons name="close" size={16} color={Colors.white} />
                </CardButton>
              )}
            </View>
          </View>
        );
      })}
      <PhotoPickerSheet
        {...source.sheet}
        title={texts[kind].title}
        description="Choose Your File"
        snapPoints={[1, 400]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  note: { ...Fonts.fontRegular, ...Fonts.small, color: Colors.gray },
  document: { gap: 4 },
  label: { ...Fonts.fontMedium, ...Fonts.sub2, color: Colors.darkText },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  box: {
    flex: 1,
    minWidth: 0,
    minHeight: 46,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.borderColor,
    borderRadius: 10,
  },
  file: { ...Fonts.fontRegular, ...Fonts.sub, color: Colors.black },
  none: { color: Colors.gray },
  remove: { backgroundColor: Colors.lightRed },
});
