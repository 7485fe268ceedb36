namespace Game;

public static partial class ControlShowButtonMain
{
    /// <summary>The button to the markets stays until the last of them closes.</summary>
    public static void TryShowButtonLimitedShop()
    {
        var left = LimitedEvents.Now.HereIn(TypeWindowInMainMenu.LimitedShop).Select(static row => row.Left).DefaultIfEmpty().Max();
        Menu.controlPanelRight.ShowFor(TypeWindowInMainMenu.LimitedShop, left);
    }
}
