import { useEffect, useEffectEvent, useRef, useState, type ComponentProps } from 'react';
import { Text, View } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { MediaViewer } from '@/components/media/MediaViewer';
import { WaitCover } from '@/components/overlays/WaitCover';
import { Section } from '@/components/page/Section';

import { ManagerMenu } from './ManagerMenu';
import { texts, type Media, type MediaPart } from './mediaParts';
import { MediaTile } from './MediaTile';
import { styles } from './MediaManager.styles';
import { UploadSheet, type UploadSheetHandle } from './UploadSheet';
import { useSorting, type SaveMedia } from './useSorting';
import { useUploads, type UploadSettings } from './useUploads';

export interface MediaManagerProps {
  part: MediaPart;
  media: Media;
  /** Without it nothing can be deleted or made the cover. */
  save?: SaveMedia;
  uploads: UploadSettings;
  /** Told how many files couldn't be uploaded, and would be lost with the page. */
  onWaiting?: (count: number) => void;
  recordVideo?: () => void;
  /** In place of the usual ones. */
  words?: { title?: string; advice: string; sheet?: ComponentProps<typeof UploadSheet>['words'] };
  /** "Cancel" clears the marks of what was to be deleted. */
  clearsMarks?: boolean;
}

const savesNothing: SaveMedia = () => Promise.resolve();

/** The photos or the videos of a listing or another record: to look at, to add to, to sort out. */
export function MediaManager(props: MediaManagerProps) {
  const { part, media, save, uploads, onWaiting, recordVideo, words, clearsMarks } = props;
  const { item, many } = texts[part];
  const { title, advice } = { ...texts[part], ...words };
  const items = media[part];
  const [shown, setShown] = useState<number>();
  const sheet = useRef<UploadSheetHandle>(null);
  const { busy, upload, tryAgain, ...kept } = useUploads(part, uploads);
  const waiting = busy ? 0 : kept.waiting;
  const tellWaiting = useEffectEvent(() => onWaiting?.(waiting));
  useEffect(() => tellWaiting(), [waiting]);
  const sorting = useSorting(part, media, save ?? savesNothing, clearsMarks);

  return (
    <Section>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {items.length > 0 && <Text style={styles.count}>{`${items.length} uploaded`}</Text>}
      </View>
      {advice !== '' && <Text style={styles.advice}>{advice}</Text>}
      <View style={styles.grid}>
        {items.map(({ url }, index) => (
          <MediaTile
            key={index}
            part={part}
            url={url}
            name={`${item} ${index + 1}`}
            isCover={url === sorting.cover}
            chosen={sorting.mode && sorting.isChosen(url)}
            onPress={() => (sorting.mode ? sorting.choose(url) : setShown(index))}
          />
        ))}
      </View>
      {waiting > 0 && (
        <View style={styles.waiting}>
          <Text style={styles.waitingText}>{`${waiting} not uploaded`}</Text>
          <UIButton
            size="small"
            type="outline"
            text="Try again"
            containerStyle={styles.tryAgain}
            onPress={tryAgain}
          />
        </View>
      )}
      {sorting.mode ? (
        <ButtonPair style={styles.buttons}>
          <UIButton text="Save" disabled={!sorting.canSave} onPress={sorting.save} />
          <UIButton text="Cancel" type="outline" onPress={sorting.cancel} />
        </ButtonPair>
      ) : (
        <View style={styles.buttons}>
          {save && items.length > 0 && (
            <ManagerMenu
              entries={[
                { text: `Delete ${many}`, onPress: () => sorting.start('delete') },
                ...(part === 'photos'
                  ? [{ text: 'Change Thumbnail', onPress: () => sorting.start('cover') }]
                  : []),
              ]}
            />
          )}
          <UIButton
            text="Upload"
            aria-label={`Upload ${part}`}
            containerStyle={styles.upload}
            onPress={() => sheet.current?.present()}
          />
        </View>
      )}
      <UploadSheet ref={sheet} part={part} onPicked={upload} recordVideo={recordVideo} words={words?.sheet} />
      <MediaViewer
        {...{ [part]: items }}
        modalVisible={shown !== undefined}
        closeModal={() => setShown(undefined)}
        selectedIndex={shown}
        autoplay
      />
      <WaitCover visible={busy || sorting.saving} label={busy ? 'Uploading' : 'Saving'} />
    </Section>
  );
}
