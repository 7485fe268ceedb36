/*
 * Shows a hero with his score against the player, and lets the player view, fight, follow,
 * unfollow or hide him. The row acts on the hero and score from its last SetInfo. Following and
 * its opposites change the account's duelMode first and then post an event, from which the duel
 * window rebuilds its lists. Both ways into a fight end in Begin, which prepares the battle and
 * loads its scene.
 */
namespace Game;

/// <summary>A hero to fight, in a list.</summary>
public sealed class FriendInfoRow : Component
{
    const int MostFollowed = 10;

    /// <summary>Scores that changed during the player's own duel aren't news. It lasts this long at most.</summary>
    static readonly TimeSpan Fight = TimeSpan.FromMinutes(5);

    public Picture iconHero = null!;
    public Label nameHero = null!, levelHero = null!, resultFight = null!;
    public Button button = null!, buttonSubcribe = null!, buttonUnSubcribe = null!, buttonHide = null!;
    public SceneObject notiNew = null!;

    DataPlayerInGamePlay dataFight = new();
    OpponentFightScore? dataScore;

    static UserDuelMode Duels => Hub.dataAccount!.duelMode;
    static string Me => Hub.currentDataPlayer!.GetPVPId();

    bool IsFollowed => Duels.listFollower.Contains(dataFight.id);

    /// <summary>Fills the row, or hides it without a hero.</summary>
    public void SetInfo(DataPlayerInGamePlay? hero, OpponentFightScore? score)
    {
        Object.On = hero != null;
        if (hero == null) return;
        (dataFight, dataScore) = (hero, score);
        iconHero.Sprite = UtilityGame.GetSpriteNameCharacter(hero.h);
        nameHero.Text = hero.n;
        levelHero.Text = NumberText.Level(hero.l);
        resultFight.Text = score == null ? "" : TextOf(score);
        notiNew.On = score != null && Duels.IsNewToNoti(score);
        // Offered once either side has won. A score of 0 : 0 matches neither pattern, and neither
        // does a missing one.
        buttonHide.Object.On = score is { win_1: > 0 } or { win_2: > 0 };
        ShowFollowed();
    }

    static string TextOf(OpponentFightScore score)
    {
        if (score.id_1 != Me && score.id_2 != Me) return "ERROR";
        // The player can be on either side of the score. If he is id_2, with win_1 = 3 and win_2 =
        // 5, the row reads 5 : 3.
        var (mine, theirs) = score.id_1 == Me ? (score.win_1, score.win_2) : (score.win_2, score.win_1);
        return $"[6BFF84FF]{mine} [FFFFFFFF]: [FFA1A1FF]{theirs}";
    }

    void ShowFollowed()
    {
        // The player's own heroes can't be followed, so for them neither button shows unless one
        // is in the list already.
        buttonSubcribe.Object.On = !IsFollowed && !isSameAccount(dataFight.id);
        buttonUnSubcribe.Object.On = IsFollowed;
    }

    /// <summary>The hero belongs to the same player.</summary>
    public static bool isSameAccount(string id) => id != "" && Hub.dataCreatePlayer!.OwnHero(id) != null;

    void Seen()
    {
        Duels.ReplaceResultNoti(dataScore);
        notiNew.On = false;
    }

    /// <summary>Keeps the hero who was pressed, as a late answer may fill this row anew.</summary>
    public void OnClick()
    {
        var (seen, score) = (dataFight, dataScore);
        TesterNote.Tell(seen.n, seen.id);
        // Only opens the view; the fight starts if its button runs this action.
        this.PostEvent(EventID.ShowFightData, new ViewFightData(seen, () => Begin(seen, score)));
        Seen();
    }

    public void OnClickButtonFight()
    {
        Seen();
        Begin(dataFight, dataScore);
    }

    static void Begin(DataPlayerInGamePlay opponent, OpponentFightScore? score)
    {
        ModeManager.Instance.CurrentModePlay = TypeMode.AutoDuelMode;
        var battle = DataSceneManager.Instance;
        // Mode, opponent, score and map are all set before the scene is loaded at the end.
        battle.SaveDataAutoBattle(opponent, score);
        battle.mapId = Dice.Between(0, ManagerMapPVP.Count);
        // A fight begun at 12:00 passes 12:05 here.
        Duels.SetLastTimeBattle(Me, new(Today.Now + Fight));
        SceneController.Instance.LoadScence(NameScene.gameplayAutoMode, true);
    }

    public void OnClickSubcribe()
    {
        // With 9 followed one more fits; with 10 the notice appears. A hero who is followed
        // already is turned away too, which keeps his id from being listed twice.
        if (IsFollowed || Duels.listFollower.Count >= MostFollowed)
        {
            PopupManager.Instance.OpenNotification(Localize.Text("limit_follower"));
            return;
        }
        // Has to precede the event, as the duel window answers it by asking the server about the
        // ids in this list.
        Duels.listFollower.Add(dataFight.id);
        Change(EventID.FollowFriend, dataFight.id);
        // Change has just hidden the pressed button, so the focus moves to the one that replaced
        // it.
        Focus.GoTo(buttonUnSubcribe);
    }

    public void OnClickUnSubcribe()
    {
        // Remove is false for a hero who isn't followed, and then no event is posted.
        if (Duels.listFollower.Remove(dataFight.id)) Change(EventID.UnFollowFriend, dataFight.id);
    }

    public void HideOnClick()
    {
        // Taken before the question, since the row may show another hero by the time the player
        // agrees.
        var id = dataFight.id;
        PopupManager.Instance.OpenNotification(Localize.Text("ask_hide_result_friend"), () =>
        {
            ServerManager.Instance.ModuleFriend.HideOther(id);
            // If he stayed here, the next request for followed heroes would bring him back.
            Duels.listFollower.Remove(id);
            Change(EventID.HideFriend, id);
        });
    }

    /// <summary>
    /// The event comes last because its handlers refill the lists, and with them perhaps this row.
    /// </summary>
    void Change(EventID change, string id)
    {
        Seen();
        ShowFollowed();
        this.PostEvent(change, id);
    }
}
