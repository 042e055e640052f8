// The game's scripts ask each other for what they need. Late ones lie in parts that the app loads when they are wanted.

/** Where all of them find the same things. Some apps have another name for it. */
const world = typeof GameGlobal === 'object' ? GameGlobal : globalThis;
const scripts = {};
/** The scripts that have run, with what has come of them. */
const modules = {};
const parts = {};

function take(name) {
  if (!modules[name]) {
    if (!scripts[name]) return bring(partOf[name]).then(() => take(name));
    modules[name] = { exports: {} };
    scripts[name](take, modules[name].exports, modules[name], world);
  }
  return modules[name].exports;
}

/** Another time it may be there. */
function bring(part) {
  parts[part] ??= new Promise((success, fail) => app.loadSubpackage({ name: part, success, fail })).catch((error) => {
    parts[part] = undefined;
    throw error;
  });
  return parts[part];
}

exports.add = (more) => {
  Object.assign(scripts, more);
  return exports;
};

/** The publisher's own function is called before the game starts. */
exports.begin = (beforeGame) => {
  world[appName] ??= app;
  world.beforeGame = beforeGame;
  take(first);
};
