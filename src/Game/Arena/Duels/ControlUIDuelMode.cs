namespace Game;

/// <summary>Duels with anybody: those whom the player follows, others by their name, and how it stands between them.</summary>
public sealed partial class ControlUIDuelMode : AnimatorPanel
{
    public Toggle buttonFight = null!, buttonResult = null!;
    public SceneObject fightContent = null!, resultContent = null!;
    public Label notHaveFollower = null!, notFoundResult = null!;
    public ControlShowFriendList showFriendSearch = null!, showFriendFollower = null!, showFriendResult = null!;

    /// <summary>When the scores begin anew.</summary>
    public Label timeReset = null!;

    /// <summary>For testers, and for who looks after the server.</summary>
    public SceneObject buttonAdmin = null!;

    List<OpponentFightData> listFightFollower = [], listFightCurrent = [], listFightResult = [];

    /// <summary>The scores are there, or on their way.</summary>
    bool isGetResult;

    bool wasReset;

    /// <summary>The keys have no place yet.</summary>
    bool arrives;

    static UserDuelMode Duels => Hub.dataAccount!.duelMode;
    static ServerModuleFriend Server => ServerManager.Instance.ModuleFriend;

    protected override void OnCreated()
    {
        ResetSearch();
        ShowNobody("duel_whom");
        nameSearch.Changed.Add(this, ResetSearch);
        nameSearch.Entered.Add(this, Search);
        this.When(EventID.FollowFriend, GetFollowerData);
        this.When<string>(EventID.UnFollowFriend, UnFollowInView);
        this.When<string>(EventID.HideFriend, HideFriendOnView);
        SceneMainMenu.Instance.controlsTimes.RegisterOrAddCallBack(KeyCountTime.TimeResetFriend,
            new(TypeCountTime.Server_GMT_0, Today.Now, RemainingTimeReset, timeRepeatCall: 1),
            isCallInit: true, id: 0);
    }

    protected override void OnOpen()
    {
        buttonAdmin.On = Hub is { IsAdmin: true } or { isTest: true };
        FightTabOnClick();
        ShowAll();
        arrives = true;
        if (Duels.listFollower.Count == 0) Focus.GoTo(buttonSearch);
        GetFollowerData();
        if (nameSearch.Value == "") ShowNear();
    }

    void GetFollowerData()
    {
        if (Duels.listFollower.Count > 0) Server.GetListOpponentDataByListId(Duels.listFollower, GetFollowerCallBack);
    }

    void GetFollowerCallBack(ErrorCode code, List<OpponentFightData> opponents)
    {
        // He may have stopped to follow somebody since he asked.
        if (code == ErrorCode.Success) listFightFollower = opponents.FindAll(other => Duels.listFollower.Contains(other.df.id));
        ShowAll();
        if (arrives && showFriendFollower.First is { } first) Focus.GoTo(first);
        arrives = false;
        if (code == ErrorCode.Success) return;
        showFriendFollower.FillData(new List<OpponentFightData>());
        notHaveFollower.Text = UtilityGame.DisconnectServer;
    }

    void GetCurrentAllResult() => Server.GetCurrentFightData(GetCurrentCallBack);

    void GetCurrentCallBack(ErrorCode code, List<OpponentFightData> opponents)
    {
        if (code == ErrorCode.Success) listFightCurrent = opponents;
        else isGetResult = false;
        ShowAll();
        if (code != ErrorCode.Success && listFightResult.Count == 0) notFoundResult.Text = UtilityGame.DisconnectServer;
    }

    void ShowAll()
    {
        listFightResult = [.. listFightFollower.Concat(listFightCurrent).DistinctBy(other => other.df.id)];
        showFriendFollower.FillData(listFightFollower);
        showFriendResult.FillData(listFightResult);
        showFriendSearch.Refresh();
        notHaveFollower.Text = Duels.listFollower.Count == 0 ? Localize.Text("nobody_followed") : "";
        notFoundResult.Text = listFightResult.Count == 0 ? Localize.Text("no_duels_yet") : "";
    }

    public void FightTabOnClick() => ShowTab(isResult: false);

    public void ResultOnClick()
    {
        ShowTab(isResult: true);
        if (isGetResult) return;
        isGetResult = true;
        GetCurrentAllResult();
    }

    public void AdminOnClick() => Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.DuelModeAdmin);

    void ShowTab(bool isResult)
    {
        (buttonFight.Value, buttonResult.Value) = (!isResult, isResult);
        (fightContent.On, resultContent.On) = (!isResult, isResult);
    }

    /// <summary>A new week: all scores are empty.</summary>
    void RemainingTimeReset(TimeSpan remaining)
    {
        timeReset.Text = remaining > TimeSpan.Zero ? Localize.Text("remaining_reset", TimeText.Left(remaining)) : "";
        if (wasReset || remaining > TimeSpan.Zero) return;
        wasReset = true;
        if (isGetResult) GetCurrentAllResult();
        GetFollowerData();
    }

    void UnFollowInView(string id)
    {
        if (listFightFollower.Find(other => other.df.id == id) is { } left)
        {
            listFightFollower.Remove(left);
            listFightCurrent.Add(left);
        }
        ShowAll();
    }

    void HideFriendOnView(string id)
    {
        listFightFollower.RemoveAll(other => other.df.id == id);
        listFightCurrent.RemoveAll(other => other.df.id == id);
        ShowAll();
    }
}
