/*
 * Fills one panel with the figures of a finished battle and passes its buttons on to the battle
 * manager. Both SetValueDialog overloads go through SetValues, then add what only they are given:
 * the second experience figure, or souls and rounds. Stars, revive words and revive buttons are
 * set by calls of their own. Values go straight into labels and objects, so whatever a call
 * doesn't set stays as it was.
 */
namespace Game;

/// <summary>All of a result, and the words of a revive, on a single panel. For scenes that have no result screen of their own.</summary>
public sealed class ControlUIDialogWinLose : BattleWindow
{
    const float UntilShare = 1;

    public Label txtLable = null!, txtMessage = null!, txtLevel = null!, txtEventCoin = null!, txtReviveVideo = null!;

    /// <summary>Of this battle, and beside it the best, or what the stage itself pays.</summary>
    public Label txtTime = null!, txtTimeB = null!, txtRound = null!, txtRoundB = null!;
    public Label txtGold = null!, txtGoldB = null!, txtSoul = null!, txtSoulB = null!, txtEXP = null!, txtEXPB = null!;

    public Bar silderEXP = null!;
    public SceneObject star1 = null!, star2 = null!, star3 = null!, canRevive = null!, canNotRevive = null!;
    public Button btnVideoRevive = null!, btnGemRevive = null!;
    public SceneObject? shareFacebookObj;

    static ManagerModeBase Battle => ManagerModeBase.Instance;
    /// <summary>
    /// The row is looked up anew at each use. Here it only tells which symbol stands in the revive
    /// message; the amount comes from the caller.
    /// </summary>
    static CSVDataRevivePrice Price => ObjectDataManager.Instance.GetDataRevive(MapLevelManager.Instance.GetLevelMap());

    protected override void OnCreated() =>
        txtReviveVideo.Text = Localize.Text("watch_video_to_reborn", UtilityGame.EventVideoSymbol);

    /// <summary>After a fight between heroes there is nothing to show: it leads to the menu at once.</summary>
    public void SetValueDialog(
        int timeOver, int bestTimeOver, long vGold, long vGoldB, long vExp, long vExpB, int lvP, float expP, int eventCoin)
    {
        // Leaves before any label is written. The overload for a run has no such branch and fills
        // the panel in each mode.
        if (ModeManager.Instance.IsFightingMode)
        {
            SceneController.Instance.LoadScence(NameScene.mainMenu, true);
            return;
        }
        SetValues(timeOver, bestTimeOver, vGold, vGoldB, vExp, lvP, expP, eventCoin);
        txtEXPB.Text = More(vExpB);
    }

    /// <summary>The same for a run.</summary>
    public void SetValueDialog(
        int timeOver, int bestTimeOver, long vGold, long vGoldB, int vSoul, int vSoulB, long vExp, int lvP, float expP, int eventCoin,
        int round, int bestRound)
    {
        SetValues(timeOver, bestTimeOver, vGold, vGoldB, vExp, lvP, expP, eventCoin);
        txtSoul.Text = More(vSoul);
        txtSoulB.Text = More(vSoulB);
        txtRound.Text = $"{round}";
        txtRoundB.Text = $"{bestRound}";
    }

    void SetValues(int time, int bestTime, long gold, long goldB, long exp, int level, float share, int eventCoin)
    {
        txtTime.Text = TimeText.Short(time);
        txtTimeB.Text = TimeText.Short(bestTime);
        txtGold.Text = More(gold);
        txtGoldB.Text = More(goldB);
        txtEXP.Text = More(exp);
        txtLevel.Text = $"{level}";
        txtEventCoin.Text = $"{eventCoin}";
        silderEXP.Value = share;
    }

    static string More(long amount) => $"+{UtilityGame.ConvertKMT(amount)}";

    public void SetValueIsWin(int numStar)
    {
        // A count outside 1 to 3 changes nothing, not even stars that are already lit. Within it
        // all three are set: 2 lights the first two and puts out the third.
        if (numStar is < 1 or > 3) return;
        star1.On = true;
        star2.On = numStar >= 2;
        star3.On = numStar == 3;
    }

    public void SetValueIsTimeOver(int value)
    {
        txtLable.Text = UtilityGame.TitleTimeOver;
        var seconds = ObjectDataManager.Instance.dataReviveValue.timeOverTimeRevive;
        // The message takes its parts in this order: the caller's amount, the symbol from the
        // stage's price row, and the seconds from the revive table. The game-over message has no
        // seconds.
        txtMessage.Text = UtilityGame.Format(UtilityGame.ReviveTimeOver, value, UtilityGame.GetSymbolItem(Price.valueTimeOver), seconds);
    }

    public void SetValueIsGameOver(int value)
    {
        txtLable.Text = UtilityGame.TitleGameOver;
        txtMessage.Text = UtilityGame.Format(UtilityGame.ReviveGameOver, value, UtilityGame.GetSymbolItem(Price.valueGameOver));
    }

    public void SetCanRevive(bool canReviveGem, bool canReviveVideo)
    {
        canRevive.On = canReviveGem || canReviveVideo;
        // Taken from the line above, so the two objects are opposites. With only a video allowed,
        // canRevive is on, canNotRevive off, and of the buttons just the video one is on.
        canNotRevive.On = !canRevive.On;
        (btnGemRevive.On, btnVideoRevive.On) = (canReviveGem, canReviveVideo);
    }

    public void OnClickRevive() => Battle.RevivePlayer();
    public void OnClickReviveVideo() => Battle.ReviveVideo();
    public void OnClickReplayButton() => Battle.ReplayGame();
    /// <summary>
    /// Only a ManagerPVEMode can lead on to the next map; in other modes the press does nothing.
    /// </summary>
    public void OnClickNextButton() => (Battle as ManagerPVEMode)?.NextToMap();
    public void OpenAccessories() => Battle.LeaveFor(TypeEventScene.OpenAccessories);
    public void OpenUpdateChar() => Battle.LeaveFor(TypeEventScene.OpenUpdateChar);
    public void OpenUpdateSkill() => Battle.LeaveFor(TypeEventScene.OpenUpgradeSkill);

    /// <summary>
    /// An iterator: calling it does nothing until it is run as a routine. The share object then
    /// comes on after one real second, and a scene that has none is passed over.
    /// </summary>
    public IEnumerator<Wait> ShowButtonShareFacebook()
    {
        yield return Wait.RealSeconds(UntilShare);
        shareFacebookObj?.On = true;
    }
}
