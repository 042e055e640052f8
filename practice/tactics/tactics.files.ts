import { ids } from './tactics';

export const files = ids.map((id) => `res/image/com/skill/${id}.png`);
