import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Locked } from '@/components/fields/Locked';
import { mayUpload } from '@/components/media/mayUpload';
import { usePhotoSource } from '@/components/media/usePhotoSource';
import { PhotoPickerSheet } from '@/components/overlays/PhotoPickerSheet';
import type { PickedFile } from '@/platform/mediaPicker';

import { PhotoTile } from './PhotoTile';

interface PhotoTilesProps {
  tiles: { title: string; count: number; onPicked: (photo: PickedFile) => void }[];
  disabled: boolean;
}

const countOf = (count: number) =>
  count === 0 ? 'Add Image' : `${count} ${count === 1 ? 'image' : 'images'} added`;

/** Tiles side by side that say how many photos each has; a press adds one. */
export function PhotoTiles({ tiles, disabled }: PhotoTilesProps) {
  const [chosen, setChosen] = useState(0);
  const source = usePhotoSource((photo) => tiles[chosen]?.onPicked(photo));
  const openPicker = async (index: number) => {
    if (!(await mayUpload())) return;
    setChosen(index);
    source.open();
  };
  return (
    <>
      <Locked when={disabled} style={styles.tiles}>
        {tiles.map(({ title, count }, index) => (
          <PhotoTile key={title} title={title} text={countOf(count)} onPress={() => void openPicker(index)} />
        ))}
      </Locked>
      <PhotoPickerSheet
        {...source.sheet}
        title="Upload Image"
        description="Choose option for media"
        takeButtonText="Take Image"
      />
    </>
  );
}

const styles = StyleSheet.create({ tiles: { flexDirection: 'row', gap: 12 } });
