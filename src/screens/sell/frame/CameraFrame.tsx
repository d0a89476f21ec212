import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TORCH_ACTIVE, TORCH_INACTIVE } from '@/assets';
import { CloseMark } from '@/components/buttons/CloseMark';
import { Image } from '@/components/media/Image';
import { PermissionModal } from '@/components/overlays/PermissionModal';
import { later } from '@/components/states/later';
import { LoadingMark } from '@/components/states/LoadingMark';
import { Notice } from '@/components/states/Notice';
import type { Barcode, CameraHandle, CameraProblem } from '@/platform/heavy/LiveCamera';
import { Colors, GlobalStyle } from '@/theme';
import type { PermissionErrorCode } from '@/utils/permissionErrors';
import { errorToast } from '@/utils/toasts';

const LiveCamera = later(() => import('@/platform/heavy/LiveCamera').then((m) => m.LiveCamera), null);

interface CameraFrameProps {
  ref: Ref<CameraHandle>;
  /** For videos: they need no torch, and the picture has the whole screen to itself. */
  films?: boolean;
  /** Something else that the screen can't be without. */
  missing?: PermissionErrorCode;
  onTorch?: (mode: 'off' | 'torch') => void;
  onBarcodes?: (barcodes: Barcode[]) => void;
  /** Lies over the picture, and is there only while it shows. */
  children?: ReactNode;
}

/**
 * The back camera's live picture, with what the user can do where there is none. A device shows one at a time, and the
 * camera of a covered screen would stay on.
 */
export const CameraFrame = (props: CameraFrameProps) =>
  useIsFocused() ? <OpenCamera {...props} /> : <View style={styles.frame} />;

function OpenCamera({ ref, films = false, missing, onTorch, onBarcodes, children }: CameraFrameProps) {
  const [state, setState] = useState<'opening' | 'ready' | CameraProblem>('opening');
  const [attempt, setAttempt] = useState(0);
  const [torch, setTorch] = useState(false);
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  const toggleTorch = () => {
    setTorch(!torch);
    onTorch?.(torch ? 'off' : 'torch');
  };
  const tryAgain = () => {
    setState('opening');
    setAttempt(attempt + 1);
  };
  const refused = missing ?? (state === 'refused' ? 'CAMERA_NOT_ENABLED' : undefined);

  return (
    <View style={styles.frame}>
      <LiveCamera
        key={attempt}
        ref={ref}
        films={films}
        torch={torch}
        onNoTorch={() => {
          setTorch(false);
          errorToast('This camera has no light');
        }}
        onBarcodes={onBarcodes}
        onReady={() => setState('ready')}
        onProblem={setState}
      />
      {state === 'opening' && <LoadingMark />}
      {state === 'ready' && (
        <>
          {!films && (
            <Pressable
              role="switch"
              aria-label="Torch"
              aria-checked={torch}
              style={GlobalStyle.flashContainer}
              onPress={toggleTorch}
            >
              <Image
                source={torch ? TORCH_ACTIVE : TORCH_INACTIVE}
                style={styles.torch}
                contentFit="contain"
              />
            </Pressable>
          )}
          {children}
        </>
      )}
      {state === 'unavailable' && !refused && (
        <View style={styles.problem}>
          <Notice text="The camera can't be used right now." button="Try again" onPress={tryAgain} />
        </View>
      )}
      {films && (
        <CloseMark
          size={32}
          color={state === 'unavailable' ? Colors.black : Colors.white}
          style={[styles.close, { top: top + 16 }]}
          onPress={() => navigation.goBack()}
        />
      )}
      {refused && <PermissionModal errorCode={refused} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'center', overflow: 'hidden', backgroundColor: Colors.black },
  torch: { width: 28, height: 28 },
  close: { position: 'absolute', right: 16 },
  problem: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white },
});
