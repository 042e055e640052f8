/** Where something is, and how large: `text({ name: 'txtName', ...at(136, 70, 350, 36) })` */
export const at = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });

/** How large the cells of a list are, and how many stand side by side. */
export const cellsOf = (cellWidth: number, cellHeight: number, columns: number) => ({ cellWidth, cellHeight, columns });

/** A text in the middle of its room. */
export const middle = { align: 'center', valign: 'middle' } as const;
