/// <summary>Where the keys are, and what they do.</summary>
static class FocusLooks
{
    /// <summary>
    /// The keys are tapped in this order, up and then right, and the picture shows where the focus
    /// ends.
    /// </summary>
    [Look("focus")]
    static Headless Focus() => Steered(popups => popups.OpenBuyTurn(new(new(TypeResourcesValue.Soul, 50), 1, 9, static _ => { }, "look", static () => { })), Controls.Up, Controls.Right);

    [Look("focus-question")]
    static Headless Question() => Steered(popups => popups.OpenNotification("Leave the road for today?", () => { }), Controls.Left);

    /// <summary>
    /// Opens a popup over the loading scene, which is enough for it and spares the menu. Each key
    /// gets 20 frames to take effect before the next, so that no tap is lost in the movement of the
    /// one before.
    /// </summary>
    static Headless Steered(Action<PopupManager> open, params string[] keys)
    {
        var game = Headless.Start(1, [.. Content.GameContent.Sources]);
        game.Load(nameof(NameScene.loadingMenu));
        game.Frames(140);
        open(PopupManager.Instance);
        game.Frames(40);
        foreach (var key in keys)
        {
            Controls.Tap(key);
            game.Frames(20);
        }
        return game;
    }
}
