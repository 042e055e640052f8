// The battlefield, as far as fights go: heroes of others help.
import { Combat } from '../../src/data/Combat';
import { battles } from '../fight/kinds';

battles({ [Combat.BATTLEFIELD_MONSTER]: { hasHelpers: true } });
