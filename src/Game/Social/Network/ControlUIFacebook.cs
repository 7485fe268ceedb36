namespace Game;

/// <summary>The page for friends: tell them of the game, invite them, and see who plays.</summary>
public sealed class ControlUIFacebook : AnimatorPanel
{
    public SceneObject btnLike = null!, btnJoin = null!, btnCopy = null!, markLiked = null!, markJoined = null!;

    /// <summary>Off once the day's gifts for it are spent.</summary>
    public Button btnShare = null!, btnInvite = null!;
    public Label note = null!;

    /// <summary>Holds the pages that there are.</summary>
    public Grid places = null!;

    static FBManager Friends => FBManager.Instance;

    protected override void OnStarted() => Friends.OnChange.Add(this, UpdateView);

    protected override void OnOpen() => UpdateView();

    void UpdateView()
    {
        btnLike.On = Friends.Fanpage != "";
        btnJoin.On = Friends.GroupFacebookId != "";
        btnCopy.On = Friends.StorePage != "";
        places.LayOut();
        (btnShare.On, btnInvite.On) = (FBManager.MayShare, FBManager.MayInvite);
        markLiked.On = Friends.IsLike;
        markJoined.On = Friends.IsJoinGroup;
        note.Text = FacebookManager.Instance.Service?.Note ?? "";
    }

    public void OnClickLikeButton() => Friends.LikeFB();
    public void OnClickJoinGroupButton() => Friends.JoinGroupFB();
    public void OnClickShareButton() => Friends.ShareFB();
    public void OnClickCopyButton() => Friends.CopyWords();
    public void OnClickInviteButton() => Friends.InviteFB();
    public void OpenFriends() => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.FriendsLeaderboard);
}
