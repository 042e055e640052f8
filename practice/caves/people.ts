// Who speaks in the campaigns. Those without a name of their own are drawn with the caves.
import type { Speaker } from './story';

const own = (name: string, body: number): Speaker => ({ name, body, isOwn: true });
const other = (name: string, body: number): Speaker => ({ name, body });

export const people = {
  liuBei: own('刘备', 205001),
  guanYu: own('关羽', 201001),
  zhangFei: own('张飞', 201002),
  elder: other('村长', 104016),
  scholar: other('老学究', 910004),
  cook: other('厨娘', 910003),
  innkeeper: other('店家', 910005),
  prisoner: other('被俘的官军', 910009),
  rebel: other('黄巾兵', 910001),
  captain: other('黄巾渠帅', 910002),
  zhangJiao: other('张角', 402002),
  caoCao: other('曹操', 305001),
  yuanShao: other('袁绍', 402004),
  guard: other('西凉兵', 910006),
  officer: other('西凉校尉', 910007),
  huaXiong: other('华雄', 401004),
  gongsunZan: other('公孙瓒', 403001),
  pangDe: other('庞德', 301006),
  woodcutter: other('樵夫', 910005),
  sunJian: other('孙坚', 101001),
  smith: other('铁匠', 910008),
  diaoChan: other('貂蝉', 405001),
  luBu: other('吕布', 401001),
} as const;
