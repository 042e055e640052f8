import './logins';
import './mergeShop';
import './ownShop';
import './pushed';
import './runeShop';
import './sign';
import './summon';
