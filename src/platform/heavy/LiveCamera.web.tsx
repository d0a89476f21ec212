/*
 * Shows the camera in a video element and takes pictures, recordings and barcodes from it.
 * `useCameraStream` opens the stream and gives it out as state; effects then attach it to the
 * video, set the light and run the barcode loop, and start again when another stream comes.
 * Pictures and barcodes are read from the video's present frame, so they need its dimensions to be
 * known, whereas a recording takes the stream itself. Both pictures and recordings are handed over
 * as object URLs, which keep their bytes in memory until they are revoked.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import { findBarcodes } from './barcodes.web';
import type { LiveCameraProps, Recording } from './LiveCamera';

/** Between two looks for barcodes, in milliseconds. */
const BARCODE_PAUSE = 400;

/**
 * `ideal` is a wish: a camera without this size still opens, with another one.
 */
const size = (films: boolean): MediaTrackConstraints =>
  films
    ? { width: { ideal: 854 }, height: { ideal: 480 } }
    : { width: { ideal: 1920 }, height: { ideal: 1080 } };

/** Not every browser knows of the light, and not every camera has one. */
type WithTorch<Settings> = Settings & { torch?: boolean };

const end = (stream?: MediaStream) => stream?.getTracks().forEach((track) => track.stop());

/** Opens the back camera and keeps it open while its screen is there; the browser asks for the permission. */
function useCameraStream({ films, onProblem }: LiveCameraProps) {
  const [stream, setStream] = useState<MediaStream>();
  // Counting up runs the opening effect again; the number itself means nothing.
  const [attempt, setAttempt] = useState(0);
  const tell = useEffectEvent(onProblem);

  useEffect(() => {
    let opened: MediaStream | undefined;
    // The effect can be cleaned up while the browser still asks the user. `opened` is undefined at
    // that moment, so the cleanup has nothing to stop, and `open` has to end the late stream by
    // itself.
    let left = false;
    async function open() {
      // Pages that came over an unencrypted line have no cameras at all.
      opened = await navigator.mediaDevices.getUserMedia({
        video: { facingMode: 'environment', ...size(films) },
      });
      if (left) return end(opened);
      // A track fires this when the device or the browser ends it, not when `end` stops it, so
      // leaving the screen reports no problem.
      opened.getVideoTracks()[0]?.addEventListener('ended', () => tell('unavailable'));
      setStream(opened);
    }
    // As `open` is async, a missing `mediaDevices` ends up here too, as a TypeError, and counts as
    // unavailable.
    open().catch((error: unknown) => {
      const refused = error instanceof DOMException && error.name === 'NotAllowedError';
      if (!left) tell(refused ? 'refused' : 'unavailable');
    });
    return () => {
      left = true;
      end(opened);
    };
  }, [films, attempt]);

  // Whoever allows it after all needn't reload the page.
  useEffect(() => {
    let status: PermissionStatus | undefined;
    const again = () => setAttempt((before) => before + 1);
    // A browser without this interface, or one that doesn't know the name `camera`, just goes
    // without the second attempt.
    navigator.permissions
      ?.query({ name: 'camera' as PermissionName })
      .then((answer) => {
        status = answer;
        status.onchange = () => status?.state === 'granted' && again();
      })
      .catch(() => undefined);
    return () => {
      if (status) status.onchange = null;
    };
  }, []);

  return stream;
}

/** The picture fills its box and is cut at the edges; gives where a place in the video lies in the box. */
function placed(video: HTMLVideoElement, { x, y, width, height }: DOMRectReadOnly) {
  // The larger ratio fills the box both ways. A video of 1920 × 1080 in a box of 400 × 800 gets
  // max(0.21, 0.74) = 0.74: it is about 1422 wide and loses its sides. The middles coincide, so x
  // = 960 lands at 200.
  const scale = Math.max(video.clientWidth / video.videoWidth, video.clientHeight / video.videoHeight);
  return {
    left: (x - video.videoWidth / 2) * scale + video.clientWidth / 2,
    top: (y - video.videoHeight / 2) * scale + video.clientHeight / 2,
    width: width * scale,
    height: height * scale,
  };
}

/** The shorter side of a picture to be read: the larger ones take longer, and fewer plates are found in them. */
const SIZE_TO_READ = 720;

function still(video: HTMLVideoElement, quality: number, toRead: boolean) {
  const { videoWidth, videoHeight } = video;
  // 1920 × 1080 gives 720 / 1080 = 0.67 and so a canvas of 1280 × 720; the 1 keeps a smaller
  // picture from being enlarged.
  const scale = toRead ? Math.min(1, SIZE_TO_READ / Math.min(videoWidth, videoHeight)) : 1;
  const canvas = document.createElement('canvas');
  canvas.width = videoWidth * scale;
  canvas.height = videoHeight * scale;
  canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height);
  return new Promise<string>((resolve, reject) =>
    canvas.toBlob(
      (blob) => (blob ? resolve(URL.createObjectURL(blob)) : reject(new Error('No picture yet'))),
      'image/jpeg',
      quality,
    ),
  );
}

const formats = ['video/mp4', 'video/webm'];

function startRecorder(stream: MediaStream) {
  // When neither is supported this is undefined and the browser chooses, which is why the type is
  // later read from the recorder.
  const mimeType = formats.find((format) => MediaRecorder.isTypeSupported(format));
  const recorder = new MediaRecorder(stream, { mimeType, videoBitsPerSecond: 1_500_000 });
  const recording = new Promise<Recording>((resolve, reject) => {
    const parts: Blob[] = [];
    recorder.ondataavailable = ({ data }) => parts.push(data);
    recorder.onerror = () => reject(new Error('The recording has failed'));
    // `start` is given no time slice, so the data comes at the stop, and before this event:
    // `parts` is complete here.
    recorder.onstop = () => {
      // Drops the codecs: `video/webm;codecs=vp8` becomes `video/webm`.
      const [type = ''] = recorder.mimeType.split(';');
      resolve({ uri: URL.createObjectURL(new Blob(parts, { type })), type });
    };
  });
  recorder.start();
  return { recorder, recording };
}

export function LiveCamera(props: LiveCameraProps) {
  const { ref, torch, onNoTorch, onBarcodes, onReady } = props;
  const video = useRef<HTMLVideoElement>(null);
  const recorder = useRef<MediaRecorder>(null);
  const stream = useCameraStream(props);

  useEffect(() => {
    if (video.current && stream) video.current.srcObject = stream;
  }, [stream]);

  const noTorch = useEffectEvent(onNoTorch);
  useEffect(() => {
    const track = stream?.getVideoTracks()[0];
    if (!track) return;
    // Some browsers have no `getCapabilities`, which counts as having no light. That is reported
    // only when the light is wanted.
    const has = (track.getCapabilities?.() as WithTorch<MediaTrackCapabilities> | undefined)?.torch;
    if (has) track.applyConstraints({ advanced: [{ torch } as MediaTrackConstraintSet] }).catch(noTorch);
    else if (torch) noTorch();
  }, [stream, torch]);

  const look = useEffectEvent(async () => {
    const picture = video.current;
    // The width is 0 until the video knows its dimensions, and `placed` divides by it.
    if (!picture?.videoWidth) return;
    const found = await findBarcodes(picture);
    if (found.length > 0)
      onBarcodes?.(
        found.map(({ rawValue, boundingBox }) => ({ data: rawValue, ...placed(picture, boundingBox) })),
      );
  });
  // The effect depends on whether there is a handler, not on which: a new function at each render
  // would otherwise start the pause over.
  const looksForBarcodes = onBarcodes !== undefined;
  useEffect(() => {
    if (!stream || !looksForBarcodes) return;
    let timer: ReturnType<typeof setTimeout>;
    // The next look is timed when the last one has ended, so a slow reader isn't asked twice at
    // once.
    const again = () => {
      timer = setTimeout(() => look().then(again, console.warn), BARCODE_PAUSE);
    };
    again();
    return () => clearTimeout(timer);
  }, [stream, looksForBarcodes]);

  useImperativeHandle(ref, () => ({
    async takePicture(quality, read) {
      if (!video.current?.videoWidth) throw new Error('No picture yet');
      return still(video.current, quality, read !== undefined);
    },
    // The promise settles when the recorder has stopped or failed, not when it has started; the
    // recorder is kept for `stopRecording` to reach.
    async record() {
      if (!stream) throw new Error('No picture yet');
      const started = startRecorder(stream);
      recorder.current = started.recorder;
      return started.recording;
    },
    stopRecording: () => recorder.current?.state === 'recording' && recorder.current.stop(),
  }));

  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      aria-label="Camera"
      onPlaying={onReady}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
