/*
 * Keeps the followed heroes and the current scores as two lists from the server, and ShowAll
 * rebuilds what is visible from them. Opening the window asks for the followed heroes; the current
 * scores are asked for when the result tab is pressed. Events about following, unfollowing and
 * hiding change the lists, and a countdown asks anew when it runs out. ShowAll also writes the
 * texts for empty lists, so a callback has to write its connection error after calling it.
 */
namespace Game;

/// <summary>Duels with other players' heroes: those whom the player follows, others by name, and the scores.</summary>
public sealed partial class ControlUIDuelMode : AnimatorPanel
{
    public Toggle buttonFight = null!, buttonResult = null!;
    public SceneObject fightContent = null!, resultContent = null!;
    public Label notHaveFollower = null!, notFoundResult = null!;
    public ControlShowFriendList showFriendSearch = null!, showFriendFollower = null!, showFriendResult = null!;

    /// <summary>Says when the scores begin anew.</summary>
    public Label timeReset = null!;

    /// <summary>Shown to testers, and to whoever runs the server.</summary>
    public SceneObject buttonAdmin = null!;

    /// <summary>
    /// The last list is derived: ShowAll joins the first two into it, so a change made only there
    /// would be lost.
    /// </summary>
    List<OpponentFightData> listFightFollower = [], listFightCurrent = [], listFightResult = [];

    /// <summary>The scores were asked for.</summary>
    bool isGetResult;

    /// <summary>
    /// The countdown may call again after it has reached zero; this lets its end start the requests
    /// only once.
    /// </summary>
    bool wasReset;

    /// <summary>The window was just opened, so the keys still need a place.</summary>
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
        // Shows the lists kept from an earlier opening until new answers arrive.
        ShowAll();
        arrives = true;
        // With nobody followed, no follower answer will come to place the focus, so it goes to the
        // search button now. ShowNear may then move it to the first hero it lists.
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
        // The player may have stopped following somebody since the question.
        if (code == ErrorCode.Success) listFightFollower = opponents.FindAll(other => Duels.listFollower.Contains(other.df.id));
        // Has to come before the failure text below, as it overwrites notHaveFollower.
        ShowAll();
        // Only the first answer after opening moves the focus; later ones, such as after following
        // somebody, leave it where the player has it.
        if (arrives && showFriendFollower.First is { } first) Focus.GoTo(first);
        arrives = false;
        if (code == ErrorCode.Success) return;
        // Empties only the view. listFightFollower keeps its heroes, and the next ShowAll brings
        // them back.
        showFriendFollower.FillData(new List<OpponentFightData>());
        notHaveFollower.Text = UtilityGame.DisconnectServer;
    }

    void GetCurrentAllResult() => Server.GetCurrentFightData(GetCurrentCallBack);

    void GetCurrentCallBack(ErrorCode code, List<OpponentFightData> opponents)
    {
        // After a failure the old scores stay, and the cleared isGetResult lets the next press on
        // the result tab ask again.
        if (code == ErrorCode.Success) listFightCurrent = opponents;
        else isGetResult = false;
        ShowAll();
        // Scores that are already listed are worth more than the error, so it shows only when
        // there are none.
        if (code != ErrorCode.Success && listFightResult.Count == 0) notFoundResult.Text = UtilityGame.DisconnectServer;
    }

    void ShowAll()
    {
        // With A and B followed and B and C current, the result is A, B, C. The followed heroes
        // come first, so B's entry is the one from their list.
        listFightResult = [.. listFightFollower.Concat(listFightCurrent).DistinctBy(other => other.df.id)];
        showFriendFollower.FillData(listFightFollower);
        showFriendResult.FillData(listFightResult);
        // The heroes found stay the same, but their follow buttons depend on listFollower, which
        // may have changed.
        showFriendSearch.Refresh();
        notHaveFollower.Text = Duels.listFollower.Count == 0 ? Localize.Text("nobody_followed") : "";
        notFoundResult.Text = listFightResult.Count == 0 ? Localize.Text("no_duels_yet") : "";
    }

    public void FightTabOnClick() => ShowTab(isResult: false);

    public void ResultOnClick()
    {
        ShowTab(isResult: true);
        if (isGetResult) return;
        // Set before the answer arrives, so that pressing the tab again meanwhile doesn't ask
        // twice.
        isGetResult = true;
        GetCurrentAllResult();
    }

    public void AdminMode() => Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.DuelModeAdmin);

    void ShowTab(bool isResult)
    {
        (buttonFight.Value, buttonResult.Value) = (!isResult, isResult);
        (fightContent.On, resultContent.On) = (!isResult, isResult);
    }

    /// <summary>Shows how long the scores last. A new week begins with empty ones.</summary>
    void RemainingTimeReset(TimeSpan remaining)
    {
        timeReset.Text = remaining > TimeSpan.Zero ? Localize.Text("remaining_reset", TimeText.Left(remaining)) : "";
        if (wasReset || remaining > TimeSpan.Zero) return;
        wasReset = true;
        // Scores that were not asked for yet need no renewal, as the result tab will fetch them.
        if (isGetResult) GetCurrentAllResult();
        GetFollowerData();
    }

    void UnFollowInView(string id)
    {
        // Moves the entry to the other list, so his score stays among the results although he is
        // no longer followed.
        if (listFightFollower.Find(other => other.df.id == id) is { } left)
        {
            listFightFollower.Remove(left);
            listFightCurrent.Add(left);
        }
        ShowAll();
    }

    void HideFriendOnView(string id)
    {
        // He has to leave both lists, or ShowAll would take him into the results again from the
        // other one.
        listFightFollower.RemoveAll(other => other.df.id == id);
        listFightCurrent.RemoveAll(other => other.df.id == id);
        ShowAll();
    }
}
