import './logins';
