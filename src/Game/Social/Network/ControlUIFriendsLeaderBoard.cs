/*
 * Switches between a logged-out view and the player's own card with a list of friends. Opening,
 * login and logout all lead to Show, which redraws from the network's current state and asks for
 * the friends. Their answer comes later and passes through Fill to List, where ItemFriendFacebook
 * fills the rows.
 */
namespace Game;

/// <summary>The player as his friends see him, and those of them who play.</summary>
public sealed class ControlUIFriendsLeaderBoard : AnimatorPanel
{
    public Label lbName = null!, lbScrore = null!, countFriends = null!, note = null!;
    public Picture avatar = null!;
    public SceneObject empty = null!, board = null!;
    public RowList listUserFriends = null!;

    static FacebookManager Network => FacebookManager.Instance;

    protected override void OnOpen() => Show();

    public void LoginFB()
    {
        PopupManager.Instance.OpenWaiting(UtilityGame.Waiting);
        Network.Login(() => PopupManager.Instance.CloseWaiting(() =>
        {
            // Noted even if the page was closed during the login; the redraw alone needs it open.
            Hub.dataCreatePlayer!.isLoggedFacebook = true;
            if (this.IsAlive() && IsOpened) Show();
        }), static () => PopupManager.Instance.CloseWaiting(static () =>
            PopupManager.Instance.OpenNotification(Localize.Text("friends_no_login"), isYesNo: false)));
    }

    public void LogoutFB()
    {
        Network.Logout();
        Show();
    }

    void Show()
    {
        empty.On = !Network.IsLogin;
        board.On = Network.IsLogin;
        note.Text = Network.Service?.Note ?? "";
        // Comes before the early return, so that a logout leaves no friends on the board.
        List([]);
        if (Network.Me is not { } me) return;
        lbName.Text = me.Name;
        avatar.Sprite = UtilityGame.GetSpriteHeroName(Hub.selectedHeroId);
        avatar.Get<FetchedPicture>()!.Show(me.Picture, me.Id);
        lbScrore.Text = $"{GameCounter.Instance.allTimeCounterData.score.ToString("N0", Writing.Culture)} LP";
        countFriends.Text = "";
        // The answer may find the page closed. Without friends (null), the list stays empty and
        // the count blank.
        Network.LoadFriends((friends, total) =>
        {
            if (friends != null && this.IsAlive() && IsOpened) Fill(friends, total);
        });
    }

    void Fill(IReadOnlyList<SocialFriend> friends, int total)
    {
        countFriends.Text = Localize.Text("friends_count", friends.Count, total);
        List(friends);
    }

    /// <summary>
    /// Entries run from 1 - Count up to 0, and negating one gives the index. With three friends,
    /// entry 0 is friends[0] with number 1, and entry -2 is friends[2] with number 3. With none,
    /// the range 1 to 0 holds no row.
    /// </summary>
    void List(IReadOnlyList<SocialFriend> friends)
    {
        listUserFriends.Fill = (row, _, entry) => row.Get<ItemFriendFacebook>()!.AssignValues(friends[-entry], 1 - entry);
        listUserFriends.Range(1 - friends.Count, 0);
        listUserFriends.ToStart();
        listUserFriends.Reload();
    }
}

public sealed class ItemFriendFacebook : Component
{
    public Label txtName = null!, txtId = null!;
    public Picture imgPic = null!;

    public void AssignValues(SocialFriend friend, int number)
    {
        txtId.Text = $"{number}";
        txtName.Text = friend.Name;
        imgPic.Sprite = UtilityGame.GetSpriteHeroName(friend.Hero);
        imgPic.Get<FetchedPicture>()!.Show(friend.Picture);
    }
}
