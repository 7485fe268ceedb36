/*
 * Fills the prize rows from the rank table, turned round, each time it is shown, and highlights
 * the hero's own rank.
 */
namespace Game;

/// <summary>What each rank brings at the end of a season, the highest first.</summary>
public sealed class ControlLadderPrize : Component
{
    public ControlUILadder ladder = null!;
    public LadderPrizeRow[] rows = [];

    protected override void OnShown()
    {
        var ranks = ObjectDataManager.Instance.rankladderData.listRankLadder;
        for (var row = 0; row < rows.Length; row++)
        {
            // With 10 ranks, row 0 shows index 9 and row 1 index 8. There must not be more rows
            // than ranks, or the index falls below 0.
            var rank = ranks.Count - 1 - row;
            rows[row].FillData(ranks[rank], isFocus: rank == ladder.MyRank);
        }
    }
}

public sealed class LadderPrizeRow : Component
{
    public SceneObject focusObj = null!;
    public Picture icon = null!, face = null!;
    public Label prizeRank = null!, prizeValue = null!;

    public void FillData(LadderRank data, bool isFocus)
    {
        focusObj.On = isFocus;
        face.Sprite = UtilityGame.GetSpriteHeroName(Hub.selectedHeroId);
        icon.Sprite = ControlUILadderReward.SpriteOf(data.id);
        prizeRank.Text = data.rankName;
        prizeValue.Text = $"+{data.rankReward}";
    }
}
