/*
 * Builds a gate of two wings that meet in the middle of the screen, with a crest and a line of
 * text over the seam. The parts are handed to a ControlUIFindingPVP, which gets the wings, the
 * crest, the label and the length of a wing. Build returns the whole gate switched off.
 */
using static Content.Kit;

namespace Content;

/// <summary>The gate of the arena, as wide as any screen.</summary>
static class ArenaGate
{
    const float Wing = 900, High = 1000;

    public static SceneObject Build(out ControlUIFindingPVP gate)
    {
        // Both wings have their origin at x = 0, so the gate is closed as built. A wing moved
        // outwards by way, 900, has its inner edge at 900 or -900.
        gate = new() { left = Side(-1), right = Side(1), way = Wing };
        gate.crest = new SceneObject("Crest", Image("rays", 520), Image("feature_duel", 220)).At(0, 40);
        // Later children lie over earlier ones, so the wings cover the ground, and the crest and
        // the text cover the seam.
        var all = new SceneObject("Gate",
            new SceneObject("Ground").With(new Widget(), new Anchor { ToScreen = true, Stretch = Vector2.One }, new TapArea()),
            gate.left,
            gate.right,
            gate.crest,
            Text(out gate.searchingEnemy, "", TextStyle.Notice.Sized(30), width: 760, height: 44).At(0, -150))
            .With(new Panel { Depth = 60 }, gate);
        all.On = false;
        return all;
    }

    /// <summary>The place of a wing is its inner edge.</summary>
    static SceneObject Side(int side)
    {
        // The panel is 940 wide and shifted by half of that, so the right wing fills 0 to 940 and
        // the left one -940 to 0.
        var wing = new SceneObject("Wing", Sheet("panel", Wing + 40, High).At(side * (Wing + 40) / 2, 0));
        for (var band = -1; band <= 1; band++) wing.Add(Sheet("panel_gold", Wing + 20, 34).At(side * (Wing + 20) / 2, band * 250));
        return wing;
    }
}
