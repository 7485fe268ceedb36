namespace Game;

public static partial class ControlShowButtonMain
{
    /// <summary>The fair is there until its last stall closes.</summary>
    public static void TryShowButtonLimitedShop()
    {
        var left = LimitedEvents.Now.HereIn(TypeWindowInMainMenu.LimitedShop).Select(static row => row.Left).DefaultIfEmpty().Max();
        Menu.controlPanelRight.ShowFor(TypeWindowInMainMenu.LimitedShop, left);
    }
}
