using static Content.Kit;

namespace Content;

/// <summary>
/// Asks whether a fallen hero shall stand up again. The question hangs above him, and light falls on him.
/// Giving up lies below the ways to go on, where keys that walk sideways don't come.
/// </summary>
static class ReviveDialog
{
    const float Width = 640, Height = 252, Above = 193, WordsAt = 66, ClockAt = 38, WaysAt = -20, GivesUpAt = -91;
    const float WayWidth = 250, WayHeight = 72;

    public static SceneObject Build(out ControlUIContinue revive)
    {
        var dialog = revive = new ControlUIContinue();
        var price = Beside(Near, Text(out dialog.txtBought, "", TextStyle.Button), Text(out dialog.txtGem, "", TextStyle.Button));
        // They count only what is paid with gems, so they stand on that button.
        var lives = Beside(Near, Text("can_buy_turn_revive_short", TextStyle.Count), Text(out dialog.txtNumReviveVip, "", TextStyle.Count));
        (price.Get<Widget>()!.Height, lives.Get<Widget>()!.Height) = (30, 22);
        price.Get<Line>()!.Most = lives.Get<Line>()!.Most = WayWidth - 20;
        var watched = Beside(Near, Text(out dialog.txtWatched, "", TextStyle.Button), Image("postcard", 44), Text("free", TextStyle.Button));
        dialog.btnCancel = GiveUp(dialog);
        dialog.btnGem = Button(Below(0, price, lives), dialog.AskForGems, Tone.Purple, WayWidth, WayHeight);
        dialog.btnWatchVideo = Button(watched, dialog.OnClickVideo, width: 280, height: WayHeight);
        dialog.btnX = GiveUp(dialog);
        dialog.groupTimeOut = Beside(Near, Image("icon_loading", 40), Text("time_over", TextStyle.Warning));
        var window = Dialog(dialog, Ribbon("revive_title", 420), Width, Height,
            Text(out dialog.notification, "", TextStyle.Body.Sized(26), width: 560, height: 40).At(0, WordsAt),
            dialog.groupTimeOut.At(0, WordsAt),
            Text(out dialog.txtClock, "", TextStyle.Small, width: 600, height: 24).At(0, ClockAt),
            Beside(Apart, dialog.btnWatchVideo, dialog.btnGem).At(0, WaysAt),
            dialog.btnCancel,
            dialog.btnX);
        var body = dialog.panel.anim!.Object.At(0, Above);
        body.Add(dialog.light = Light());
        dialog.light.Index = 0;
        // The light brings its own darkness, with a hole where he lies.
        dialog.panel.bgLayer!.Get<FadeInOutBackground>()!.bgColor = Colour.Clear;
        return window.KeysOnLeft().KeysSay("give_up");
    }

    static SceneObject GiveUp(ControlUIContinue dialog) =>
        Button("give_up", dialog.OnClickCancel, width: 170, height: 52).At(0, GivesUpAt);

    /// <summary>Stands where the hero does. A heart waits above him.</summary>
    static SceneObject Light()
    {
        var beam = Image(out var picture, "beam");
        picture.PinAsDrawn();
        var heart = Image("price_of_power", 104).At(0, 226);
        var waits = new MotionState("Waits", 2.4f, loop: true).Move(heart, (0, 0, 0), (1.2f, 0, 10), (2.4f, 0, 0));
        return new SceneObject("Light", Image("night_hole", 3440).At(0, 60), beam, heart).With(new Motion(waits) { Begin = "Waits" });
    }
}
