import { useRef, useState } from 'react';
import { Text, View } from 'react-native';

import { ButtonPair } from '@/components/buttons/ButtonPair';
import { UIButton } from '@/components/buttons/UIButton';
import { MediaViewer } from '@/components/media/MediaViewer';
import { Overlay } from '@/components/overlays/Overlay';
import { errorToast, successToast } from '@/components/overlays/toasts';
import { Section } from '@/components/page/Section';
import { MinimalistLoader } from '@/components/states/MinimalistLoader';
import { useAction } from '@/utils/useAction';

import { ManagerMenu } from './ManagerMenu';
import { texts, type Media, type MediaPart } from './mediaParts';
import { MediaTile } from './MediaTile';
import { styles } from './MediaManager.styles';
import { UploadSheet, type UploadSheetHandle } from './UploadSheet';
import { useUploads, type UploadSettings } from './useUploads';

interface MediaManagerProps {
  part: MediaPart;
  media: Media;
  save: (change: (held: Media) => Partial<Media>) => Promise<unknown>;
  uploads: UploadSettings;
  recordVideo: () => void;
}

/** A press on a tile shows it, marks it for deletion or makes it the cover. */
type Mode = 'view' | 'delete' | 'cover';

/** The photos or the videos of a listing: to look at, to add to, to sort out. */
export function MediaManager({ part, media, save, uploads, recordVideo }: MediaManagerProps) {
  const { title, advice, one, many } = texts[part];
  const items = media[part];
  const [mode, setMode] = useState<Mode>('view');
  const [marked, setMarked] = useState<string[]>([]);
  const [newCover, setNewCover] = useState<string>();
  const [shown, setShown] = useState<number>();
  const sheet = useRef<UploadSheetHandle>(null);
  const { busy, waiting, upload, tryAgain } = useUploads(part, uploads);

  const savedCover = part === 'photos' ? media.cover : undefined;
  const cover = mode === 'cover' ? (newCover ?? savedCover) : savedCover;
  const goes = ({ url }: { url: string }) => url !== savedCover && marked.includes(url);

  const change = useAction(
    async () => {
      if (mode === 'cover') {
        await save(() => ({ cover }));
        successToast('Thumbnail Updated');
      } else {
        await save((held) => ({ [part]: held[part].filter((item) => !goes(item)) }));
        const left = items.filter((item) => !goes(item)).length;
        successToast(`${left > 1 ? many : one}  Deleted`);
      }
      setMode('view');
    },
    () => {
      errorToast('Something Went Wrong');
      setMode('view');
    },
  );

  const start = (next: Mode) => {
    setNewCover(undefined);
    setMode(next);
  };
  const press = (url: string, index: number) => {
    if (mode === 'view') return setShown(index);
    if (mode === 'cover') return setNewCover(url);
    if (url === savedCover) return errorToast("Thumbnail can't be deleted");
    setMarked(marked.includes(url) ? marked.filter((other) => other !== url) : [...marked, url]);
  };
  const chosen = { view: () => undefined, delete: goes, cover: ({ url }: { url: string }) => url === cover };
  const nothingChosen = mode === 'cover' ? !cover : !items.some(goes);

  return (
    <Section>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {items.length > 0 && <Text style={styles.count}>{`${items.length} uploaded`}</Text>}
      </View>
      <Text style={styles.advice}>{advice}</Text>
      <View style={styles.grid}>
        {items.map((item, index) => (
          <MediaTile
            key={index}
            part={part}
            url={item.url}
            name={`${one === 'Image' ? 'Photo' : one} ${index + 1}`}
            isCover={item.url === cover}
            chosen={chosen[mode](item)}
            onPress={() => press(item.url, index)}
          />
        ))}
      </View>
      {waiting > 0 && !busy && (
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
      {mode === 'view' ? (
        <View style={styles.buttons}>
          {items.length > 0 && (
            <ManagerMenu
              entries={[
                { text: `Delete ${many}`, onPress: () => start('delete') },
                ...(part === 'photos' ? [{ text: 'Change Thumbnail', onPress: () => start('cover') }] : []),
              ]}
            />
          )}
          <UIButton
            text="Upload"
            accessibilityLabel={`Upload ${title.toLowerCase()}`}
            containerStyle={styles.upload}
            onPress={() => sheet.current?.present()}
          />
        </View>
      ) : (
        <ButtonPair style={styles.buttons}>
          <UIButton text="Save" disabled={nothingChosen} onPress={() => change.run()} />
          <UIButton text="Cancel" type="outline" onPress={() => setMode('view')} />
        </ButtonPair>
      )}
      <UploadSheet ref={sheet} part={part} onPicked={upload} recordVideo={recordVideo} />
      <MediaViewer
        {...{ [part]: items }}
        modalVisible={shown !== undefined}
        closeModal={() => setShown(undefined)}
        selectedIndex={shown}
      />
      <Overlay aria-label="Please wait" visible={busy || change.busy} animationType="fade">
        <View style={styles.busy}>
          <MinimalistLoader label={busy ? 'Uploading' : 'Saving'} />
        </View>
      </Overlay>
    </Section>
  );
}
