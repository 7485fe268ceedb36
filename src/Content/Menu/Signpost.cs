/*
 * Builds the post with its lamp and up to three signs, and gives the bottom panel the labels and
 * dots it has to update. The campaign sign calls the panel directly. The other two come from
 * Board, where a SignGate stands between the press and the panel's method.
 */
using static Content.Kit;

namespace Content;

/// <summary>The signpost beside the hero: the campaign, the other modes, and fights between heroes.</summary>
static class Signpost
{
    static readonly int[] Modes = [4, 8, 5], Arena = [9, 7, 6];

    /// <param name="lamp">The lamp at the post, which feasts replace.</param>
    public static SceneObject Build(ControlUIPanelBottom ways, out SceneObject lamp)
    {
        var campaign = Sign(out var road, "campaign", ways.StartPVEOnClick, goesOn: true).At(46, 69);
        ways.campaignStage = road.Note;
        lamp = Image("signpost_lamp").At(-64, 174);
        var post = new SceneObject("Signs", Light().At(-72, 164), lamp, Image("signpost", 200).At(-4, 20), campaign);
        // One sign serves two windows, so either of them is enough to hang it. Without both,
        // notiSurvival isn't set here.
        if (Built.Has(TypeWindowInMainMenu.Survival) || Built.Has(TypeWindowInMainMenu.PopupRaidInfo))
            post.Add(Board("modes", Modes, ways.SurvivalOnClick, out ways.notiSurvival).At(26, -30));
        if (Built.Has(TypeWindowInMainMenu.ArenaMode)) post.Add(Board("rivals", Arena, ways.PVPOnClick, out ways.notiPVP).At(26, -116));
        return post;
    }

    static SceneObject Light() =>
        new SceneObject("Light").With(
            new Picture { Image = Engine.Image.Glow, Width = 400, Height = 400, Colour = Colour.Of(0xffa23c, 0.4f) });

    /// <summary>
    /// A press goes to gate.Press, and enter runs only through the gate's Entered. The gate also
    /// gets the sign's lock and note.
    /// </summary>
    static SceneObject Board(string key, int[] features, Action enter, out SceneObject? dot)
    {
        var gate = new SignGate { features = features };
        gate.Entered.Add(enter);
        var board = Sign(out var way, key, gate.Press);
        gate.closed = way.Lock;
        gate.note = way.Note;
        dot = way.Dot;
        return board.With(gate);
    }
}
