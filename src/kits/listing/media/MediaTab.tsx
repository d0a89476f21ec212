import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FormScroll } from '@/components/fields/FormScroll';
import { navigate } from '@/shell/navigation';
import type { RouteParams } from '@/shell/routeParams';
import { errorToast } from '@/utils/toasts';

import { WizardBar } from '../frame/WizardBar';
import { MediaManager, type MediaManagerProps } from './MediaManager';
import { MIN_PHOTOS, withPhotos, withVideos, type Media, type MediaPart } from './mediaParts';
import type { UploadSettings } from './useUploads';

/** What is particular to the photos, or to the videos, of a kind of listing. */
interface PartSettings
  extends Omit<UploadSettings, 'add'>, Pick<MediaManagerProps, 'words' | 'clearsMarks'> {}

interface MediaTabProps {
  media: Media;
  /** Gives what was sent, once the listing holds the change. */
  save: (part: MediaPart, change: (held: Media) => Partial<Media>) => Promise<object>;
  settings: Record<MediaPart, PartSettings>;
  /** What the camera has to know of the listing. */
  camera: Omit<RouteParams['Camera'], 'add'>;
  /** Called after new files. */
  onUploaded?: (part: MediaPart, sent: object) => void;
  onNext: () => void;
}

/** The pictures and videos of a listing, of whatever kind it is. */
export function MediaTab(props: MediaTabProps) {
  const { media, save, settings, camera, onUploaded, onNext } = props;
  const isReady = media.photos.length >= MIN_PHOTOS;
  const [waiting, setWaiting] = useState({ photos: 0, videos: 0 });
  const manager = (part: MediaPart, withNew: (held: Media, urls: string[]) => Partial<Media>) => {
    const { folder, largest, ...look } = settings[part];
    return (
      <MediaManager
        part={part}
        media={media}
        save={(change) => save(part, change)}
        uploads={{
          folder,
          largest,
          async add(urls) {
            const sent = await save(part, (held) => withNew(held, urls));
            onUploaded?.(part, sent);
          },
        }}
        onWaiting={(count) => setWaiting((before) => ({ ...before, [part]: count }))}
        recordVideo={() =>
          navigate('Camera', {
            ...camera,
            add: (url) => save('videos', (held) => withVideos(held, [url])),
          })
        }
        {...look}
      />
    );
  };
  return (
    <>
      <FormScroll contentContainerStyle={styles.page}>
        {manager('photos', withPhotos)}
        {manager('videos', withVideos)}
      </FormScroll>
      <WizardBar
        ready={isReady}
        unsaved={waiting.photos + waiting.videos > 0}
        onAction={() => (isReady ? onNext() : errorToast('You must upload atleast 2 images'))}
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 20 } });
