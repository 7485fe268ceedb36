namespace Balance;

public static partial class Roads
{
    /// <summary>This land teaches to watch the ground, and to wait.</summary>
    static Road[] SourFen =>
    [
        new("Puddles with opinions", "m0/mm0/mmm0 h0/mm0/hh0 mmmm0/hh0/mmhh0", Things: "puddle 7 12 18 31 37 43 55 61"),
        new("Not where it stood", "s0/mmm0/hh0 s0/ssm0/hh0 ss0/mmhh0/ss0", Without: "3-mid", Things: "trail 6 13 19 31 37 43 55 61", Par: 75),
        new("The frog race", "hh0/hh0/mm0 hhhh0/hhh0/ss0 hhhhhh0/hhh0", "<<<", Sky: 1, Things: "finish 7 61; bunting 15 28 36 44 52", Field: "Thorns 9 13.5+ 18 33 37.5 42+ 57 61.5+ 66", Par: 55),
        new("A toad on a toad", "t0/mmm0/hh0 tt0/tmm0/ss0 ttt1/mmmm0/tt0", Hour: "ffc070 .5", Things: "cairn 7 17 31 41 55 63", Par: 75),
        new("Something in the water", "o0/hh0 mmmm0/tt0/hhh0 ss0/mmmm0", Sky: 1, Air: "Rain", Without: "3-mid", Things: "puddle 7 11 15 19; sunk_boat 13 34 58", Par: 70),
        new("Mushrooms that sulk", "g0/hh0/g0 mmm1/gg0 hh0/gg0", Traps: "2 Puffpod 14", Air: "Pollen", Things: "toadstools 7 17 31 41 55 63", Par: 75),
        new("The drummer first", "d0/mmm1/hh0 mmd0/hhd1/mm0 hhhd1/mmmd0", ">>>", Hour: "ff9080 .5", Things: "drums 7 18 31 42 55"),
        new("The great drum", "dhh0/hhh0 dhhh1/hhh0 ddhh1/hhh1/D0", Sky: 1, Hour: "ff9080 .5", Things: "great_drum 11 36 58", Field: "Drum 11 36 58"),
        new("Is anybody home?", "m0/m0/mm0/m0 mm0/m0/mmm0/mmmm0", Hour: "7080ff .6", Things: "crooked_house 7 17 31 41", Par: 55),
        new("Two mouths", "oo0/hhh0 ss0/mmm0 hh0/o0", Air: "Rain", Without: "3-mid", Things: "sunk_boat 12", Par: 80),
        new("Don't drink here", "ss0/mmm0/hh0 ss1/mmm0/ss0 mm0/ss0", Traps: "1 Puffpod 16", Hour: "a0ff70 .5", Things: "bad_well 8 33 57", Par: 78),
        new("The puddles rise", "mmmm3/mmmm3/mmm3/mmm0 hhhh3/mmmm3/mmmm0", Sky: 1, Air: "Rain", Without: "3-mid", Things: "puddle 5 10 14 19 30 34 39 43"),
        new("Three high towers", "T0/ttt0/hhh0 ttmm1/T0 tt1/Tmm0", Sky: 2, Light: 3, Hour: "ffc070 .5", Things: "cairn 5 9 13 17 29 33 37 41 53 57 61"),
        new("Old Gulp's band", "ddm1/mhhh0 ggm1/dss1/hh0 hh1/ddo0", Sky: 2, Things: "great_drum 16 59; drums 9 21 33 41; bunting 4 11.5 19 28 35.5 43", Field: "Drum 13; Cauldron 37", Par: 75),
        new("Eggs as big as boats", "hhhh1/mm0 hhh1/ss0 x0", Things: "egg_shells 9 33 55; shell 6 14 30 38 42 52 58 61 64", Par: 100),
    ];
}
