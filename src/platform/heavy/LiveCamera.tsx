import {
  CameraView,
  PermissionStatus,
  useCameraPermissions,
  type BarcodeType,
  type CameraRecordingOptions,
} from 'expo-camera';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react';
import { AppState, Platform, StyleSheet } from 'react-native';

export interface Barcode {
  data: string;
  /** Its place in the picture on the screen. */
  left: number;
  top: number;
  width: number;
  height: number;
}

export interface Recording {
  /** A local address. */
  uri: string;
  /** The MIME type. */
  type: string;
}

export interface CameraHandle {
  /**
   * Gives the picture's local address; `quality` goes from 0 to 1. One to be `read` is for a text reader only: that of
   * browsers wants it small.
   */
  takePicture: (quality: number, read?: 'read') => Promise<string>;
  /** A silent video, from now until `stopRecording`. */
  record: () => Promise<Recording>;
  stopRecording: () => void;
}

/** Why there is no picture: the user has refused it, or the device has none to give. */
export type CameraProblem = 'refused' | 'unavailable';

export interface LiveCameraProps {
  ref: Ref<CameraHandle>;
  films: boolean;
  torch: boolean;
  /** The camera has no light. */
  onNoTorch: () => void;
  /** Those in the picture now; called only when there are any. */
  onBarcodes?: (barcodes: Barcode[]) => void;
  /** The picture shows. */
  onReady: () => void;
  onProblem: (problem: CameraProblem) => void;
}

const barcodeTypes: BarcodeType[] = [
  ...(['aztec', 'codabar', 'code39', 'code93', 'code128', 'datamatrix', 'ean13', 'ean8'] as const),
  ...(['itf14', 'pdf417', 'qr', 'upc_a', 'upc_e'] as const),
];

/** iPhones' own choice of codec plays in few browsers. */
const videoKind: { type: string; options?: CameraRecordingOptions } =
  Platform.OS === 'ios' ? { type: 'video/quicktime', options: { codec: 'avc1' } } : { type: 'video/mp4' };

/** The back camera's picture. It asks for the permission, and again when the user comes back from the settings. */
export function LiveCamera({ ref, films, torch, onBarcodes, onReady, onProblem }: LiveCameraProps) {
  const camera = useRef<CameraView>(null);
  const [permission, , look] = useCameraPermissions({ request: true });
  const refused = permission?.status === PermissionStatus.DENIED;
  const tellRefusal = useEffectEvent(() => onProblem('refused'));
  useEffect(() => {
    if (refused) tellRefusal();
  }, [refused]);
  useEffect(() => {
    const returns = AppState.addEventListener('change', (state) => state === 'active' && void look());
    return () => returns.remove();
  }, [look]);

  useImperativeHandle(ref, () => ({
    async takePicture(quality) {
      const picture = await camera.current?.takePictureAsync({ quality, shutterSound: false });
      if (!picture) throw new Error('The camera has gone');
      return picture.uri;
    },
    async record() {
      const video = await camera.current?.recordAsync(videoKind.options);
      if (!video) throw new Error('The camera has gone');
      return { uri: video.uri, type: videoKind.type };
    },
    stopRecording: () => camera.current?.stopRecording(),
  }));

  if (!permission?.granted) return null;
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing="back"
      mode={films ? 'video' : 'picture'}
      mute
      videoQuality="480p"
      animateShutter={false}
      enableTorch={torch}
      barcodeScannerSettings={onBarcodes && { barcodeTypes }}
      onBarcodeScanned={
        onBarcodes &&
        (({ data, bounds: { origin, size } }) =>
          onBarcodes([{ data, left: origin.x, top: origin.y, width: size.width, height: size.height }]))
      }
      onCameraReady={onReady}
      onMountError={() => onProblem('unavailable')}
    />
  );
}
