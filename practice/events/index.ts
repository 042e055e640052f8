import './logins';
import './pushed';
import './sign';
