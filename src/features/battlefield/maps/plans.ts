// The maps of the battlefield. Enemies stand on A, B, C ..., each of them guards the wall with his number: 1 for A. It stands
// beyond him and bars the way to the next one. The hero begins on S.

/** Ripe wheat before the granaries of Yuan Shao. */
export const guandu = `


  #f!!!f#!#
  !___I___#n
  #_________f
  n_________!nt
  ppp8ppppppppp
  t..,,.s.p...xx
   .,H,...p.G.xhb
    .,,,,,7,,....t
     bs.b.p.,,,,,,t
      ppppppppppp6pp
       bs.....p.,..o
        t..E...p.,F..o
         ..,,,,5,,,....
          b,,..ps......b
           ~4~~~~~~~~~~~~
            ,,,,,,o.p.s..b
             o..D,,,3,C...t
              n.....p,,.s..b
               t!...p.,,,,,.b
                pppppppppp2ppp
                 t.s.....p,...o
                  ...A...p,.B..o
                   t.,,,,1,,,.xxt
                    t,S..p..s.xhxx
                     ..o!p.bbo.nxho
`;

/** The night before the great fire: camps between red cliffs and an arm of the Yangtze. */
export const redCliffs = `


  #f!!##
  !____#o
  f_I__8,,
  !____o.,,
  n____#..,.
  ##9o##.H,.~
  !____#..,.~o
  _J___#..,.~n#
  f____#!.,o~f..
  !____#o.,.~..D,
   __n_#pp7p~!..,w
    #__#..,.~.,,,3,
     ###.G,,~p4ppp,,
      #!...,~.,..w.,,
       #n..,~.,!.w..,.
        #xx,~.,E.w.C,,~
         xh,~.,,.w...,~#
          #,~pp5pp!..,~.#
           ,6,,,.w...,~!.#
            ~.F,ow.n.,~n..o
             !..nw.o.,~.A,,
              #..w!..,~..,,
               oow...,~..,S
                #w.n.,~o,,.
                 w...,~#1o#
                  !o.,~.,.#
                   ..,~.,.!
                    #,2,,.n
                     #~.B.#
                      ~!..n
                       #..#
                        #n#
                         ##
                          o
`;

/** The jungle of the south, where Meng Huo lets himself be caught seven times. */
export const jungle = `


  tkt!!tkt
  .xx.J...!k
  kxh.,..b.mt
  tb,,,...bbmk
  gg9gggggggggg
  k.,,,..ug.m..t
   ..I,,,,8,...xx
    b...b.g,.H.xh.
     tu.b.g,,,,,,,b
      ~~~~~~~~~~~7~~
       k.b...bk..,..t
        ..u......,G...
         t.,,,,,,,,..ut
          g6gggggggggggg
           ,,,,..g.m..gbt
            .F,,,5,E.ug...
             ou..g,,,,4,D.t
              o.bg.u..g,,,,,
               ~~~~~~~~~~~~3~
                t.m..b...g.,.o
                 k..B.u..g.,C..
                  t.,,,,,2,,,..t
                   b,,..uguo....b
                    g1gggggggggggg
                     ,,u..u....b..t
                      ,,.A.m....km..
                       ,,,,,,,,,,,S.t
                        ttou..b.bk..uo
`;
