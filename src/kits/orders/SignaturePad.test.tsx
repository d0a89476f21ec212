import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type RefObject } from 'react';

import { SignaturePad } from './SignaturePad';

jest.mock('@/platform/svg', () => ({
  Svg: ({ ref }: { ref: RefObject<object> }) => {
    ref.current = { toDataURL: (done: (png: string) => void) => done('drawn') };
    return null;
  },
}));

test('a tap is no signature, a stroke is, and so is the dot that follows it', () => {
  const onEnd = jest.fn();
  const handed: string[] = [];
  function Host() {
    const [signature, setSignature] = useState('');
    const take = (image: string) => {
      handed.push(image);
      setSignature(image);
    };
    return <SignaturePad signData={signature} setsignData={take} onEnd={onEnd} />;
  }
  render(<Host />);
  const touch = (event: string, x: number) =>
    fireEvent(screen.getByLabelText('Signature'), event, {
      nativeEvent: { locationX: x, locationY: 20, pageX: x + 50, pageY: 300 },
    });
  const drag = (to: number) => {
    touch('responderGrant', 30);
    touch('responderMove', to);
    touch('responderRelease', to);
    return handed.length;
  };
  expect([32, 80, 32].map(drag)).toEqual([0, 1, 2]);
  // The page scrolls again.
  expect(onEnd).toHaveBeenCalledTimes(3);
});
