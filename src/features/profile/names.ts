const SHORTEST = 4;
const LONGEST = 14;

/** Letters count one, Chinese characters two. */
export const widthOf = (name: string) =>
  Array.from({ length: name.length }, (_, i) => (name.charCodeAt(i) > 128 ? 2 : 1)).reduce((sum, one) => sum + one, 0);

/** Why a player can't be called so, if there is a reason. */
export function faultOf(name: string) {
  if (!name) return '命名不能为空';
  const width = widthOf(name);
  if (width < SHORTEST) return '角色名字过短';
  return width > LONGEST ? '角色名字过长' : '';
}
