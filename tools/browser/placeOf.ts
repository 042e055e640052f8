/** For where the game runs: a function that tells where a control can be touched, once nothing covers it and it hears that. */
export const placeOf = `(name) => {
  const stage = globalThis.Global?.uiLayer?.parent;
  const above = stage ? [stage, ...stage.children].flatMap(({ children }) => children) : [];
  const covers = ['LoadingPanel', 'LoadingOverlay', 'curtain'];
  if (!stage || above.some(({ name, ghost }) => covers.includes(name) && !ghost)) return undefined;
  const find = (node) => node.visible && (node.name === name ? node : node.children.map(find).find(Boolean));
  const found = find(stage);
  // Dialogs hear nothing before they are there.
  for (let node = found; node; node = node.parent) if (node.locked) return undefined;
  const place = found && found.toStage(found.width / 2, found.height / 2);
  return place && stage.toPage(place.x, place.y);
}`;
