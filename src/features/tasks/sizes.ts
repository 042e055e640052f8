/** Where the list stands in the panel; achievements have no bar above it. */
export const LIST = { top: 420, topWithoutBar: 296, bottom: 1040 };
