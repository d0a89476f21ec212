import type { Car, OfferThread, ThreadEntry, User } from '../records';
import { chatRoom } from '../sockets';
import { titleOf } from '../views/cars';
import { notify, type World } from '../world';
import { otherSide, sideOf } from './thread';

/** An entry as the chat shows and sends it. */
const chatMessage = ({ user, date, ...entry }: ThreadEntry) => ({
  ...entry,
  author: { id: user },
  createdAt: date,
  id: date,
});

/** For entries that no client sends over the socket by itself. */
export const tellSide = (world: World, thread: OfferThread, side: 'Buyer' | 'Seller', entry: ThreadEntry) =>
  world.sockets.tell(chatRoom(thread.id, side), { message: chatMessage(entry) });

/** Whoever has the chat open sees the entry there. */
export function notifyOther(world: World, thread: OfferThread, sender: User, car: Car, title: string) {
  const userType = otherSide(sideOf(thread, sender));
  const receiver = userType === 'Buyer' ? thread.buyerId : thread.sellerId;
  if (receiver === sender.email || world.sockets.hasAnyone(chatRoom(thread.id, userType))) return;
  const name = sender.firstName ?? 'Somebody';
  notify(world, receiver, title, `${name} wrote about the ${titleOf(car)}.`, {
    type: 'ChatBox',
    offerId: thread.id,
    userType,
  });
}

/** Everybody who still talks about the car learns that it's sold; for its buyer the talk is completed. */
export function tellSold(world: World, car: Car, buyer?: string) {
  const seller = world.users.find(({ userId }) => userId === car.seller_id);
  for (const thread of world.offers) {
    if (thread.itemId !== car.carId || thread.status === 4) continue;
    if (thread.buyerId === buyer) thread.status = 4;
    const entry: ThreadEntry = {
      user: seller?.email ?? '',
      date: world.now(),
      type: 'sold',
      text: '',
      url: '',
    };
    thread.list.unshift(entry);
    tellSide(world, thread, 'Buyer', entry);
    tellSide(world, thread, 'Seller', entry);
  }
}
