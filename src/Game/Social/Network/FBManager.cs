using static Game.UtilityGame;

namespace Game;

/// <summary>What the player does for the game among his friends, and where to find its community.</summary>
public sealed partial class FBManager : SingletonMonoDontDestroy<FBManager>
{
    /// <summary>Pages in the web; "" for one that there isn't.</summary>
    public string Fanpage = "", Group = "", StorePage = "";

    /// <summary>Where else its makers write.</summary>
    public string[] Others = [];

    /// <summary>What the player can show to his friends.</summary>
    public Image? screenshotTexture;

    public bool IsLike { get => Get(nameof(IsLike)); set => Set(nameof(IsLike), value); }
    public bool IsJoinGroup { get => Get(nameof(IsJoinGroup)); set => Set(nameof(IsJoinGroup), value); }
    public bool IsCanReceive { get => Get(nameof(IsCanReceive)); set => Set(nameof(IsCanReceive), value); }

    static FacebookManager Network => FacebookManager.Instance;

    static bool Get(string key) => Preferences.Whole(key) == TRUE;
    static void Set(string key, bool value) => Preferences.Set(key, value ? TRUE : FALSE);

    public void ShareFB() => Network.ShareLink(StorePage, static end => TellTrouble("share", end));

    public void InviteFB() => Network.InviteFriend(Localize.Text("invite_dialog_tittle"),
        Localize.Text("invite_dialog_message"), static end => TellTrouble("invite", end));

    /// <summary>For friends whom no network knows: the player pastes them wherever he writes to them.</summary>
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

    public void LikeFB() => AskToLeave(Fanpage);
    public void JoinGroupFB() => AskToLeave(Group);
    public void OpenMarket() => AskToLeave(StorePage);

    /// <summary>After the last stage of a land, in a quiet moment.</summary>
    void AskToRate()
    {
        if (SceneMainMenu.IsNull || !Menu.IsQuiet) return;
        Cancel(AskToRate);
        Hub.isShowRate = false;
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PopupRating);
    }

    /// <summary>Nobody is sent out of the game without a word.</summary>
    public static void AskToLeave(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && page.Scheme == Uri.UriSchemeHttps)
            PopupManager.Instance.OpenNotification(Localize.Text("ask_open_page", Names.AsWritten(page.Host)),
                () => Application.Current.Host.OpenPage(page.AbsoluteUri));
    }
}
