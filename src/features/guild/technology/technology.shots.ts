import { opened, shots } from '../../../uikit/shots';
import { inHall } from '../hall/hall.shots';
import { TecResetPanel } from './TecResetPanel';
import { TecRestTip } from './TecRestTip';
import { UnionTecMainPanel } from './UnionTecMainPanel';

const academy = (tab: number) => async () => {
  await inHall();
  await opened(UnionTecMainPanel.instance, (one) => one.show(tab), 600);
};

shots({
  guildTechnology: academy(0),
  guildSkills: academy(1),
  async guildTechnologyReset() {
    await academy(0)();
    await opened(TecRestTip.instance, (tip) => tip.show(1, 100, () => {}));
  },
  async guildSkillReset() {
    await academy(1)();
    await opened(TecResetPanel.instance, (one) => one.show(1));
  },
});
