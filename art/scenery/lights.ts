// In what light a place is seen.
export interface Light {
  sky: readonly string[];
  sun: string;
  far: string;
  near: string;
  /**
   * Six hex digits are needed, because outside() and mist() append two more for opacity: '#eee8c8'
   * becomes '#eee8c8cc'. A short form such as '#fff' would end up as an invalid colour. The sun
   * colour is under the same rule.
   */
  haze: string;
  /**
   * outside() reads entries 0 and 2 for its pale and dark spots, so three colours are needed
   * although the type would accept fewer.
   */
  ground: readonly string[];
}
export const lights = {
  day: {
    sky: ['#5fa9d4', '#a9d6e0', '#f6e7bd'],
    sun: '#fff6d0',
    far: '#8fb3b8',
    near: '#6f9f8c',
    haze: '#eee8c8',
    ground: ['#b9c98a', '#cdb87c', '#b8925a'],
  },
  dawn: {
    sky: ['#6f7fb8', '#e8a0a0', '#ffd9a0'],
    sun: '#fff0c0',
    far: '#8a86ae',
    near: '#6f6a92',
    haze: '#f6cfae',
    ground: ['#c2a878', '#b0905f', '#8a6a44'],
  },
  dusk: {
    sky: ['#4f4a7a', '#c0667a', '#f6a35e'],
    sun: '#ffdf9a',
    far: '#7a5f88',
    near: '#5a4a72',
    haze: '#e8a884',
    ground: ['#a8845e', '#8f6a4a', '#6b4a38'],
  },
  night: {
    sky: ['#141b3c', '#2c3a6e', '#5a6aa0'],
    sun: '#f0f4ff',
    far: '#3a4a7c',
    near: '#2a365f',
    haze: '#6a7ab0',
    ground: ['#4a5a70', '#3c485e', '#2a3348'],
  },
  autumn: {
    sky: ['#7fa9bd', '#e0d5b0', '#f3c98a'],
    sun: '#fff0c0',
    far: '#a89a92',
    near: '#b8844f',
    haze: '#f0d9ae',
    ground: ['#cfa85e', '#b98a4a', '#8f6436'],
  },
  snow: {
    sky: ['#7f9fc4', '#c0d5e6', '#f0f4f6'],
    sun: '#ffffff',
    far: '#a9bccf',
    near: '#8aa3bc',
    haze: '#eef4f8',
    ground: ['#f4f8fb', '#dbe6ef', '#b8c9da'],
  },
  fire: {
    sky: ['#2a1420', '#7a2420', '#e0642a'],
    sun: '#ffb04a',
    far: '#5a2430',
    near: '#3f1a24',
    haze: '#c0482a',
    ground: ['#6b3a2e', '#4f2a24', '#331a18'],
  },
  spirit: {
    sky: ['#2c1f5a', '#6a4ab0', '#c89ae8'],
    sun: '#f6e0ff',
    far: '#6a4fa0',
    near: '#4f3a86',
    haze: '#b08ae0',
    ground: ['#6f5a9a', '#54427c', '#382c5a'],
  },
} as const satisfies Record<string, Light>;
/**
 * A new entry above widens this union, and greens() in outdoors.ts then needs a leaf colour for it
 * too.
 */
export type LightName = keyof typeof lights;
