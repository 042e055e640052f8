import { Global, type ServerEntry } from '../../base/Global';
import { Lang } from '../../base/Lang';
import { SoundManager } from '../../base/SoundManager';
import { only } from '../../engine/only';
import { BasePanel } from '../../uikit/BasePanel';
import { ink } from '../../uikit/kit/colours';
import { ServerList } from './ServerList';
import { ServerSelectPanelScene } from './ServerSelectPanel.scene';
import { areasOf, getTitle, iconOf } from './serverEntry';

const titles = [
  { text: '', color: ink },
  { text: '新服', color: '#0fa34e' },
  { text: '火爆', color: '#d45647' },
];

/** All servers, by areas of twenty; those played last come first. */
export class ServerSelectPanel extends BasePanel<typeof ServerSelectPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ServerSelectPanelScene;
  /** Takes the server that the player has chosen. */
  callback: (server: ServerEntry) => void = () => {};

  protected override onFirst() {
    const { btnList, list } = this.ui;
    btnList.on('choose', this, () => {
      SoundManager.playUISound('page');
      this.showArea();
    });
    list.on('choose', this, () => this.choose(list.items[list.selected] as ServerEntry));
  }

  override onShow() {
    const { btnList, txtLast, imgLastStatus } = this.ui;
    const last = Global.last0;
    txtLast.text = last?.serverName ?? '';
    imgLastStatus.skin = last ? iconOf(last) : '';
    btnList.selected = 0;
    btnList.show(areasOf(ServerList.all.length), (row, [from, to], area) => {
      const isOn = area === btnList.selected;
      row.imgOn.visible = isOn;
      row.imgOff.visible = !isOn;
      row.txtLabel.text = area === 0 ? '最近登录' : Lang.getLangArg('{1}-{2}区', [from, to]);
      row.txtLabel.fontSize = area === 0 ? 26 : 22;
      row.txtLabel.color = isOn ? '#5b2a12' : '#f0d3a0';
    });
    btnList.toTop();
    this.showArea();
  }

  private showArea() {
    const { btnList, list, boxEmpty } = this.ui;
    const servers = ServerList.getDatas(btnList.selected) ?? [];
    list.selected = -1;
    list.show(servers, (row, server) => {
      const title = titles[getTitle(server)];
      row.imgIcon.skin = iconOf(server);
      row.txtName.text = server.serverName;
      row.txtTitle.text = title.text;
      row.txtTitle.color = title.color;
    });
    list.toTop();
    boxEmpty.visible = !servers.length;
  }

  private choose(server: ServerEntry) {
    this.close();
    this.callback(server);
  }
}
