/*
 * Names the login page as the first one, looked up when called.
 */
import { Login } from './Login';

export const firstPage = () => Login.instance;
