using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Events that last for a while: their buttons count down.</summary>
public sealed partial class ControlUIMainMenu
{
    const double Arrival = 1;
    const int MostByThemselves = 2;

    /// <summary>A new level is celebrated first.</summary>
    readonly bool beganWithLevel = Hub?.IsLevelUpDue == true;

    static UserNewJourneyData Journey => Hub.dataAccount!.dataEventNewJourney;

    /// <summary>The player has arrived, nothing stands before him, nobody is teaching him, and he isn't pressing anything.</summary>
    public bool IsQuiet =>
        Scenes.Age > Arrival && IsAllPopupClose && !TutorialUiManager.Instance.isPlaying && !Hub.IsLevelUpDue
        && !Application.Current.Input.Pointer.Down && PopupManager.Instance is { Shown: true } popups && popups.IsAllPopupClose();

    /// <summary>
    /// The moment for what opens by itself. No more than so many windows stand between the player and the road, and none once he has
    /// gone his own way: all else waits for his next visit.
    /// </summary>
    bool IsArriving => IsQuiet && Navigator.Opened is { ByPlayer: false, Windows: var opened } && opened + (beganWithLevel ? 1 : 0) < MostByThemselves;

    public void ShowTimeNewJourneyEvent() =>
        SceneMainMenu.Instance.controlsTimes.RegisterOrOverrideTime(KeyCountTime.Event_New_Journey,
            new(TypeCountTime.Server_GMT_0, Journey.timeEvent.EndTime, TickJourney, timeRepeatCall: 1), isCallInit: true, id: 0);

    /// <summary>The journey opens by itself, once.</summary>
    void TickJourney(TimeSpan remaining)
    {
        var isOn = remaining > TimeSpan.Zero;
        controlPanelRight.SetActiveNewJourneyButton(isOn);
        controlPanelRight.buttonNewJourney?.ShowRemaining(remaining);
        if (!isOn) Hub.questManager!.EndJourney();
        else if (Journey.isAutoShow && IsArriving)
        {
            Journey.isAutoShow = false;
            Navigator.OpenPopupAndCloseParent(NewJourneyPopup);
            HasOpenedByItself();
            WindowOfTheDay.Take(NewJourneyPopup);
        }
    }
}
