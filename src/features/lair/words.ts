export const OVER = '活动已结束';
export const GIVE_UP = '是否放弃当前龙脉前往其他龙脉<br/>（当前收益邮件发放）';
export const BONUS_TIP = '增益说明：当前龙脉占领者中，同公会的人数大于等于2时，将激活公会增益，每多1个人产出收益+4%';
