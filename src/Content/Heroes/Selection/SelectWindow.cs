/*
 * Builds the window in which the player looks over his heroes and sets out. The row, the hero
 * counter and the figures work with the camp's controls, while the start and delete buttons call
 * SelectCharacterData. Card shows one hero through ControlInfoPlayer, with his worn items in the
 * middle.
 */
using static Content.Kit;

namespace Content;

/// <summary>The player's heroes: their names and strength, and the way into the game.</summary>
static class SelectWindow
{
    const float Width = 340, Height = 386;

    public static SceneObject Build(SelectCharacterData data, SelectCharacterManager camp)
    {
        var row = HeroRow.Build(camp);
        // The button reaches 313 in from the right edge of the screen, which fits the 324 that
        // HeroRow keeps free; change the two together.
        return new SceneObject("Select",
            new SceneObject("Figures",
                [.. Camp.Heroes().Select(hero => hero.With(new CharacterAnimaSelect()))]).At(Camp.Middle, Camp.Ground),
            Card(data).AtScreen(1, 0, -196, 362),
            row,
            Sheet("plate", 74, 32, Text(out camp.numberCharCurrent, "", TextStyle.Count.Sized(18))).AtScreen(0, 0, 56, 182),
            BigButton("set_out", "sword", data.ButtonStart, width: 290).AtScreen(1, 0, -168, 89))
            .ScreenLedByKeys("quit");
    }

    static SceneObject Card(SelectCharacterData data)
    {
        var info = new ControlInfoPlayer();
        var name = Ribbon(out info.namePlayer, "", Width + 44, most: Width + 44);
        // A player's name is shown as written, not read as markup.
        info.namePlayer.Markup = false;
        return Sheet("panel", Width, Height,
            Text(out info.nameCharacter, "", TextStyle.Heading.Sized(21), width: 290, height: 28).At(0, 131),
            Column(6,
                Strength(out info.damagePlayer, "sword", "damage"),
                Strength(out info.defensePlayer, "shield", "defence"),
                Strength(out info.healthPlayer, "health", "health")).At(0, 46),
            WornItems.Build(new ControlUpgradeSelect()).At(0, -89),
            name.At(0, Height / 2 - 8),
            IconButton("bin", data.ButtonDelete, Tone.Red, 52).ByKey(Camp.Remove).At(Width / 2 - 14, -Height / 2 + 12)).With(info);
    }

    /// <summary>
    /// The key serves both as the object's name and as the text. The widget gives the line its size
    /// of 290 by 34, which the column needs to stack three of them.
    /// </summary>
    static SceneObject Strength(out Label value, string icon, string key) =>
        new SceneObject(key,
            Image(icon, 34).At(-120, 0),
            Text(key, TextStyle.Body, Left, 130, 26).At(-94, 0),
            Text(out value, "", TextStyle.Gain.Sized(22), Right, 100, 28).At(134, 0)).With(new Widget { Width = 290, Height = 34 });
}
