namespace Game;

/// <summary>Keeps the right bar short: what doesn't fit lies in the satchel, which shows all of it.</summary>
public sealed class FeatureShelf : Component
{
    const int Places = 6;

    /// <summary>All features. The first `lasting` ones keep their places in the bar; after them comes what ends soonest.</summary>
    public List<ButtonWithNotification> features = [];
    public int lasting;

    public SceneObject bar = null!;

    /// <summary>Holds what has no place in the bar.</summary>
    public SceneObject stowed = null!;

    public ButtonWithNotification satchel = null!;

    /// <summary>How many features lie in the satchel.</summary>
    public Label count = null!;

    readonly List<ButtonWithNotification> inside = [];

    public void LayOut()
    {
        var shown = features.FindAll(static feature => feature.Object.On);
        var full = shown.Count > Places;
        if (full) shown = [.. shown.OrderBy(Remaining)];
        var room = full ? Places - 1 : Places;
        inside.Clear();
        inside.AddRange(shown.Skip(room));
        foreach (var feature in shown) feature.Object.MoveTo(inside.Contains(feature) ? stowed : bar, keepPlace: false);
        satchel.Object.On = full;
        satchel.Object.ToFront();
        count.Text = Localize.Text("satchel_more", inside.Count);
        bar.On = shown.Count > 0;
    }

    TimeSpan Remaining(ButtonWithNotification feature) =>
        features.IndexOf(feature) < lasting ? TimeSpan.MinValue
        : feature is ButtonWithNotificationAndTime timed ? timed.Remaining
        : TimeSpan.MaxValue;

    /// <summary>The satchel's dot stands for all inside.</summary>
    protected override void OnFrameLate(float dt)
    {
        var news = false;
        for (var i = 0; i < inside.Count; i++) news |= inside[i].notification.On;
        satchel.notification.On = news;
    }
}
