namespace Game;

/// <summary>Which offers and events have a button now. Asked as soon as the server has told its time.</summary>
public static partial class ControlShowButtonMain
{
    public static void TryShowButtonNewJourney()
    {
        var journey = GameManager.Instance.dataAccount!.dataEventNewJourney;
        GameManager.Instance.questManager!.OpenJourneyPages();
        var shown = journey.isValidEvent || journey.timeEvent.isInTime(Today.Now);
        Menu.controlPanelRight.SetActiveNewJourneyButton(shown);
        if (shown) Menu.ShowTimeNewJourneyEvent();
    }
}
