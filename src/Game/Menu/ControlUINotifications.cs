/*
 * Turns the menu's dots on and off and picks the one that calls for attention. Init ties
 * UpdateUINoti to messages and to a timer of one second. Each pass first sets the dots from their
 * reasons through Show; only then can Call read them back through DotOf and choose among those
 * that are on.
 */
using System.Collections.Immutable;
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Keeps the menu's dots true: each is there while one of its reasons is.</summary>
public sealed class ControlUINotifications : Component
{
    /// <summary>
    /// The order is the rank: with Skill off and both Update and OnlineGift on, Update calls.
    /// Windows not named here come after, in the order of the panel's buttons, then PremiumUser and
    /// Login.
    /// </summary>
    static readonly ImmutableArray<TypeWindowInMainMenu> First =
    [
        TypeWindowInMainMenu.Skill, Update, Accessories, DailyQuestAchievement, Event, NewPlayerGift, OnlineGift, NewJourneyPopup, Mode, ArenaMode,
    ];

    /// <summary>All dots are looked at after these messages, and each second for changes that send none.</summary>
    public void Init()
    {
        EventID[] changes =
        [
            EventID.ChangeGold, EventID.ChangeSoul, EventID.ChangeSkip, EventID.ChangeStamina, EventID.LevelUp, EventID.SpendMoney,
            EventID.UpdateNotiEvent, EventID.UpdateNotiEventHalloween, EventID.UpdateNotiEventNoel, EventID.UpdateNotiNewJourney,
            EventID.UpdateQuestProcess, EventID.UpdateAchievementProcess,
        ];
        foreach (var change in changes) this.When(change, UpdateUINoti);
        Every(0, 1, UpdateUINoti);
    }

    public void UpdateUINoti()
    {
        foreach (var reasons in Dots.Reasons) Steps.InOrder(() => Show(reasons.Key, reasons.Any(static isOn => isOn())));
        Call();
    }

    /// <summary>Of all dots one calls: the first that helps on the next stage, or else has something to take.</summary>
    static void Call()
    {
        var bar = Menu.controlPanelRight;
        // Distinct keeps the first place of a window that is named twice, so its rank in First
        // holds. OfType drops windows that have no dot now.
        var dots = First.Concat(bar.buttons.Keys).Append(PremiumUser).Append(Login).Distinct().Select(DotOf).OfType<SceneObject>().ToList();
        var calling = dots.Find(static dot => dot.On);
        // Each dot is told, so the one that called before stops. With no dot on, `calling` is null
        // and none calls.
        foreach (var dot in dots) dot.Get<NewsDot>()?.Call(dot == calling);
        // A calling dot can be on and yet not shown; then the satchel's dot calls as well.
        bar.shelf.satchel.notification.Get<NewsDot>()?.Call(calling is { Shown: false });
    }

    static SceneObject? DotOf(TypeWindowInMainMenu window) => window switch
    {
        Mode => Menu.controlUIBottom.notiSurvival,
        ArenaMode => Menu.controlUIBottom.notiPVP,
        Update => Menu.controlUIBottom.notiUpdate,
        TypeWindowInMainMenu.Skill => Menu.controlUIBottom.notiSkill,
        PremiumUser => Menu.controlPanelLeft.buttonPremiumUser?.notification,
        Login => Menu.controlPanelLeft.buttonSaveGame?.notification,
        _ => Menu.controlPanelRight.buttons.GetValueOrDefault(window)?.notification,
    };

    /// <summary>
    /// Pairs with DotOf: a window whose dot lies outside the right panel needs its case in both, or
    /// Call would read another dot than the one set here.
    /// </summary>
    static void Show(TypeWindowInMainMenu window, bool on)
    {
        switch (window)
        {
            case Mode: Menu.controlUIBottom.SetNotiSurvivalMode(on); break;
            case ArenaMode: Menu.controlUIBottom.SetNotiPVPMode(on); break;
            case Update: Menu.controlUIBottom.SetNotificationUpdate(on); break;
            case TypeWindowInMainMenu.Skill: Menu.controlUIBottom.SetNotificationSkill(on); break;
            case Login: Menu.controlPanelLeft.buttonSaveGame?.notification.On = on; break;
            case PremiumUser: Menu.controlPanelLeft.SetNotificationPremiumUser(on); break;
            default: Menu.controlPanelRight.Mark(window, on); break;
        }
    }
}
