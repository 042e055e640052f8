import './packs';
import './flash';
import './targets';
import './code';
import './firstCharge';
import './direct';
