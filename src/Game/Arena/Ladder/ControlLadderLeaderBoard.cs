/*
 * Loads three boards in one request each time it is shown, hides the content until the answer is
 * in, and then switches between them without asking again. `FillData` stores the boards and opens
 * the power tab; `ChangeTab` fills the list and the player's own line from the chosen board.
 * `ChangeTab` must not run before `FillData`, because the boards are null until then.
 */
namespace Game;

/// <summary>
/// The numbers matter: `ChangeTab` lights the toggle whose index equals the tab's value, so a new
/// order here needs the same order of buttons.
/// </summary>
public enum LeaderBoardTab { BattlePointChange, Win, BattlePoint }

/// <summary>The boards of the ladder: the highest power, the most wins, and the most power gained.</summary>
public sealed class ControlLadderLeaderBoard : Component
{
    const string Nothing = "...";

    public ControlUILadder ladder = null!;
    public SceneObject waitingObj = null!, objectContent = null!;
    public RowList list = null!;

    /// <summary>In the order of `LeaderBoardTab`.</summary>
    public Toggle[] allButtonTab = [];

    /// <summary>The player's own line.</summary>
    public LadderLeaderBoardRow own = null!;

    DataLeaderBoardTabResult? allGroupDataLadder;
    LeaderBoardTab currentTab;

    DataLeaderBoardTab CurrentData => currentTab switch
    {
        LeaderBoardTab.BattlePoint => allGroupDataLadder!.bpl,
        LeaderBoardTab.Win => allGroupDataLadder!.wll,
        _ => allGroupDataLadder!.bpcl,
    };

    protected override void OnShown()
    {
        waitingObj.On = true;
        objectContent.On = false;
        ServerManager.Instance.ModuleLadder.GetLeaderBoardLadder((code, board) =>
        {
            // An answer that comes after the board was hidden is dropped; otherwise a failure
            // would open its notice over another screen.
            if (!Shown) return;
            if (code == Answer.Good && board != null) FillData(board);
            else
            {
                ladder.OpenMain();
                PopupManager.Instance.OpenNotification(UtilityGame.NotiCantOpenLeaderboard);
            }
        });
    }

    void FillData(DataLeaderBoardTabResult board)
    {
        allGroupDataLadder = board;
        waitingObj.On = false;
        objectContent.On = true;
        ChangeTabBattlePoint();
    }

    public void ChangeTabBattlePoint() => ChangeTab(LeaderBoardTab.BattlePoint);
    public void ChangeTabWinBattle() => ChangeTab(LeaderBoardTab.Win);
    public void ChangeTabBattlePointChange() => ChangeTab(LeaderBoardTab.BattlePointChange);

    void ChangeTab(LeaderBoardTab tab)
    {
        currentTab = tab;
        for (var i = 0; i < allButtonTab.Length; i++) allButtonTab[i].Value = i == (int)tab;
        var entries = CurrentData.dt;
        // The server may have the player's older name.
        if (Array.Find(entries, IsOwn) is { } line) line.na = Hub.currentDataPlayer!.namePVP;
        // Entries run from 1 - length up to 0, and the sign is turned back for the array: with 3
        // heroes, entry 0 is the first and entry -2 the third.
        list.Fill = (row, _, entry) =>
            row.Get<LadderLeaderBoardRow>()!.FillData(entries[-entry], Place(-entry), tab, IsOwn(entries[-entry]));
        list.Range(1 - entries.Length, 0);
        list.ToStart();
        list.Reload();
        FillPlayerData();
    }

    static bool IsOwn(LadderDataJsonLadder entry) => entry.id == Hub.currentDataPlayer!.GetPVPId();

    void FillPlayerData()
    {
        var (hero, standing) = (Hub.currentDataPlayer!, ladder.Standing);
        // A hero outside the list gets a line made from his own standing, so his figures are there
        // even when his place is an estimate or missing.
        var line = Array.Find(CurrentData.dt, IsOwn) ?? new()
        {
            na = hero.namePVP, lv = hero.Level, rk = standing.rk, tw = standing.tw, poh = standing.poh, poch = standing.poch,
        };
        own.FillData(line, PlaceOf(standing, CurrentData, currentTab) is { } place ? Place(place) : Nothing, currentTab, isOwn: true);
    }

    /// <summary>The place in the list, from 0. Behind its end the place tells how much the player lacks. Nothing when he has none.</summary>
    public static int? PlaceOf(DataLadderOfPlayer player, DataLeaderBoardTab board, LeaderBoardTab tab)
    {
        const int below = 50, aRank = 10000, mostRanks = 30;
        var index = Array.FindIndex(board.dt, entry => entry.id == player.id);
        if (index >= 0) return index;
        var lacks = LadderLeaderBoardRow.PointOf(board.dtl, tab) - tab switch
        {
            LeaderBoardTab.BattlePoint => player.poh,
            LeaderBoardTab.Win => player.tw,
            _ => player.poch,
        };
        // Each point lacking counts as one place: 70 in `dtl` against the player's 20 gives 50 +
        // 50 = 100, which `Place` shows as 101.
        if (tab == LeaderBoardTab.BattlePointChange) return lacks > 0 ? lacks + below : null;
        var ranks = Math.Min(board.dtl.rk - player.rk, mostRanks);
        // Two ranks and 25000 points behind give 2 * 10000 + 2 + 50 = 20052. One rank alone
        // already passes 10000, so `Place` shows 10K+. A hero whose rank isn't below that of `dtl`
        // gets no place.
        return ranks > 0 ? ranks * aRank + Math.Max(0, lacks / aRank) + below : null;
    }

    /// <summary>
    /// Index 0 reads 1 and index 1233 reads 1K+, since the division drops the rest.
    /// </summary>
    public static string Place(int index) => (index + 1) switch
    {
        > 10000 => "10K+",
        >= 1000 and var place => $"{place / 1000}K+",
        var place => $"{place}",
    };
}

public sealed class LadderLeaderBoardRow : Component
{
    public SceneObject focusObj = null!;
    public Label rankNumber = null!, rank = null!, nameUser = null!, level = null!, point = null!;
    public TesterNote note = null!;

    public void FillData(LadderDataJsonLadder data, string place, LeaderBoardTab tab, bool isOwn)
    {
        focusObj.On = isOwn;
        note.Know(data.na, data.id);
        rankNumber.Text = place;
        rank.Text = ObjectDataManager.Instance.rankladderData.GetLadderRankByRank(data.rk).rankName;
        nameUser.Text = data.na;
        level.Text = NumberText.Level(data.lv);
        point.Text = UtilityGame.ConvertKMT(PointOf(data, tab));
    }

    public static int PointOf(LadderDataJsonLadder data, LeaderBoardTab tab) => tab switch
    {
        LeaderBoardTab.BattlePoint => data.poh,
        LeaderBoardTab.Win => data.tw,
        _ => data.poch,
    };
}
