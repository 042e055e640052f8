import './logins';
import './festival';
import './mergeShop';
import './ownShop';
import './pushed';
import './runeShop';
import './sign';
import './summon';
