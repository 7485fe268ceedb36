namespace Game;

/// <summary>Which offers and events have a button now. Asked as soon as the server has told its time.</summary>
public static partial class ControlShowButtonMain
{
    public static void TryShowButtonNewJourney()
    {
        var journey = Hub.dataAccount!.dataEventNewJourney;
        Hub.questManager!.OpenJourneyPages();
        var shown = journey.isValidEvent || journey.timeEvent.isInTime(Today.Now);
        Menu.controlPanelRight.SetActiveNewJourneyButton(shown);
        if (shown) Menu.ShowTimeNewJourneyEvent();
    }
}
