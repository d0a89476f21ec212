export function WishlistScreen() {
  return null;
}
