// Lets the compiler compare what the program offers with what the interface expects of it.
import type { KeldoDesktop as Expected } from '../../services/desktop/keldoDesktop';
import type { KeldoDesktop as Offered } from '../src/preload';

type Satisfies<Type, _Given extends Type> = true;
export type Bridge = Satisfies<Expected, Offered>;
