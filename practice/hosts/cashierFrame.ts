/** Lays the practice server's cashier over the game, until something has come of the purchase. */
export function openCashier(place: Element, purchase: object, done: (isPaid: boolean) => void = () => {}) {
  const cashier = document.createElement('iframe');
  cashier.src = `/practice/pay?${new URLSearchParams(Object.entries(purchase))}`;
  addEventListener('message', function close({ source, data }) {
    if (source !== cashier.contentWindow) return;
    removeEventListener('message', close);
    cashier.remove();
    done(data === 'paid');
  });
  place.append(cashier);
}
