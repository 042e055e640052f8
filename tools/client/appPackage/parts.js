// The game's scripts ask each other for what they need. Late ones lie in parts that the app loads when they are wanted.

/** Where all of them find the same things. Some apps have another name for it. */
const world = typeof GameGlobal === 'object' ? GameGlobal : typeof $global === 'object' ? $global : globalThis;
/** By their names. Tools that put each part together by itself make more than one of this file, and all of them add here. */
const scripts = world.gameScripts || {};
world.gameScripts = scripts;
/** The scripts that have run, with what has come of them. */
const modules = {};
const parts = {};

function take(name) {
  if (!modules[name]) {
    if (!scripts[name]) return bring(partOf[name], name);
    modules[name] = { exports: {} };
    scripts[name](take, modules[name].exports, modules[name], world);
  }
  return modules[name].exports;
}

function bring(part, name) {
  if (!parts[part]) parts[part] = new Promise((success, fail) => app[loads]({ name: part, success, fail }));
  return parts[part].then(
    () => {
      if (!scripts[name]) throw new Error(`The part ${part} has come, but nothing in it has run`);
      return take(name);
    },
    (error) => {
      // Another time it may be there.
      parts[part] = undefined;
      throw error;
    },
  );
}

exports.add = (more) => {
  Object.assign(scripts, more);
  return exports;
};

/** The publisher's own function is called before the game starts. */
exports.begin = (beforeGame) => {
  if (!world[appName]) world[appName] = app;
  world.beforeGame = beforeGame;
  take(first).begin(packed);
};
