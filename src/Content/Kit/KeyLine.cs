using static Content.Kit;

namespace Content;

/// <summary>The line that says what the keys do in a window. It comes with the first key or pad button, and goes with the mouse.</summary>
public class KeyLine : Component
{
    public const string Tabs = "keys_tab", Back = "keys_back", Road = "keys_road";

    const float Gap = 7, Between = 20, Size = 0.875f;
    const int LookEvery = 12;

    public Focus focus = null!;
    public SceneObject line = null!, confirm = null!, tabs = null!, leave = null!;
    public Localize back = null!, next = null!;

    /// <summary>The button that Escape presses. While it is hidden, Escape does nothing.</summary>
    public SceneObject? exit;

    /// <summary>The caption of the button that Enter presses. An amount doesn't count as a caption.</summary>
    public Label action = null!;

    /// <summary>The window, and whether Escape leads from it to the road, unless it was opened over another one.</summary>
    MainMenuBasePanel? window;
    bool isBesideRoad;

    TapArea? told;
    Label? caption;
    bool hasTold;

    public static SceneObject Build(Focus focus)
    {
        var keys = new KeyLine { focus = focus };
        keys.confirm = Entry(Text(out keys.action, "", TextStyle.Caption), KeyCap.Of(Controls.Confirm, "Enter"));
        keys.tabs = Entry(Caption(Tabs, out keys.next), KeyCap.Of(Controls.Previous, "Q"), KeyCap.Of(Controls.Next, "E"));
        keys.leave = Entry(Caption(Back, out keys.back), KeyCap.Of(Controls.Back, "Esc", onPad: Controls.Leave));
        keys.line = Beside(Between, keys.confirm, keys.tabs, keys.leave);
        keys.line.Get<Widget>()!.Pivot = new(1, 0.5f);
        (keys.line.On, keys.line.Scale) = (false, new(Size));
        return new SceneObject("Keys", keys.line).With(keys).AtScreen(1, 0, -24, 24);
    }

    static SceneObject Caption(string key, out Localize text)
    {
        var caption = Text(key, TextStyle.Caption);
        text = caption.Get<Localize>()!;
        return caption;
    }

    static SceneObject Entry(SceneObject text, params ReadOnlySpan<SceneObject> caps) => Beside(Gap, [.. caps, text]);

    protected override void OnCreated()
    {
        (window, isBesideRoad) = (Object.Above<MainMenuBasePanel>(hidden: true), back.localizationKey == Road);
    }

    protected override void OnFrameLate(float dt)
    {
        if (isBesideRoad && window != null) back.localizationKey = window.originPanelType == TypeWindowInMainMenu.None ? Road : Back;
        // A lesson that asks for a button shows its own keys, and no others do anything.
        var isOn = focus is { Leads: true, Rests: false } && Controls.Device is Device.Keys or Device.Pad
            && TutorialUiManager.Instance is not { locker.On: true };
        leave.On = exit is not { On: false } && window is not { CanClose: false };
        if (!isOn)
        {
            line.On = false;
            return;
        }
        var pressed = focus.Pressed;
        if (pressed?.Get<Button>() is { On: false }) pressed = null;
        if (!hasTold || pressed != told)
        {
            (told, hasTold) = (pressed, true);
            // What stands in a text box isn't what the key does, nor is how far a jewel has grown.
            var typed = told?.Get<TextBox>()?.Label ?? told?.Get<ItemInventoryUI>()?.txtCount;
            caption = told?.Object.AllBelow<Label>()
                .Find(label => label != typed && label.Text != "" && label.Object.Above<KeyCap>() == null && (label.Get<Price>() != null || !long.TryParse(label.Text, out _)));
            tabs.On = TurnsPages;
        }
        // Not while a closing window still lies over the tabs.
        else if (Clock.Frame % LookEvery == 0) tabs.On = TurnsPages;
        // The caption of the same button may change.
        if (action.Text != Said) action.Text = Said;
        confirm.On = action.Text != "";
        // It is laid out as it appears, so its words come first.
        line.On = true;
    }

    /// <summary>On a keyboard a text box takes the letters.</summary>
    bool TurnsPages => focus.HasTabs && (Controls.Device == Device.Pad || Application.Current.Input.Reader == null);

    /// <summary>For a button with only a price, this says "buy".</summary>
    string Said => caption?.Get<Price>() != null ? Localize.Text("buy") : caption?.Text ?? "";
}
