import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Colors, GlobalStyle } from '@/theme';

import { Sheet, type SheetHandle } from './Sheet';
import type { SnapPoint } from './sheetSnaps';
import { UIButton } from '../buttons/UIButton';

interface PhotoPickerSheetProps {
  ref?: Ref<SheetHandle>;
  title?: string;
  description?: string;
  snapPoints?: SnapPoint[];
  takeButtonText?: string;
  /** The buttons then ask for a video. */
  isVideo?: boolean;
  takePhoto?: () => void;
  pickPhoto?: () => void;
  takeVideo?: () => void;
  pickVideoFromGallery?: () => void;
  closeSheet?: () => void;
  /** Called after every closing: where a source is chosen first and opened then. */
  onClose?: () => void;
}

/** Asks where a photo or a video comes from. Its buttons leave it open; the screen closes it. */
export function PhotoPickerSheet({
  ref,
  title,
  description,
  snapPoints = [1, 350],
  takeButtonText = 'Take Photo',
  isVideo = false,
  takePhoto,
  pickPhoto,
  takeVideo,
  pickVideoFromGallery,
  closeSheet,
  onClose,
}: PhotoPickerSheetProps) {
  return (
    <Sheet ref={ref} aria-label={title || 'Add a photo'} snapPoints={snapPoints} onClose={onClose}>
      <View style={[GlobalStyle.sheetContainer, styles.contents]}>
        {title ? (
          <Text role="heading" style={GlobalStyle.sheetTitle}>
            {title}
          </Text>
        ) : null}
        {description ? <Text style={GlobalStyle.sheetDescription}>{description}</Text> : null}
        <UIButton
          text={takeButtonText}
          containerStyle={[GlobalStyle.sheetBtn, styles.take]}
          onPress={isVideo ? takeVideo : takePhoto}
        />
        <UIButton
          text="Choose from library"
          containerStyle={GlobalStyle.sheetBtn}
          onPress={isVideo ? pickVideoFromGallery : pickPhoto}
        />
        <UIButton text="Cancel" type="outline" onPress={closeSheet} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  contents: { backgroundColor: Colors.white, paddingTop: 0 },
  take: { backgroundColor: Colors.orange },
});
