/** A village, and across the river the rebels' camp. */
export const valley = `


  #f!f#
  f__Z_f
  !____Y#
  pppXpppp
  n_____Onp
  n______W!p
  !_____Vn_pt
  pppUpppppp#t
  t..,,,...b.#N
  t.L..,,,,,,.Ko
  t....,..t.,...b
  ~~~~~=~~~~=~~~~~
  bt...B.o..M...b.b
   t...,,,,,,....bot
    t..xx.xx,......tt
     t.xh.xh,.b.E...tt
      t.....,,,,,..o..t
       bA..,,..t.,....tt
        ..,,S,...,..t...t
         b...,,..,,...bQ.t
          ...C,.xx,..t...ob
           b..,Txh,D...o..b
            b.,,,,,..b.~~.b
             t....,...~~~.b
              t.t.,,..~~.Gb
               t...,......b
                t.#H##..b.b
                 t#.J#.b..b
                  toobb.b.b
`;

/** A pass in deep snow: the allies' camp below, two walls, and behind them the general who has beaten everybody. */
export const snowPass = `


  #f!!f#o
  f_____!t
  !___1__##
  f__Z___#V#
  n____2_#U#w
  o__W_____nwt
  t_!______!wt.
   o________w..t
    tn______w...o
     o_X___!w!,,.t
      t_____R,,,..o
       o___!w..,,.ot
        tn__w#..,...o
         o_nwJI.,,..bt
          ttw##..O....o
           owtKH.,N.t..t
            wt#...,,.L..o
             ot..b.,,..o.t
              wwwwwwAwwwwww
               o##.!,.B....t
                tFE.,...t..o
                 #.,,.G....t
                  t,.CQ,..nf
                   ,,,,,S.Yt
                    n.b.....
                     b...b.b
`;

/** A battlefield at dusk, a gate that only a ram can break, and a moat behind it. */
export const siege = `


  f!##!f#
  f_____f#
  !__Z___!#
  #_1____2#t
  f_________n
  #_!___,_!_#t
  ~~~~~~=~~~~~~
   t....M...P.wt
    t.Q.,.o...w.t
     t.s,...n.wU.t
      t.,,.E..w...t
       t.,,,.!wp...t
        t..,,,G,,L..t
         t.#.!wp.,...t
          tVF.w..,,Js.t
           #..w...,N..BI
            bbw#...,,....
             bwKD...,,...b
              w#..H..,,..#t
               t.s....,..o#t
                t...n.,,.#.t
                 t.O...,...t
                  t....,A.nf
                   b.R.,,..t
                    n...S..b
                     .b...bb
`;
