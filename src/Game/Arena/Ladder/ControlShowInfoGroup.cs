/*
 * Lists the group's heroes when it is shown, marks the beaten and the chosen one, and builds the
 * player's line from his present hero and the group's `pdt`.
 */
namespace Game;

/// <summary>All heroes of the player's group in this season, and his own line below them.</summary>
public sealed class ControlShowInfoGroup : Component
{
    public ControlUILadder ladder = null!;
    public RowList list = null!;
    public LadderInfoRow own = null!;

    protected override void OnShown()
    {
        var (group, hero) = (ladder.AllGroupDataLadder, Hub.currentDataPlayer!);
        list.Fill = (row, _, entry) =>
        {
            var member = group.ldtu[-entry];
            row.Get<LadderInfoRow>()!.FillData(member, group.ldid.Contains(member.dtl.id), -entry == ladder.Chosen, -entry);
        };
        list.Range(1 - group.ldtu.Count, 0);
        list.Reload();
        list.GoTo(ladder.Chosen);
        var snapshot = new DataPlayerInGamePlay { n = hero.Name, l = hero.Level, po = Hub.GetBattlePoint() };
        own.FillData(new() { dt = snapshot, dtl = group.pdt }, isDefeat: false, isSelect: true, 0);
        // Looks through the rows that exist by now, so it has to come after the list is filled;
        // when none is selected the focus stays.
        if (list.Object.Children.FirstOrDefault(static row => row.Get<LadderInfoRow>() is { IsSelected: true }) is { } chosen)
            Focus.GoTo(chosen.Get<Button>()!);
    }
}
