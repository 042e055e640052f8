/** The best of the five, and the only one with room for the soldiers of a friend. */
export const DRAGON = 5;

/** By quality: what they are called, around which colour, and the colour of their names on paper. */
export const shipName = ['', '商船', '走舸', '楼船', '门舰', '龙舰'];
export const outlines = ['', '#2f7a35', '#355d9e', '#6a429e', '#94562e', '#98402f'];
export const colors = ['', '#28a373', '#3387b6', '#9e53b1', '#d08714', '#dd4b34'];
