namespace Game;

/// <summary>One of the best, and his time.</summary>
public sealed class TopRankView : Component
{
    static readonly Colour Own = Colour.Of(0xffd95e);

    public Label nameUser = null!, point1 = null!;

    /// <summary>A second result, and the level, where there is one.</summary>
    public Label? point2, level;

    public TesterNote note = null!;

    public void Show(RankMapData? user, bool isOwn = false)
    {
        note.Know(user?.Name ?? "", user?.UserId ?? "");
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
        note.Know(user?.Name ?? "", user?.UserId ?? "");
        nameUser.Text = user?.Name ?? "...";
        point1.Text = user == null ? "" : RankHelper.RoundOfTrick(user.Point);
        point2!.Text = user == null ? "" : RankHelper.TimeOfTrick(user.Point);
    }
}
