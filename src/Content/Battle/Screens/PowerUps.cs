/*
 * Builds the box in which power-ups are chosen and bought. Box makes one tile for each entry of
 * UtilityGame.spritesPowerUp and a shared line of description below them. Tile creates the
 * ButtonSelectPowerUp of its kind, fills its Data with the parts that change, and ties the card to
 * selecting and the price to buying.
 */
using static Content.Kit;

namespace Content;

/// <summary>The power-ups that a hero may take into a battle: a tile for each kind, with its price.</summary>
public static class PowerUps
{
    const float Width = 128, Height = 118;

    public static SceneObject Box(out BoxPowerUp box)
    {
        // The index in this array, the tile's place and _indexPowerUp are the same number, so a
        // new sprite brings a new tile by itself.
        box = new BoxPowerUp { _listPowerUp = new ButtonSelectPowerUp[UtilityGame.spritesPowerUp.Length] };
        var tiles = new SceneObject[UtilityGame.spritesPowerUp.Length];
        for (var kind = 0; kind < tiles.Length; kind++) tiles[kind] = Tile(out box._listPowerUp[kind], kind);
        // Each tile brings one gap and one more closes the row, so there is a gap at both ends.
        var width = tiles.Length * (Width + Apart) + Apart;
        return Well(width, 244,
            Row(Apart, tiles).At(0, 18),
            Text(out box._description, "", TextStyle.Gain.Sized(21), width: width - 30, height: 30).At(0, -99)).With(box);
    }

    static SceneObject Tile(out ButtonSelectPowerUp power, int kind)
    {
        power = new ButtonSelectPowerUp { _indexPowerUp = kind };
        var data = power.Data;
        data.active = Sheet("panel_gold", Width, Height);
        data.selected = Sheet("slot_chosen", Width + 12, Height + 12);
        // Both marks start off, so a fresh tile looks neither active nor selected.
        data.active.On = data.selected.On = false;
        var card = Card(Width, Height,
            data.active,
            Image(UtilityGame.spritesPowerUp[kind], 84).At(0, 4),
            data.selected,
            Text(out data.txtNum, "", TextStyle.Count.Sized(22), Right).At(Width / 2 - 12, 20 - Height / 2));
        var price = Beside(4, Image("add", 30), Image("soul", 30), Text(out data.txtPrice, "", TextStyle.Button.Sized(20)).With(new Price()));
        return Column(Near,
            Tappable(card, power.SelectPower).Into(out power.face),
            Button(price, power.BuyPower, Tone.Purple, Width, 54).Into(out data.btnBuy)).With(power);
    }
}
