// The recruitment stand: heroes are made of others, go back to what they were, or leave for good.
import './helps';
import './rebirth';
import './retiring';
import './synthesis';
