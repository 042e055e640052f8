import './billboardMessages';
import './heroMessages';
import './itemMessages';
import './runeMessages';
import './spiritMessages';
