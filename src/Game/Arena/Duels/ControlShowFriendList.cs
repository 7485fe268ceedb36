namespace Game;

/// <summary>Heroes below each other, and a word when there are none.</summary>
public sealed class ControlShowFriendList : Component
{
    public DravikWrapContentInfo wrapInfo = null!;

    readonly DravikWrap<FriendInfoRow> wrap = new();

    /// <summary>Who is only looked for has no score yet.</summary>
    List<(DataPlayerInGamePlay Hero, OpponentFightScore? Score)> allData = [];

    protected override void OnCreated()
    {
        wrap.onInitializeItem = (row, _, entry) =>
        {
            var (hero, score) = allData.ElementAtOrDefault(-entry);
            row.SetInfo(hero, score);
        };
        Fill([]);
    }

    public void FillData(List<DataPlayerInGamePlay> found) => Fill(found.ConvertAll(hero => (hero, default(OpponentFightScore))));

    public void FillData(List<OpponentFightData> known) => Fill(known.ConvertAll(other => (other.df, (OpponentFightScore?)other.sc)));

    void Fill(List<(DataPlayerInGamePlay, OpponentFightScore?)> data)
    {
        allData = data;
        wrapInfo.minIndex = 1 - Math.Max(1, data.Count);
        wrap.StartWrap(wrapInfo);
    }

    public void Refresh() => wrap.ReloadContent();
    public void ResetScroll() => wrap.ResetScroll();

    /// <summary>Where the keys begin, if there is anybody.</summary>
    public Button? First => allData.Count == 0 ? null : wrapInfo.Object.Below<FriendInfoRow>()?.button;
}
