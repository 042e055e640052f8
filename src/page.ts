// The game in a page of its own.
import './main';
import { Global } from './base/Global';
import { readQuery, takeQuery } from './boot/pageQuery';

declare const first: () => void;

// The game has come, and speaks for itself.
document.getElementById('missing')?.remove();

// Whoever serves the page is the first to ask for a game server.
const { protocol, host, hostname, port } = location;
Global.GLOBAL_IP = `${protocol.replace('http', 'ws')}//${host}/`;
Global.DEFAULT_LOGIN_IP = hostname;
Global.DEFAULT_LOGIN_PORT = Number(port) || Global.DEFAULT_LOGIN_PORT;

readQuery(takeQuery());
first();
