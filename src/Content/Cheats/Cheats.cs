/*
 * Builds the testers' controls as scene objects. Each builder first makes the component that does
 * the work, hands its methods to the buttons and lets the kit write labels, sliders or boxes into
 * its fields, then attaches it with With, except that Round works on the battle manager it is
 * given. PictureTime and Things are reached by their template paths, the others are called from
 * code. Wall serves both the battle column and the console command ShowSheet.
 */
using static Content.Kit;

namespace Content;

/// <summary>The windows and buttons of testers. Their texts aren't translated.</summary>
static class Cheats
{
    /// <summary>
    /// The two columns of Things are centred at plus and minus 392 / 2 + 4 = 200, which leaves a
    /// gap of 8 between them.
    /// </summary>
    const float RowWidth = 392, RowHeight = 76;
    /// <summary>
    /// Rows in a column. Things makes room for 2 * Lines = 8 rows, so its list of kinds must have
    /// exactly that many: a ninth would be written past the end of page.rows, and a missing one
    /// would leave a null there.
    /// </summary>
    const int Lines = 4;

    /// <summary>Between the land, with all that is built there, and those who fight.</summary>
    const int BeforeLand = 1000;

    static readonly Colour Quiet = Colour.Of(0xffffff, 0.8f);

    [Template("Managers/ShowFPS")]
    static SceneObject PictureTime()
    {
        var label = Text(out var text, "", TextStyle.Small.In(0xffffff), Kit.Right).AtScreen(1, 1, -10, -90);
        text.Colour = Quiet;
        return Stage.Interface("Picture time", [label], DrawLayer.Popups).With(new ShowFPS { label = text });
    }

    /// <summary>Beside the hero's name in the menu.</summary>
    public static SceneObject InMenu()
    {
        // Controller and button need each other: the button takes the method LevelUp, and the
        // controller keeps the button, which starts switched off.
        var cheats = new CheatController();
        cheats.levelUpButton = Word("Level up", cheats.LevelUp, 132).AtScreen(0, 1, 420, -42);
        cheats.levelUpButton.On = false;
        return new SceneObject("Cheats", cheats.levelUpButton).With(cheats);
    }

    /// <summary>At the left edge of a battle.</summary>
    public static SceneObject InBattle(SceneObject overFight)
    {
        var cheats = new CheatGamePlay();
        // The Widget goes onto the object over the fight, not onto this column, so control and
        // panelIcon stand for two different objects.
        overFight.With(cheats.control = new Widget());
        // The wall is only built and kept here; it isn't put under the column.
        cheats.bgCheat = Wall();
        return Column(Near,
            Word("+10 s", cheats.OnClickCheatTime, 110),
            Word("-10 % health", cheats.OnClickCheatHealthPlayer, 110),
            Word("Clean view", cheats.OnClickHideHUD, 110)).AtScreen(0, 0.5f, 70, 0).Into(out cheats.panelIcon).With(cheats);
    }

    /// <summary>Hides the land, and nobody who fights.</summary>
    public static SceneObject Wall() => new SceneObject("Wall") { DrawLayer = DrawLayer.Back }
        .With(new Picture { Image = Engine.Image.White, Width = 30000, Height = 3000, Colour = Colour.Of(0x5a6c96), Order = BeforeLand });

    /// <summary>A box for the round with which the trick arena goes on.</summary>
    public static SceneObject Round(ManagerTrickMode battle)
    {
        // TextBox fills battle.cheatRound, so the handler can only be added after it. The box
        // stands at the same x as the column of InBattle, 110 lower.
        var box = TextBox(out battle.cheatRound, "round", 110, 3);
        battle.cheatRound.Entered.Add(battle.CheatRound);
        return box.AtScreen(0, 0.5f, 70, -110);
    }

    [Template("UI/Accessories/Cheat")]
    static SceneObject Things()
    {
        var page = new CheatAccessory { rows = new ItemCheatAccessory[2 * Lines] };
        (TypeResources Type, int Number)[] kinds =
        [
            (TypeResources.Accessory, 1), (TypeResources.Recipes, 1), (TypeResources.Materials, 10), (TypeResources.Cards, 1),
            (TypeResources.Crystals, 1), (TypeResources.KeyItem, 5), (TypeResources.ChestItem, 1), (TypeResources.FragmentRarityAccessory, 10),
        ];
        // ToArray builds each row just once. Select is lazy, and going through it again for the
        // second column would make new rows and overwrite those in page.rows.
        var rows = kinds.Select((kind, i) => Thing(out page.rows[i], kind.Type, kind.Number)).ToArray();
        return new SceneObject("Cheats",
            Column(Near, rows[..Lines]).At(-RowWidth / 2 - 4, 0),
            Column(Near, rows[Lines..]).At(RowWidth / 2 + 4, 0),
            Row(Near,
                Word("All jewels", page.FullAccessoy, 130),
                Word("All recipes", page.FullRecipe, 130),
                Word("All materials", page.FullMaterial, 130),
                Word("All fragments", page.FullFragmentAccessoy, 130),
                Word("Any pieces", page.FullFragmentRarityAccessoy, 130)).At(0, -228)).With(page);
    }

    static SceneObject Thing(out ItemCheatAccessory row, TypeResources type, int number)
    {
        // The row must exist before the kit can write slider, icon and txt into it; own and row
        // are the same object. The number goes both into the row and onto its button, so the two
        // agree.
        var own = row = new() { type = type, number = number };
        var slider = Slider(out row.slider, 200);
        row.slider.Changed.Add(own.OnChangeSlider);
        return Card(RowWidth, RowHeight,
            Image(out row.icon, "", 52, 52).At(-158, 0),
            Text(out row.txt, "", TextStyle.Caption.Sized(17), Kit.Left, 220, 22).At(-120, 20),
            slider.At(-14, -14),
            Word($"+{number}", row.AddResource, 66).At(150, 0)).With(row);
    }

    /// <summary>
    /// The text is 14 narrower than the button, 7 on each side: a width of 132 leaves 118.
    /// </summary>
    public static SceneObject Word(string text, Action press, float width) =>
        Button(Plain(text, TextStyle.Button.Sized(18), width: width - 14, height: 30), press, Tone.Blue, width, 46);
}
