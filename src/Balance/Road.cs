namespace Balance;

/// <summary>A stage of the campaign: the one idea by which players remember it, and how it is made.</summary>
/// <param name="Idea">What players call it: its English name in `Languages/English/Stages.txt`.</param>
/// <param name="Turns">
/// A word is a zone, "/" parts its turns. A letter is a monster (see `Lands`), in the order in which they come, one a second; a capital one is
/// strengthened. A number behind a turn says how few may be left when the next one begins.
/// In a zone the first comes from the right, the next from the left, and so on: the order says who stands behind the hero.
/// </param>
/// <param name="Sides">A sign for each zone: ">" where all come from ahead, "&lt;" from behind, "=" from both sides in turn.</param>
/// <param name="Sky">The weather turns in this zone, from 1.</param>
/// <param name="Dark">The lamps go out there, as soon as the hero comes. From the seventh stage on they are `Unlit`.</param>
/// <param name="Light">There they shine again.</param>
/// <param name="Traps">From which zone on, which one, and how many seconds lie between two: "2 Vent 8".</param>
/// <param name="Air">Weather of its own.</param>
/// <param name="Hour">The colour of its light, and how strong it is: "ffb060 .5".</param>
/// <param name="Without">Layers of the scenery that are missing: "3-mid" for open land, "2-far" in a hollow.</param>
/// <param name="Things">What stands beside the road or lies on it, and where, from 0 to 72: "gold_cart 12; coins 14 15.5 17".</param>
/// <param name="Par">Three stars for whoever strikes the last blow within so many seconds.</param>
sealed record Road(
    string Idea, string Turns, string Sides = "", int Sky = 0, int Dark = 0, int Light = 0, string Traps = "", string Air = "",
    string Hour = "", string Without = "", string Things = "", int Par = 65)
{
    /// <summary>The lamps are out before anybody comes.</summary>
    public const int Unlit = -1;
}
