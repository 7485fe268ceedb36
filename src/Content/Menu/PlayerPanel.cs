/*
 * Builds the hero's card for the upper left corner and the place for his figure. Build hands the
 * labels, the bar and the portrait to the given ControlUIPlayer, which also gets the press on the
 * card. The place is added beside the card and not into it, so it follows the Room's measures and
 * not the corner.
 */
using static Content.Kit;

namespace Content;

/// <summary>The selected hero in short: portrait, name, level and strength.</summary>
static class PlayerPanel
{
    const float Width = 296, Height = 88;

    public static SceneObject Build(ControlUIPlayer player)
    {
        player.posShowPlayerUI = new SceneObject("Hero's place");
        // The plate hangs from the card's lower edge: its centre is at -58, so it covers -42 to
        // -74 and overlaps the card by 2.
        player.rebirth = Sheet("plate", 180, 32,
            Text(out player.nameRebirth, "", TextStyle.Caption.Sized(17).In(0xffd95e), width: 164, height: 24)).At(34, -Height / 2 - 14);
        player.rebirth.On = false;
        var name = Text(out player.txtTilePlayer, "", TextStyle.Body.Sized(21), Left, 212, 28).At(-72, 26);
        player.txtTilePlayer.Markup = false;
        var strength = Row(2,
            Stat(out player.txtAttackPlayer, "sword"),
            Stat(out player.txtDefPlayer, "shield"),
            Stat(out player.txtHPPlayer, "health")).At(32, -24);
        var card = Tappable(Sheet("plate", Width, Height,
            Portrait(out player.portrait, 90).At(-124, 0),
            name,
            Bar(out player.sdExpPlayer, Fill.Gold, 216, 18).At(34, 2),
            strength,
            player.rebirth), player.OnClickPlayer);
        return new SceneObject("Player", player.posShowPlayerUI.At(Room.Alone, Room.Feet), card.AtScreen(0, 1, 188, -56)).With(player);
    }

    static SceneObject Stat(out Label value, string icon) =>
        new SceneObject(icon,
            Image(icon, 24).At(-22, 0),
            Text(out value, "", TextStyle.Count, Left, 40, 22).At(-6, 0)).With(new Widget { Width = 70, Height = 24 });
}
