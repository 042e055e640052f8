// The contests between players, and the hall that leads to them.
import './hall';
import './league';
import './teams';
import './thrones';
import './trial';
