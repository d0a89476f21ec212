/**
 * A mouse drags a sideways list as a finger does; browsers give it no other way to the hidden part.
 * Loading this module is enough, for all lists.
 */
let list: HTMLElement | undefined;
let startX = 0;
let lastX = 0;
let dragged = false;
let paging = false;

const scrollsSideways = (element: Element) =>
  element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX);

function listAround(target: EventTarget | null) {
  // A video's own slider is dragged too.
  if (target instanceof HTMLVideoElement && target.controls) return undefined;
  let element = target instanceof Element ? target : null;
  while (element && !scrollsSideways(element)) element = element.parentElement;
  return element instanceof HTMLElement ? element : undefined;
}

function begin({ pointerType, button, target, clientX }: PointerEvent) {
  dragged = false;
  if (pointerType !== 'mouse' || button !== 0) return;
  startX = lastX = clientX;
  list = listAround(target);
  if (!list) return;
  list.style.scrollSnapType = '';
  paging = getComputedStyle(list).scrollSnapType !== 'none';
}

function move({ clientX }: PointerEvent) {
  if (!list || (!dragged && Math.abs(clientX - startX) < 6)) return;
  dragged = true;
  // Snapping would pull the list back at every step.
  list.style.scrollSnapType = 'none';
  list.scrollLeft += lastX - clientX;
  lastX = clientX;
}

function end() {
  const released = list;
  list = undefined;
  if (!released || !dragged || !paging) return;

  const { clientWidth, scrollWidth, scrollLeft, firstElementChild: items } = released;
  // Pages can be narrower than the list, to let the next one peep in.
  const width = items?.firstElementChild?.getBoundingClientRect().width || clientWidth;
  const page = Math.round(scrollLeft / width + 0.35 * Math.sign(startX - lastX));
  const left = Math.min(Math.max(page, 0) * width, scrollWidth - clientWidth);
  // Not scrollTo: React Native lays its own over the element's.
  released.scroll({ left, behavior: 'smooth' });
  // Snapping would jump, so it waits until the list has glided to its page. Not every browser tells when that is.
  const givenUp = performance.now() + 1000;
  const snapAgain = () => {
    if (released === list) return;
    const gliding = Math.abs(released.scrollLeft - left) > 1 && performance.now() < givenUp;
    if (gliding) requestAnimationFrame(snapAgain);
    else released.style.scrollSnapType = '';
  };
  snapAgain();
}

/** The press that a drag ends with is none. */
function swallowClick(event: MouseEvent) {
  if (!dragged) return;
  dragged = false;
  event.stopPropagation();
  event.preventDefault();
}

const whileDragging = (event: Event) => list && event.preventDefault();

document.addEventListener('pointerdown', begin);
document.addEventListener('pointermove', move);
document.addEventListener('pointerup', end);
document.addEventListener('click', swallowClick, true);
document.addEventListener('dragstart', whileDragging);
document.addEventListener('selectstart', whileDragging);
