// The game begins here. This file is yours: later builds leave it as it is.

/** Your own server: it has the game's files, and knows who plays. The app has to allow its address. */
const SERVER = 'https://play.example/';

/** Says who you are and who plays. The game waits for what it promises. */
function beforeGame() {
  // Your channel, and your build if you have several.
  Global.GAME_PLATFORM = 'tornveil';
  Global.GLOBAL_APPID = '';
  Global.GLOBAL_RESOURCE_HOST = SERVER;
  Global.GLOBAL_LOG_LOGIN = `${SERVER}game/login.php`;
  Global.GLOBAL_ALL_SERVER_LIST = Global.GLOBAL_LAST_SERVER_LIST = `${SERVER}game/getServerList.php`;
  Global.GLOBAL_PLATEFORM = true;
  return new Promise((done, fail) => {
    wx.login({
      fail,
      success: ({ code }) =>
        // Your server asks the app who that is, and signs him in. It answers with fields of `Global`:
        // GLOBAL_ACCOUNT, GLOBAL_OPENID, GLOBAL_SESSION_KEY, GLOBAL_TIMESTAMP, GLOBAL_AUTHKEY.
        wx.request({
          url: `${SERVER}game/appLogin.php?code=${code}`,
          fail,
          success: ({ data, statusCode }) => (statusCode === 200 ? done(Object.assign(Global, data)) : fail(data)),
        }),
    });
  });
}

require('./scripts/start.js').begin(beforeGame);
