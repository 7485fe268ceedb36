/// <summary>A player at a window: presses what he reads, or leads the keys there.</summary>
static class AtWindows
{
    const double Appears = 0.5;

    /// <summary>Taps the button with this caption, once its window is all there. Windows lie before all else.</summary>
    public static void Press(this Headless game, string caption)
    {
        game.Run(Appears);
        var button = Scenes.FindAll<Label>().Where(label => label.Text == caption).Select(label => label.Object.Above<Button>())
            .OfType<Button>().OrderByDescending(static button => IsInWindow(button.Object)).FirstOrDefault();
        Assert.True(button != null, $"No button says \"{caption}\". The window says: {Says()}");
        var hit = TapArea.Under(button.Get<Widget>()!.Middle).FirstOrDefault();
        Assert.True(hit == button.Get<TapArea>(), $"\"{caption}\" is out of reach: a tap there hits {(hit == null ? "nothing" : Way(hit.Object))}.");
        game.Tap(button.Get<Widget>()!);
    }

    /// <summary>The menu behind it can appear and vanish, too.</summary>
    static bool IsInWindow(SceneObject piece) => piece.Above<Focus>()?.Get<Reveal>() != null;

    static string Way(SceneObject hit) => hit.Parent == null ? hit.Name : $"{Way(hit.Parent)}/{hit.Name}";

    /// <summary>It often tells why: a bag is full, the pocket money is short.</summary>
    static string Says() => string.Join(" | ", Scenes.FindAll<Label>()
        .Where(static label => label.Text != "" && label.Object.Shown && IsInWindow(label.Object)).Select(static label => label.Text));

    /// <summary>What has no place in the bar.</summary>
    public static void PressInSatchel(this Headless game, string caption)
    {
        SceneMainMenu.Instance.controlsUI.controlPanelRight.OpenSatchel();
        game.Press(caption);
    }

    /// <summary>Waits for a window that has opened by itself: it takes no keys at first.</summary>
    public static void AwaitKeys(this Headless game) => game.RunUntil(static () => Focus.Leading is not { Rests: true }, 2);

    /// <summary>&lt; &gt; ^ v lead, ! presses, x goes back; other words are names of controls.</summary>
    public static void Keys(this Headless game, string keys)
    {
        game.Run(Appears);
        game.AwaitKeys();
        foreach (var key in keys.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            Controls.Tap(key switch
            {
                "<" => Controls.Left, ">" => Controls.Right, "^" => Controls.Up, "v" => Controls.Down, "!" => Controls.Confirm, "x" => Controls.Back, _ => key,
            });
            game.Frames(2);
        }
    }
}
