using static Content.Kit;

namespace Content;

/// Windows that sell what the player lacks.
static class Offers
{
    const float PackWidth = 190, StepSize = 68;

    [Template("UI/Popup/BuyItem")]
    static SceneObject BuyItem()
    {
        var popup = new ControlUIBuyItems { popupType = PopupType.BuyItem };
        var packs = Well(620, 190,
            Packs(out popup.gemGrid), Packs(out popup.skipGrid), Packs(out popup.staminaGrid),
            popup.nothing = Column(Near, Image("chest", 84), Text("nothing_for_sale", TextStyle.Small.Sized(24), width: 540, height: 36)));
        var window = Window(out var frame, "shop", 680, 420,
            Text(out popup.lbNotification, "", TextStyle.Body.Sized(28), width: 580, height: 48).At(0, 126),
            packs.At(0, -6),
            Button(out var ok, "ok", Tone.Green, 180).At(0, -148));
        popup.panel = frame.Closed();
        ok.Clicked.Add(popup.CloseWithButton);
        ok.Confirms();
        frame.Close.Clicked.Add(popup.CloseWithButton);
        return window.With(popup);
    }

    static SceneObject Packs(out Grid grid) =>
        new SceneObject("Packs").With(grid = new Grid { CellWidth = PackWidth, CellHeight = PackWidth, Pivot = new(0.5f) });

    [Template("UI/Popup/BuyTurn")]
    static SceneObject BuyTurn() => Turns(new ControlUiBuyTurn { popupType = PopupType.BuyTurn });

    [Template("UI/Popup/BuyTurnHaveAds")]
    static SceneObject BuyTurnHaveAds()
    {
        var popup = new ControlUiBuyTurnHaveAds { popupType = PopupType.BuyTurnHaveAds };
        var watch = Button(out popup.buttonWatch, Tone.Blue, 190, 64, Text(out popup.turnWatchVideo, "", TextStyle.Button, width: 160, height: 48));
        popup.buttonWatch.Clicked.Add(popup.BuyTurnByWatchVideo);
        return Turns(popup, watch);
    }

    static SceneObject Turns(ControlUiBuyTurn popup, params ReadOnlySpan<SceneObject> otherWays)
    {
        var number = Row(Apart,
            Step(out popup.buttonDec, "−"),
            Well(170, 84, Text(out popup.numberBuy, "", TextStyle.Clock.Sized(48), width: 150, height: 64)),
            Step(out popup.buttonInc, "+"));
        var buy = Button(out var pay, Tone.Purple, 220, 64, Beside(12, Text("buy", TextStyle.Button), Text(out popup.price, "", TextStyle.Button)));
        var window = Window(out var frame, "buy_turns", 520, 340,
            Text("how_many_turns", TextStyle.Body.Sized(24), width: 440, height: 34).At(0, 92),
            number.At(0, 18),
            Row(Apart, [.. otherWays, buy]).At(0, -100));
        popup.panel = frame.Closed();
        popup.buttonDec.Clicked.Add(popup.Dec);
        popup.buttonInc.Clicked.Add(popup.Inc);
        pay.Clicked.Add(popup.Buy);
        pay.Confirms();
        frame.Close.Clicked.Add(popup.CloseWithButton);
        return window.With(popup);
    }

    static SceneObject Step(out Button button, string sign)
    {
        var face = Text(out var label, "", TextStyle.BigButton.Sized(44));
        label.Text = sign;
        return Button(out button, Tone.Blue, StepSize, StepSize, face);
    }
}
