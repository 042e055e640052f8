/** Villages beside a river, and the rebels' camp above them. */
export const valley = `
TTTnff
T____nTT
n_F__N_tT
fG____!_tT
T_n__P_p#..T
TT_!__,p#.I.tT
 t,__,#p#..t.TT
  T.t,##..H..t.T
  T..#,.~~...tT.tT
   T.K,~~~=~~..t.tT
    t.=.T.,.~~~..o.T
    ~~~t..,M..~~~J.t
     T~~.t,,....~~~.T
      T..B.,t.oo..=~~
      T.hx.,,,,,,,,.T
       Txx..t.,.t.E.T
       T.tC..,,..hx.T
        T..D,,.oTxxT
         T..,A..t.T
          TT.,..T
            TS.T
             TT
`;
