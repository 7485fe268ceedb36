namespace Content;

/// <summary>Green leads on, blue is neutral, red warns, and purple costs gems, so the keys don't begin there. A window has one green button.</summary>
public enum Tone { Green, Blue, Red, Purple }

public static partial class Kit
{
    const float ButtonHeight = 64, FaceLift = 4, FaceRim = 10;

    /// <summary>A green one is also pressed by Enter and the pad's main button.</summary>
    public static SceneObject Button(string key, Action? press, Tone tone = Tone.Blue, float width = 200, float height = ButtonHeight) =>
        Button(Text(key, TextStyle.Button, width: width - 28, height: height - 16), press, tone, width, height);

    /// <summary>The large button into a battle, or out of a celebration. With "" it has no icon.</summary>
    public static SceneObject BigButton(
        string key, string icon, Action? press, Tone tone = Tone.Green, float width = 262, float height = 92)
    {
        var caption = icon == ""
            ? Text(key, TextStyle.BigButton, width: width - 32, height: height - 24)
            : Beside(8, Image(icon, 66), Text(key, TextStyle.BigButton));
        return Button(caption, press, tone, width, height);
    }

    /// <summary>A button with a price, which the game writes.</summary>
    public static SceneObject PriceButton(out Label price, string key, string currency, Action? press,
        Tone tone = Tone.Purple, float width = 200, float height = ButtonHeight)
    {
        var caption = Beside(4, Text(key, TextStyle.Button), Image(currency, 32), Text(out price, "", TextStyle.Button).With(new Price()));
        return Button(caption, press, tone, width, height);
    }

    public static SceneObject IconButton(string icon, Action? press, Tone tone = Tone.Blue, float size = 62) =>
        Button(Image(icon, size * 0.6f), press, tone, size, size - 4);

    /// <summary>On to the next page, or back to the one before.</summary>
    public static SceneObject PageButton(Action press, bool back = false)
    {
        var chevron = Image("chevron", 34);
        if (back) chevron.Scale = new(-1, 1, 1);
        return Button(chevron, press, width: 56, height: 60);
    }

    /// <summary>Any face on a coloured button.</summary>
    public static SceneObject Button(SceneObject face, Action? press, Tone tone = Tone.Blue, float width = 200, float height = ButtonHeight)
    {
        var sprite = "button_" + tone.ToString().ToLowerInvariant();
        var shine = Sheet("shine", width, height);
        shine.On = false;
        face.Place += new Vector3(0, FaceLift, 0);
        if (face.Get<Line>() is { Down: false } line) line.Most = width - 2 * FaceRim;
        var picture = new Picture { Sprite = sprite, Width = width, Height = height };
        var button = new Button
        {
            Picture = picture, NormalSprite = sprite, PressedSprite = sprite + "_pressed", DisabledSprite = sprite + "_disabled",
            Face = face, HoverLook = shine,
        };
        var piece = Pressed(new SceneObject("Button", shine, face).With(picture), button, press);
        if (tone == Tone.Green) piece.Confirms();
        return tone == Tone.Purple ? piece.Costs() : piece;
    }

    /// <summary>A picture that can be pressed, and shrinks while it is.</summary>
    public static SceneObject Tappable(SceneObject piece, Action? press) =>
        Pressed(piece, new Button { Picture = piece.Get<Picture>(), PressTarget = piece }, press);

    static SceneObject Pressed(SceneObject piece, Button button, Action? press)
    {
        if (press != null) button.Clicked.Add(press);
        return piece.With(new TapArea(), button, new PlayAudioOnClickButton());
    }

    /// <summary>Nothing is heard of it while it is off.</summary>
    public static SceneObject SilentOff(this SceneObject button)
    {
        button.Get<PlayAudioOnClickButton>()!.isSilentOff = true;
        return button;
    }

    /// <summary>Enter and the pad's main button press it.</summary>
    public static SceneObject Confirms(this SceneObject button) => button.ByKey(Controls.Confirm);

    /// <summary>The button costs something, even if only money: the keys don't stay on it.</summary>
    public static SceneObject Costs(this SceneObject button)
    {
        button.Get<TapArea>()!.Costs = true;
        return button;
    }

    /// <summary>A key or pad button presses it, wherever the player is in the window.</summary>
    public static SceneObject ByKey(this SceneObject button, string control)
    {
        button.Get<TapArea>()!.Control = control;
        return button;
    }

    /// <summary>Stores a component of the piece: `Button("+", popup.Inc).Into(out popup.buttonInc)`.</summary>
    public static SceneObject Into<T>(this SceneObject piece, out T part) where T : Component
    {
        part = piece.Get<T>() ?? throw new ArgumentException($"{piece} has no {typeof(T).Name}.");
        return piece;
    }

    public static SceneObject CloseButton(Action? press) => Round("close", press);

    /// <summary>It stands close behind a number, which a usual frame of the keys would cover.</summary>
    public static SceneObject AddButton(Action? press)
    {
        const float room = 4;
        var button = Round("add", press);
        var area = button.Get<TapArea>()!;
        area.RoomAbove = area.RoomBelow = area.RoomBeside = room;
        return button;
    }

    static SceneObject Round(string sprite, Action? press)
    {
        var piece = Tappable(Image(sprite), press).Into(out Button button);
        var shine = Image("shine_round", SizeOf(piece).X);
        shine.On = false;
        piece.Add(shine);
        button.HoverLook = shine;
        return piece;
    }

    /// <summary>Puts parts side by side whose texts change.</summary>
    public static SceneObject Beside(float gap, params ReadOnlySpan<SceneObject> parts) =>
        new SceneObject("Line", parts).With(new Widget(), new Line { Gap = gap });

    /// <summary>Puts parts below each other whose texts change.</summary>
    public static SceneObject Below(float gap, params ReadOnlySpan<SceneObject> parts) =>
        new SceneObject("Lines", parts).With(new Widget(), new Line { Down = true, Gap = gap });
}
