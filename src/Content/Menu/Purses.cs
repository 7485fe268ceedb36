/*
 * Builds the row of currencies in the upper right corner, in a full and a short form. Gold, Gems
 * and Stamina wrap Purse, which writes the amount's label into the given ControlUIPanelTop and
 * takes its press action from there. BesideCross leaves out the tickets, so it does not fill
 * txtSkip.
 */
using static Content.Kit;

namespace Content;

/// <summary>The player's currencies at the upper edge. A press on one leads to more of it.</summary>
static class Purses
{
    const float Top = -42;

    /// <summary>For screens with a cross in their corner: further left, and without tickets.</summary>
    public static SceneObject BesideCross(ControlUIPanelTop top) =>
        new SceneObject("Purses", Stamina(top, 556), Gold(top, 376), Gems(top, 210)).With(top);

    public static SceneObject Build(ControlUIPanelTop top) => new SceneObject("Purses",
        Stamina(top, 644),
        Purse(out top.txtSkip, "ticket", top.OpenPanelShopSkip, 471, 136),
        Gold(top, 315), Gems(top, 157),
        IconButton("gear", top.SettingOnClick, size: 56).AtScreen(1, 1, -42, Top)).With(top);

    static SceneObject Gold(ControlUIPanelTop top, float fromRight) => Purse(out top.txtCoin, "coin", top.OpenPanelShopPackage, fromRight);
    static SceneObject Gems(ControlUIPanelTop top, float fromRight) => Purse(out top.txtGem, "soul", top.OpenPanelShopGem, fromRight);

    static SceneObject Stamina(ControlUIPanelTop top, float fromRight)
    {
        var purse = Purse(out top.txtStamina, "stamina", top.OpenPanelShopStamina, fromRight, 176);
        top.panelCDStamina = Sheet("plate", 74, 24, Text(out top.txtTimeCDStamina, "", TextStyle.Count.In(0xffd95e))).At(6, -35);
        top.panelCDStamina.On = false;
        purse.Add(top.panelCDStamina);
        return purse;
    }

    /// <summary>
    /// The distance runs from the right edge to the purse's middle: 157 with a width of 148 covers
    /// 83 to 231. Kit must be named, as a bare Purse would mean this method and call itself without
    /// end.
    /// </summary>
    static SceneObject Purse(out Label amount, string icon, Action more, float fromRight, float width = 148) =>
        Kit.Purse(out amount, icon, more, width).AtScreen(1, 1, -fromRight, Top);
}
