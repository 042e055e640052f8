import './packs';
import './flash';
import './targets';
import './code';
