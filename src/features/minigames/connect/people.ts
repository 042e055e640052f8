/** By the numbers of their pictures, from 1 on. */
export const people = ['刘备', '关羽', '张飞', '曹操', '孙权', '貂蝉'] as const;
