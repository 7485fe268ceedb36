namespace Game;

/// <summary>One of the best, and his time.</summary>
public sealed class TopRankView : Component
{
    static readonly Colour Own = Colour.Of(0xffd95e);

    public Label nameUser = null!, point1 = null!;

    /// <summary>A second result, and the level, where there is one.</summary>
    public Label? point2, level;

    /// <summary>Only testers can press it.</summary>
    public TapArea area = null!;

    RankMapData? user;

    protected override void OnCreated() => area.Tapped.Add(Tell);

    void Tell() => TesterNote.Tell(user!.Name, user.UserId);

    void Know(RankMapData? user) => area.On = (this.user = user) != null && Hub.isTest;

    public void Show(RankMapData? user, bool isOwn = false)
    {
        Know(user);
        Object.On = user != null;
        if (user == null) return;
        nameUser.Text = user.Name;
        nameUser.Colour = isOwn ? Own : Colour.White;
        point1.Text = TimeText.Best(user.Point);
        level?.Text = NumberText.Level(user.Level);
    }

    /// <summary>Round and time. A place that nobody has taken shows dots.</summary>
    public void ShowTrick(RankMapData? user)
    {
        Know(user);
        nameUser.Text = user?.Name ?? "...";
        point1.Text = user == null ? "" : RankHelper.RoundOfTrick(user.Point);
        point2!.Text = user == null ? "" : RankHelper.TimeOfTrick(user.Point);
    }
}
