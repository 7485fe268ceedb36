using static Content.Kit;

namespace Content;

/// <summary>The screen of a fight between heroes. The opponent's side mirrors that of the player.</summary>
static class VersusScreen
{
    const float Width = 420, Height = 96, BelowBars = 142;

    static readonly TextStyle NameStyle = TextStyle.Caption.Sized(21);

    /// <param name="windows">The result windows that these fights can have.</param>
    public static SceneObject Build(ControlUIPVP screen, out InputGameController controls, params ReadOnlySpan<SceneObject> windows)
    {
        var controlPanel = BattleControls.Panel(screen, out controls);
        screen.uiBonusIcon = new SceneObject("Bonus").AtScreen(0, 1, 24, -160);
        screen.uiBonusIconEnemy = new SceneObject("Opponent's bonus") { Scale = new(-1, 1, 1) }.AtScreen(1, 1, -24, -160);
        return BattleScreen.Over(screen,
        [
            BattleScreen.HurtEdges(screen),
            controlPanel,
            Own(screen),
            Other(screen),
            screen.uiBonusIcon,
            screen.uiBonusIconEnemy,
            BattleScreen.Time(screen),
            OwnCombo(screen),
            CantExit(screen),
        ], windows);
    }

    /// <summary>Small, and below his own bars, as it counts only his own blows.</summary>
    static SceneObject OwnCombo(ControlUIPVP screen)
    {
        var combo = BattleScreen.Combo(screen).AtScreen(0, 1, Width - 40, -BelowBars);
        combo.Scale = new(0.55f);
        return combo;
    }

    static SceneObject Own(ControlUIPVP screen) => Plate(-1, Fill.Green,
        out screen.txtNamePlayer, out screen.SliderHpPlayer, out screen.SliderEXPPlayer,
        out screen.IconFaceChar, out screen.laurelPlayer, out screen.txtLevel, out screen.nameRebirth);

    static SceneObject Other(ControlUIPVP screen) => Plate(1, Fill.Red,
        out screen.txtNameEnemy, out screen.SliderHpEnemy, out screen.SliderEXPEnemy,
        out screen.avatarEnemy, out screen.laurelEnemy, out screen.txtLevelEnemy, out screen.nameRebirthEnemy);

    /// <param name="side">The side of the screen: -1 for left, 1 for right. The portrait looks to the middle, and the bars run towards it.</param>
    static SceneObject Plate(int side, Fill fill,
        out Label name, out Bar health, out Bar experience, out Picture face, out SceneObject laurel, out Label level, out Label title)
    {
        var (edge, align) = (side * (Width / 2 - 102), side < 0 ? Left : Right);
        var named = Text(out name, "", NameStyle, align, 280, 28).At(edge, 28);
        name.Markup = false;
        var portrait = Portrait(out face, 100).At(side * (Width / 2 - 44), 0);
        portrait.Get<Picture>()!.Sprite = side < 0 ? "portrait_own" : "portrait_other";
        var healthBar = Bar(out health, fill, 312, 30).At(-side * 36, 0);
        var learned = Bar(out experience, Fill.Gold, 220, 20).At(side * 6, -27);
        laurel = Image("laurel", 116).At(side * (Width / 2 - 44), 0).Named("Laurel");
        laurel.On = false;
        portrait.Scale = healthBar.Scale = learned.Scale = new(-side, 1, 1);
        health.Value = 1;
        return Sheet("plate", Width, Height,
            named, healthBar, learned, portrait, laurel,
            Image("badge_gold", 42).At(side * (Width / 2 - 10), -34),
            Text(out level, "", TextStyle.Key, width: 36, height: 26).At(side * (Width / 2 - 10), -34),
            Text(out title, "", TextStyle.Caption.In(0xffd95e), align, 280, 26).At(edge, -64))
            .AtScreen(side < 0 ? 0 : 1, 1, -side * (Width / 2 + 14), -62)
            .Named(side < 0 ? "Hero" : "Opponent");
    }

    /// <summary>One switch for everything that the hero does by himself.</summary>
    public static SceneObject Auto(ControlUIPVP screen) => AutoButtons.Single(screen).AtScreen(0, 1, 24, -212);

    /// <summary>Shown for half a second, so it has only a few words.</summary>
    static SceneObject CantExit(ControlUIPVP screen)
    {
        screen.cantExit = Sheet("plate", 460, 76, Text("cant_leave_duel", TextStyle.Notice.Sized(40), width: 420, height: 56)).At(0, 206);
        screen.cantExit.On = false;
        return screen.cantExit;
    }
}
