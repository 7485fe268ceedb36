/*
 * Lays out the gear window as four rows over a well for raising a piece by several levels at once.
 * Update makes the controller, Row makes one TypeUIUpdateChar for each kind of piece and adds it
 * to gear.rows, and Many fills the fast upgrade fields. Presses on a row go to that row's own
 * object, while the slider and the buttons beside it call the shared ControlUIUpdateChar.
 */
using static Content.Kit;

namespace Content;

/// <summary>The hero's gear: a row for each piece, and below them the fast upgrade.</summary>
static class GearWindow
{
    const float Width = 790, RowHeight = 84, RowStep = 92, Top = 182;

    [Template("UI/Update")]
    static SceneObject Update()
    {
        var gear = new ControlUIUpdateChar();
        // Row also adds to gear.rows, so this order is the order of that list: weapon, armour,
        // ring, amulet.
        var rows = new[]
        {
            Row(gear, EquipmentType.Weapon, "weapon", "sword", "sword", "attack"),
            Row(gear, EquipmentType.Armor, "armour", "armour", "shield", "defence"),
            Row(gear, EquipmentType.Ring, "ring", "ring", "health", "health"),
            Row(gear, EquipmentType.Amulet, "amulet", "amulet", "critical", "critical_hits"),
        };
        // With Top 182 and a step of 92 the rows stand at 182, 90, -2 and -94, with 8 between
        // cards 84 high.
        for (var i = 0; i < rows.Length; i++) rows[i].At(0, Top - i * RowStep);
        var window = SideWindow(gear, "gear",
            [.. rows, Well(Width, 100, Text(out gear.hint, "", TextStyle.Small.Sized(20), width: 700, height: 30), Many(gear)).At(0, -202)]).KeysSay("keys_road", "skills");
        // Focus is looked for in the finished tree, hidden objects included, so this must follow
        // SideWindow.
        gear.focus = window.Below<Focus>(hidden: true)!;
        gear.close = CrossOf(window);
        return window;
    }

    static SceneObject Row(ControlUIUpdateChar gear, EquipmentType type, string name, string look, string stat, string gives)
    {
        var row = new TypeUIUpdateChar
        {
            window = gear, equipmentType = type,
            chosen = Sheet("slot_chosen", Width + 10, RowHeight + 10), layAnim = Glint(),
        };
        row.chosen.On = row.layAnim.On = false;
        gear.rows.Add(row);
        return Card(Width, RowHeight,
            Sheet("panel_row", 70, 70, Image(out row.ImgType, look, 56, 56), row.layAnim).At(-348, 0),
            Text(name, TextStyle.Body.Sized(22), Left, 96, 28).At(-297, 16),
            Text(out row.txtLevel, "", TextStyle.Body.In(0xffd95e), Right, 86, 28).At(-113, 16),
            Bar(out row.progress, Fill.Gold, 184, 20).At(-205, -14),
            Image(stat, 36).At(-75, 0),
            Text(gives, TextStyle.Small.Sized(18), Left, 154, 24).At(-53, 17),
            Text(out row.txtValue, "", TextStyle.Number.Sized(24), Left, 84, 30).At(-53, -12),
            Text(out row.txtValueNext, "", TextStyle.Gain.Sized(22), Left, 64, 30).At(35, -12),
            Beside(6,
                Price(out row.txtPriceGold, "coin", row.ClickButtonGold, Tone.Blue, 110).Into(out row.btnUpdateGold),
                Price(out row.txtPriceGem, "soul", row.ClickButtonSoul, Tone.Purple, 82).Into(out row.btnUpdateGem)).At(210, 0),
            IconButton("dash", row.ClickButtonFastUpdate).Into(out row.btnFastUpgrade).At(346, 0), row.chosen).With(row);
    }

    static SceneObject Price(out Price price, string currency, Action buy, Tone tone, float width)
    {
        price = new();
        // Price sits on the same object as the label, whose own reference is dropped: callers
        // reach the amount through price.
        var face = Beside(6, Image(currency, 34), Text(out _, "", TextStyle.Button).With(price));
        return Button(face, buy, tone, width, 60);
    }

    /// <summary>A light over the icon of a piece that was raised.</summary>
    static SceneObject Glint()
    {
        var light = Image("rays", 130);
        // Keys are time and value: the light grows from 0.2 to full size by 0.25 seconds, then
        // shrinks to 0.6 and fades out by 0.5, turning by 60 on the way.
        var open = new MotionState("Open", 0.5f)
            .Scale(light, (0, 0.2f), (0.25f, 1), (0.5f, 0.6f))
            .Turn(light, (0, 0), (0.5f, 60))
            .Fade(light.Get<Picture>()!, (0, 1), (0.25f, 1), (0.5f, 0));
        return new SceneObject("Glint", light).With(new Motion(open) { Begin = "Open" });
    }

    /// <summary>
    /// The row shares the well with gear.hint and starts off, so the hint is what shows first.
    /// </summary>
    static SceneObject Many(ControlUIUpdateChar gear)
    {
        var levels = Beside(8,
            Text(out gear.fastUpgradeFromLabel, "", TextStyle.Body, width: 74, height: 26),
            Image("arrow", 20),
            Text(out gear.fastUpgradeLvLabel, "", TextStyle.Reward.Sized(21), width: 88, height: 30));
        // Held by its left edge, so longer level texts grow to the right and the start stays in
        // line with the label at -374 below.
        levels.Get<Widget>()!.Pivot = new(0, 0.5f);
        var confirm = Button("upgrade", gear.OnClickConfirmFastUpgrade, Tone.Green, 212, 72).Into(out gear.fastUpgradeConfirm);
        gear.fastUpgrade = new SceneObject("Many",
            levels.At(-374, 22),
            Text(out gear.fastUpgradeLabel, "", TextStyle.Number, Left, 200, 28).At(-374, -20),
            IconButton("minus", gear.OnClickBackFastUpdate, size: 48).At(-146, 0),
            Slider(out gear.fastUpgradeSlider, 172).At(-10, 0),
            IconButton("plus", gear.OnClickFwdFastUpdate, size: 48).At(126, 0),
            confirm.At(274, 0)) { On = false };
        // The slider exists only once the tree above is made, so its wiring comes after it.
        gear.fastUpgradeSlider.Changed.Add(gear.OnSliderFastUpdateChange);
        confirm.Get<TapArea>()!.Turns = gear.fastUpgradeSlider;
        return gear.fastUpgrade;
    }
}
