namespace Game;

/// <summary>A list of heroes, or a text when it is empty.</summary>
public sealed class ControlShowFriendList : Component
{
    public DravikWrapContentInfo wrapInfo = null!;

    readonly DravikWrap<FriendInfoRow> wrap = new();

    /// <summary>Heroes that were found by name have no score here.</summary>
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

    /// <summary>The first button of the list, if there is any.</summary>
    public Button? First => allData.Count == 0 ? null : wrapInfo.Object.Below<FriendInfoRow>()?.button;
}
