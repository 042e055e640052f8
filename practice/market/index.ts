import './bank';
import './gate';
