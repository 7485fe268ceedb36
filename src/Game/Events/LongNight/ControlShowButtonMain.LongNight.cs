namespace Game;

public static partial class ControlShowButtonMain
{
    /// <summary>While the Long Night lasts, buyers of old things pay with its coins.</summary>
    public static void TryShowButtonNoel()
    {
        var left = LimitedEvents.Now.HereIn(TypeWindowInMainMenu.NoelEvent).Select(static row => row.Left).DefaultIfEmpty().Max();
        Menu.controlPanelRight.ShowFor(TypeWindowInMainMenu.NoelEvent, left);
        GameManager.Instance.IsEndNoelEvent = left <= TimeSpan.Zero;
    }
}
