namespace Game;

/// <summary>One of the best, and his time.</summary>
public sealed class TopRankView : Component
{
    static readonly Colour Own = Colour.Of(0xffd95e);

    public Label nameUser = null!, point1 = null!;

    public void Show(RankMapData? user, bool isOwn = false)
    {
        Object.On = user != null;
        if (user == null) return;
        nameUser.Text = user.Name;
        nameUser.Colour = isOwn ? Own : Colour.White;
        point1.Text = UtilityGame.BestTime(user.Point);
    }
}
