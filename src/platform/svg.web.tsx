import { useImperativeHandle, useRef, type ComponentProps, type Ref, type SVGProps } from 'react';
import { StyleSheet } from 'react-native';

import type * as Phone from './svg';

type Props<Name extends keyof typeof Phone> = ComponentProps<(typeof Phone)[Name]>;
type Handle = Pick<Phone.Svg, 'toDataURL'>;

/** What the app gives its drawings means the same to a browser; only names and styles differ. */
const own = <Element,>(props: object) => props as SVGProps<Element>;

async function toPng(drawing: SVGSVGElement) {
  const { width, height } = drawing.getBoundingClientRect();
  const copy = drawing.cloneNode(true) as SVGSVGElement;
  copy.setAttribute('width', String(width));
  copy.setAttribute('height', String(height));
  const picture = new Image();
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(new XMLSerializer().serializeToString(copy))}`;
  await picture.decode();
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  canvas.getContext('2d')?.drawImage(picture, 0, 0);
  return canvas.toDataURL('image/png').replace(/^.*,/, '');
}

export function Svg({ ref, style, ...props }: Props<'Svg'> & { ref?: Ref<Handle> }) {
  const drawing = useRef<SVGSVGElement>(null);
  useImperativeHandle(ref, () => ({
    toDataURL: (done) => {
      if (drawing.current) toPng(drawing.current).then(done).catch(console.warn);
    },
  }));
  const { accessibilityLabel, accessibilityRole: _role, ...attributes } = props;
  return (
    <svg
      {...own<SVGSVGElement>(attributes)}
      ref={drawing}
      role={accessibilityLabel ? 'img' : undefined}
      aria-label={accessibilityLabel}
      aria-hidden={accessibilityLabel ? undefined : true}
      style={StyleSheet.flatten(style) as SVGProps<SVGSVGElement>['style']}
    />
  );
}

export const G = (props: Props<'G'>) => <g {...own<SVGGElement>(props)} />;
export const Path = (props: Props<'Path'>) => <path {...own<SVGPathElement>(props)} />;
export const Circle = (props: Props<'Circle'>) => <circle {...own<SVGCircleElement>(props)} />;
export const Picture = (props: Props<'Picture'>) => <image {...own<SVGImageElement>(props)} />;
