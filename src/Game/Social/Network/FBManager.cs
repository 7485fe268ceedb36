using static Game.UtilityGame;

namespace Game;

/// <summary>Friends and community: sharing, inviting, rating, and the game's pages.</summary>
public sealed partial class FBManager : SingletonMonoDontDestroy<FBManager>
{
    /// <summary>Addresses on the web; "" when there is no such page.</summary>
    public string Fanpage = "", Group = "", StorePage = "";

    /// <summary>Further pages of the game's makers.</summary>
    public string[] Others = [];

    /// <summary>Pages of their other games.</summary>
    public string[] Games = [];

    /// <summary>The picture that the player can share.</summary>
    public Image? screenshotTexture;

    public bool IsLike { get => Get(nameof(IsLike)); set => Set(nameof(IsLike), value); }
    public bool IsJoinGroup { get => Get(nameof(IsJoinGroup)); set => Set(nameof(IsJoinGroup), value); }
    public bool IsCanReceive { get => Get(nameof(IsCanReceive)); set => Set(nameof(IsCanReceive), value); }

    static FacebookManager Network => FacebookManager.Instance;

    static bool Get(string key) => Preferences.Whole(key) == TRUE;
    static void Set(string key, bool value) => Preferences.Set(key, value ? TRUE : FALSE);

    public void ShareFB() => Network.ShareLink(StorePage, static end => TellTrouble("share", end));

    public void InviteFB() => Network.InviteFriend(Localize.Text("invite_dialog_tittle"),
        Localize.Text("invite_dialog_message"), static (end, friends) =>
        {
            TellTrouble("invite", end);
            if (end == SocialEnd.Done) Log.Info($"Friends invited: {friends}");
        });

    /// <summary>Copies an invitation, which the player can paste into any message.</summary>
    public void CopyWords()
    {
        Application.Current.Host.Clipboard = Localize.Text("friends_words", StorePage);
        PopupManager.Instance.OpenNotification(Localize.Text("friends_copied"), isYesNo: false);
    }

    static void TellTrouble(string deed, SocialEnd end)
    {
        if (end == SocialEnd.Done) return;
        var how = end == SocialEnd.Canceled ? "cancel" : "error";
        PopupManager.Instance.OpenNotification(Localize.Text($"noti_{deed}_facebook_{how}"), isYesNo: false);
    }

    /// <summary>The page of the group for the player's country, or of the one for all.</summary>
    public string GroupFacebookId => DesignTables.Of<DataAllFbGroupId>().allFacebookGroupId
        .Find(static group => group.countryCode.Equals(country_code, StringComparison.OrdinalIgnoreCase))?.fbGroupLink ?? Group;

    public void LikeFB() => AskToLeave(Fanpage);
    public void JoinGroupFB() => AskToLeave(GroupFacebookId);
    public void OpenMarket() => AskToLeave(StorePage);

    /// <summary>Asks in a quiet moment, after the last stage of a land.</summary>
    void AskToRate()
    {
        if (SceneMainMenu.IsNull || !Menu.IsQuiet) return;
        Cancel(AskToRate);
        Hub.isShowRate = false;
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PopupRating);
    }

    /// <summary>Asks before a page opens outside of the game.</summary>
    public static void AskToLeave(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && page.Scheme == Uri.UriSchemeHttps)
            PopupManager.Instance.OpenNotification(Localize.Text("ask_open_page", Names.AsWritten(page.Host)),
                () => Application.Current.Host.OpenPage(page.AbsoluteUri));
    }
}
