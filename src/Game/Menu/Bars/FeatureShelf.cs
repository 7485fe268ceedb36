namespace Game;

/// <summary>Keeps the right bar short: what doesn't fit lies in the satchel, which shows all of it.</summary>
public sealed class FeatureShelf : Component
{
    const int Places = 6, First = 3;

    /// <summary>All there may be. The first that are shown keep their places in the bar, then comes what ends soonest.</summary>
    public List<ButtonWithNotification> features = [];

    public SceneObject bar = null!;

    /// <summary>Holds what has no place in the bar.</summary>
    public SceneObject stowed = null!;

    public ButtonWithNotification satchel = null!;

    /// <summary>How many more lie in it.</summary>
    public Label count = null!;

    readonly List<ButtonWithNotification> inside = [];

    public void LayOut()
    {
        var shown = features.FindAll(static feature => feature.Object.On);
        var full = shown.Count > Places;
        if (full)
            shown =
            [
                .. shown.Take(First),
                .. shown.Skip(First).OrderBy(static feature => (feature as ButtonWithNotificationAndTime)?.Remaining ?? TimeSpan.MaxValue),
            ];
        var room = full ? Places - 1 : Places;
        inside.Clear();
        inside.AddRange(shown.Skip(room));
        foreach (var feature in shown) feature.Object.MoveTo(inside.Contains(feature) ? stowed : bar, keepPlace: false);
        satchel.Object.On = full;
        satchel.Object.ToFront();
        count.Text = $"+{inside.Count}";
        bar.On = shown.Count > 0;
    }

    /// <summary>The satchel's dot stands for all inside.</summary>
    protected override void OnFrameLate(float dt)
    {
        var news = false;
        for (var i = 0; i < inside.Count; i++) news |= inside[i].notification.On;
        satchel.notification.On = news;
    }
}
