namespace Balance;

/// <summary>A stage of the campaign: the one idea by which players remember it, and how it is made.</summary>
/// <param name="Idea">What players call it: its English name in `Languages/English/Stages.txt`.</param>
/// <param name="Turns">
/// A word is a zone, "/" parts its turns. A letter is a monster (see `Lands`), in the order in which they come, one a second; a capital one is
/// strengthened. A number behind a turn says how few may be left when the next one begins.
/// In a zone the first comes from the right, the next from the left, and so on: the order says who stands behind the hero.
/// </param>
/// <param name="Sides">A sign for each zone: ">" where all come from ahead, "&lt;" from behind, "^" from above, "=" from both sides in turn.</param>
/// <param name="Sky">The number of the zone in which the weather changes, from 1.</param>
/// <param name="Dark">The number of the zone in which the lamps go out when the hero comes. From the seventh stage on they are `Unlit` from the start.</param>
/// <param name="Light">The number of the zone in which they are lit again.</param>
/// <param name="Traps">From which zone on there are traps, which ones, and the seconds between two: "2 Vent 8".</param>
/// <param name="Air">The weather, where it isn't that of the land.</param>
/// <param name="Hour">The colour of the light, and its strength: "ffb060 .5".</param>
/// <param name="Without">Layers of the landscape that are left out: "3-mid" for open land, "2-far" in a hollow.</param>
/// <param name="Things">Things beside or on the road, with their places from 0 to 72: "gold_cart 12; coins 14 15.5 17".</param>
/// <param name="Field">
/// What lies on the road and does something, with its places: "Thorns 9 15+; Drum 36". Each "+" keeps it for a harder road. `Obstacles` in `src/Content` builds it.
/// </param>
/// <param name="Par">The seconds within which the last blow has to fall for three stars.</param>
sealed record Road(
    string Idea, string Turns, string Sides = "", int Sky = 0, int Dark = 0, int Light = 0, string Traps = "", string Air = "",
    string Hour = "", string Without = "", string Things = "", string Field = "", int Par = 65)
{
    /// <summary>The lamps are out from the start.</summary>
    public const int Unlit = -1;
}
