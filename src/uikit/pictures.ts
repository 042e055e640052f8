// Pictures that go by numbers: `ui.icon.skin = itemPicture(item.icon)`.

export const itemPicture = (icon: number) => `res/image/com/equipment/${icon}.png`;
export const headPicture = (body: number) => `res/image/com/head/${body}.png`;
export const attributePicture = (key: number) => `res/image/com/ui/attrs/${key}.png`;
