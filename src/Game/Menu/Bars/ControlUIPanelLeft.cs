/*
 * Connects the left bar's buttons with their windows and decides which are seen and which can be
 * pressed. OnCreated gives the buttons their actions, runs HoldBack now and again at each
 * SpendMoney event, and last looks at the stage that opens the collection. The click handlers go
 * through Go, which opens the window and then reports the click. Buttons may be null, so each
 * access has to allow for that.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The left bar: what belongs to the player himself. A feature that isn't built has no button.</summary>
public sealed class ControlUIPanelLeft : Component
{
    public ButtonWithNotification? buttonPremiumUser, buttonCollections, buttonSaveGame, buttonLeaderBoardGoogle;

    /// <summary>Names the stage that opens the collection.</summary>
    public Label? noteCollections;

    protected override void OnCreated()
    {
        buttonPremiumUser?.OnClick = PremiumuserOnClick;
        buttonCollections?.OnClick = OpenCollection;
        buttonSaveGame?.OnClick = OpenLogin;
        buttonLeaderBoardGoogle?.OnClick = LeaderBoardOnClick;
        HoldBack();
        this.When(EventID.SpendMoney, HoldBack);
        var opensJewels = ModeManager.Instance.dataUnlockAccessory;
        // Leaves the method, so steps that are needed in either case belong above it. The stage is
        // looked at only here, not at later events.
        if (MapLevelManager.Instance.IsCompletedStage(TypeLevelMap.Normal, opensJewels.mapId, opensJewels.stageRequired)) return;
        // The button stays in view, so that the note can tell which stage it waits for.
        buttonCollections?.button.On = false;
        noteCollections?.Text = Localize.Text("after_stage", StageNames.Number(opensJewels.mapId, opensJewels.stageRequired));
    }

    /// <summary>The profile never waits: who comes from another computer begins there.</summary>
    void HoldBack()
    {
        // Where the button is null, the right side isn't run either, so FirstUse isn't asked.
        buttonLeaderBoardGoogle?.Object.On = FirstUse.HasCome("BestDays", static () => ModeManager.Instance.CanUnlockSurvivalMode);
        buttonPremiumUser?.Object.On = FirstUse.KnowsMembers;
    }

    public void PremiumuserOnClick() => Go("PremiumUser", static () => Navigator.OpenPopupAndKeepParent(PremiumUser));
    public void OpenCollection() => Go("Collection", static () => Navigator.OpenPopupAndCloseParent(Collection));
    public void OpenLogin() => Go("Login", static () => Navigator.OpenPopupAndCloseParent(Login));
    public void LeaderBoardOnClick() => Go("LeaderBoard", static () => SceneMainMenu.Instance.TryOpenLeaderboardUi());

    static void Go(string button, Action open)
    {
        open();
        BaseTracking.Instance.firebase.MenuClick(button, 1);
    }

    public void SetNotificationPremiumUser(bool value) => buttonPremiumUser?.notification.On = value;
}
