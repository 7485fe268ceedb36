/*
 * Builds the screen of a battle, for the campaign and for any other mode. The campaign's Build
 * makes its result window and own parts, then calls the general Build, which makes the controls,
 * adds the common parts and passes everything to Over. Over puts the fight at the bottom, the
 * windows above it and the loading cover last. Nearly every helper also stores its labels, bars or
 * objects in fields of the shared screen, which game code uses to update them. Parts that are not
 * needed at once start switched off.
 */
using static Content.Kit;

namespace Content;

/// <summary>The interface of a battle: the hero on the left, the way through the land in the middle, the pause on the right.</summary>
public static class BattleScreen
{
    /// <summary>
    /// The keys in Warning end at 2 as plain numbers, so they have to change along with this.
    /// </summary>
    const float WarningTime = 2;

    static readonly TextStyle Count = new(84, Colour.Of(0xffd95e), 6, Wide: true);
    static readonly Colour Blood = Colour.Of(0x7a1f1f);

    /// <summary>The screen of the campaign, with its controls.</summary>
    public static SceneObject Build(out ControlUIPVE screen, out InputGameController controls)
    {
        screen = new ControlUIPVE();
        // ResultScreen.Build has to run first: the next line casts the controlUIWinLose it leaves
        // in the screen, and that must be a ControlUIPVEWinLose.
        var result = ResultScreen.Build(screen);
        var harm = ((ControlUIPVEWinLose)screen.controlUIWinLose).harm = new();
        screen.goNext = Arrows.GoOn().AtScreen(1, 0.5f, -130, 40);
        return Build(screen, out controls, result,
            Stars(screen), JourneyBar.Zones(screen).AtScreen(0.5f, 1, 0, -98), Boss(screen), screen.goNext, Arrows.ToFoes(), new SceneObject("Harm").With(harm));
    }

    /// <summary>The parts for bosses: their health, and a warning.</summary>
    public static SceneObject Boss(ControlUIBossBase screen) => new("Bosses",
        JourneyBar.Boss(out screen.processBossHp).AtScreen(0.5f, 1, 14, -108),
        Warning(out screen.warningBoss, "warning_boss", "Boss"));

    /// <summary>A line about a monster, below the health of a boss. A plate keeps it off moon and clouds.</summary>
    public static SceneObject FoeLine(out Label line) =>
        new SceneObject("Line about a monster", Text(out line, "", TextStyle.Body.Sized(24) with { Edge = 3 }))
            .With(new Picture { Sprite = "plate", Height = 38, Colour = Colour.White.Fade(0.85f) }, new Line { Rim = 18, Most = 900 }).Fades()
            .AtScreen(0.5f, 1, 0, -168);

    /// <summary>The screen of any mode. `own` are the parts that only this mode has.</summary>
    public static SceneObject Build(
        ControlUIModeBase screen, out InputGameController controls, SceneObject result, params ReadOnlySpan<SceneObject> own)
    {
        // Comes first because Exit, further down, needs the controls to register its key.
        var panel = BattleControls.Panel(screen, out controls);
        return Over(screen,
            [
                HurtEdges(screen),
                panel,
                Hero(screen),
                Helpers(screen),
                Time(screen),
                Wind(screen),
                Exit(screen, controls),
                Combo(screen).AtScreen(1, 1, -130, -170),
                Warning(out screen.warningSpecial, "warning_special", "Elite"),
                .. own,
            ],
            PausePanel.Build(screen),
            ReviveDialog.Build(out screen.controlUIContinue),
            result,
            TrialEnd.Build(screen));
    }

    /// <summary>What is seen during the fight, and the windows that open over it.</summary>
    public static SceneObject Over(ControlUIModeBase screen, ReadOnlySpan<SceneObject> fight, params ReadOnlySpan<SceneObject> windows)
    {
        var steering = new SteeringLayer();
        var cover = LoadingScreen.Cover();
        // The screen keeps the steering layer, which is attached to the same object at the end,
        // and the loader found on the cover.
        screen.lockMoveTouch = steering;
        screen.controlUILoading = cover.Get<ControlUILoading>();
        // Has to be set before the next line, where the cheats are given this object.
        screen.fight = new SceneObject("Fight", fight);
        // The order decides what lies on top: the area for any key covers the fight but stays
        // below the windows, and the cover comes after everything.
        return new SceneObject("Screen", [screen.fight, Cheats.InBattle(screen.fight), AnyKey(screen), .. windows, new SceneObject("Windows").With(new PanelController()), cover]).With(screen, steering);
    }

    static SceneObject AnyKey(ControlUIModeBase screen)
    {
        // Fills the whole screen and reacts to any control by calling Hurry. It is off at first,
        // or it would take input meant for the fight.
        var everywhere = new TapArea { Control = Controls.Any };
        everywhere.Tapped.Add(screen.Hurry);
        var key = new SceneObject("Any key").With(new Widget(), new Anchor { ToScreen = true, Stretch = Vector2.One }, everywhere);
        key.On = false;
        return screen.anyKey = key;
    }

    public static SceneObject HurtEdges(ControlUIModeBase screen)
    {
        // The length comes from ManagerModeBase, so picture and rule stay in step. The edges are
        // fully visible for the first half of it and fade during the second.
        const float lasts = ManagerModeBase.HurtTime;
        var edges = Image("hurt").With(new Anchor { ToScreen = true, Stretch = Vector2.One });
        var fade = new MotionState("Fade", lasts).Fade(edges.Get<Widget>()!, (0, 1), (lasts / 2, 1), (lasts, 0));
        edges.With(new Motion(fade) { Begin = "Fade" }).On = false;
        return screen.bloodHurt = edges;
    }

    static SceneObject Hero(ControlUIModeBase screen)
    {
        var health = Bar(out screen.SliderHpPlayer, Fill.Green, 246, 30);
        // Full from the start, before the first real value arrives.
        screen.SliderHpPlayer.Value = 1;
        var title = Text(out screen.nameRebirth, "", TextStyle.Caption.In(0xffd95e), Left, 220, 26);
        // The badge and the level share the point (-108, -32), so the number sits on the badge;
        // moving one means moving both.
        return Sheet("plate", 330, 84,
            Flashing(health, screen.SliderHpPlayer).At(28, 14),
            Bar(out screen.SliderEXPPlayer, Fill.Gold, 190, 20).At(0, -18),
            Portrait(out screen.IconFaceChar, 92).At(-140, 0),
            Image("badge_gold", 40).At(-108, -32),
            Text(out screen.txtLevel, "", TextStyle.Key, width: 34, height: 26).At(-108, -32),
            title.At(-78, -58)).AtScreen(0, 1, 192, -62).Named("Hero");
    }

    /// <summary>The bar jumps with every change.</summary>
    public static SceneObject Flashing(SceneObject piece, Bar bar)
    {
        // The state is named by the constant in EffectHealthBar, which gets this motion. The piece
        // grows by 4 percent within 0.06 seconds and is back to its size at 0.25.
        var motion = new Motion(new MotionState(EffectHealthBar.Flash, 0.25f).Scale(piece, (0, 1), (0.06f, 1.04f), (0.25f, 1)));
        return piece.With(motion, new EffectHealthBar { health = bar, anima = motion });
    }

    /// <summary>Power-ups, and the switches for automatic play.</summary>
    static SceneObject Helpers(ControlUIModeBase screen)
    {
        // Made as an empty holder that the screen keeps, so that icons can be added during the
        // fight.
        screen.uiBonusIcon = new SceneObject("Bonus").AtScreen(0, 1, 24, -144);
        // Without names they hang higher: right below is what the wheels of the trick rounds have given.
        var height = screen is ControlUITrickMode ? -198 : -234;
        return new SceneObject("Helpers", screen.uiBonusIcon, AutoButtons.Strip(screen).AtScreen(0, 1, 30, height));
    }

    public static SceneObject Time(ControlUIModeBase screen)
    {
        var time = Text(out screen.txtTime, "", TextStyle.Clock, width: 160, height: 44);
        return Sheet("plate", 184, 56, time).AtScreen(0.5f, 1, 0, -44).Named("Time");
    }

    /// <summary>The stars, on the left of the clock, and how long the next one shines.</summary>
    static SceneObject Stars(ControlUIPVE screen)
    {
        const int size = 28;
        // The two arrays run in parallel: index i in both belongs to the same place in the row.
        var stars = screen.starsLeft = new() { lit = new SceneObject[MapLevelManager.MostStars], falling = new SceneObject[MapLevelManager.MostStars] };
        var places = new SceneObject[MapLevelManager.MostStars];
        for (var i = 0; i < places.Length; i++)
        {
            // Each place stacks three pictures: the missed star, the lit one above it, and a copy
            // that falls. The copy drops by 70, turns, and fades from 0.3 seconds on.
            var lost = stars.falling[i] = Image("star_won", size);
            var fall = new MotionState("Fall", 0.9f)
                .Move(lost, (0, 0, 0), (0.2f, 0, 12), (0.9f, 0, -70)).Turn(lost, (0, 0), (0.9f, 150)).Fade(lost.Get<Widget>()!, (0.3f, 1), (0.9f, 0));
            // The widget gives each place a fixed size for the row, which the falling copy cannot
            // disturb.
            places[i] = new SceneObject("Star",
                Image("star_missed", size), stars.lit[i] = Image("star_won", size), lost.With(new Motion(fall) { Begin = "Fall" }))
                .With(new Widget { Width = size, Height = size });
        }
        var nextFor = Text(out stars.nextFor, "", TextStyle.Small.Sized(15), width: 50, height: 18).At(0, -14);
        var plate = Sheet("plate", 122, 56, Row(0, places).At(0, 9), nextFor).With(stars);
        plate.On = false;
        return plate.AtScreen(0.5f, 1, -159, -44);
    }

    /// <summary>The wind, beside the clock while it blows.</summary>
    static SceneObject Wind(ControlUIModeBase screen)
    {
        // The arrow is handed to the screen on its own, so it can be changed without the spirit
        // beside it.
        var plate = Sheet("plate", 96, 44, Image("wind_spirit", 40).At(-24, 0), Image(out screen.imgWind, "arrow", 40).At(22, 0)).Fades();
        plate.On = false;
        return plate.AtScreen(0.5f, 1, 146, -44);
    }

    static SceneObject Exit(ControlUIModeBase screen, InputGameController controls)
    {
        var coins = Sheet("plate", 130, 44,
            Image("event_coin", 46).At(-50, 0),
            Text(out var count, "", TextStyle.Number, Right, 70, 28).At(50, 0));
        // Children[0] is the coin's picture because it was passed first to Sheet; putting anything
        // before it would pick the wrong child.
        screen.eventCoinUI = new() { lbEventCoin = count, sprCoin = coins.Children[0] };
        coins.On = false;
        var cap = KeyCap.Of(Controls.Back, "Esc");
        var key = new SceneObject("Key", cap).With(new PauseKey { cap = cap }).AtScreen(1, 1, -54, -90);
        // Joins the same list as the caps on the skill slots, so it is treated like them wherever
        // keys are shown or hidden.
        controls.keysOnly.Add(key);
        return new SceneObject("Exit",
            coins.With(screen.eventCoinUI).AtScreen(1, 1, -176, -45),
            IconButton("pause", screen.BackWindow, size: 66).AtScreen(1, 1, -54, -45),
            key);
    }

    public static SceneObject Combo(ControlUIModeBase screen)
    {
        var number = Text(out screen.txtCombo, "", Count);
        var word = Text(out var caption, "combo", TextStyle.BigButton.Sized(28), width: 200, height: 36).At(0, -54);
        screen.txtCombo.EdgeColour = caption.EdgeColour = Blood;
        // Before the fighters, but behind the light that announces a blow.
        screen.txtCombo.Order = caption.Order = 2;
        var box = new SceneObject("Combo", number, word) { Turn = new(0, 0, 6), DrawLayer = DrawLayer.Default };
        // Each blow sets the number to 1.3 times its size and lets it shrink back in 0.2 seconds.
        // The word below is left out and stays still.
        screen.comboJump = new Motion(new MotionState(ControlUIModeBase.Blow, 0.2f).Scale(number, (0, 1.3f), (0.2f, 1)));
        screen.comboHit = new() { bgLayer = box };
        // The whole box is off until there is a combo to show.
        box.On = false;
        return box.With(screen.comboJump).Fades();
    }

    static SceneObject Warning(out SceneObject warning, string key, string sound)
    {
        var words = Text(key, TextStyle.Clock.Sized(48) with { Edge = 5 }, width: 900, height: 70);
        var band = Sheet("warning", 1200, 110);
        // Band and words appear within 0.15 seconds, hold until 1.7 and are gone at 2, while the
        // words also shrink from 1.8 to their normal size in the first 0.2.
        var come = new MotionState("Come", WarningTime)
            .Fade(band.Get<Widget>()!, (0, 0), (0.15f, 1), (1.7f, 1), (2, 0))
            .Fade(words.Get<Widget>()!, (0, 0), (0.15f, 1), (1.7f, 1), (2, 0))
            .Scale(words, (0, 1.8f), (0.2f, 1), (1.7f, 1.04f), (2, 1.1f));
        // The out parameter gives the screen this object, which carries its own motion, sound and
        // timer. The timer has the length of the motion, so it does not cut the fading short.
        warning = new SceneObject(key, band, words).At(0, 120).With(
            new Motion(come) { Begin = "Come" },
            new DestroyObjectInTime { time = WarningTime },
            new Speaker { Clip = Assets.Get<Sound>("Sounds/Battle/Warnings/" + sound), AutoPlay = true });
        warning.On = false;
        return warning;
    }
}
