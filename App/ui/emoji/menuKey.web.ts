/** In a browser no key can press long; the menu key and the right mouse button do instead. */
export const openByMenuKey = (open: () => void) => ({
  onContextMenu(event: { preventDefault(): void }) {
    event.preventDefault();
    open();
  },
});
