using static Game.LimitedEventType;

namespace Game;

/// <summary>Two markets for gems: under the half moon large heaps cost half, under the full moon all heaps hold more.</summary>
public static class Moons
{
    [LiveEvent]
    public static LiveEvent Half => LiveEvent.Of(EventSaleGem, static account => ref account.dataEventSaleGem) with
    {
        Title = "sale_gem_title",
        Window = TypeWindowInMainMenu.LimitedShop,
        Fault = static () => FaultOf(Data.eventSaleGemData.Count),
        AtStart = static account => account.dataEventSaleGem.isAutoShow = true,
    };

    [LiveEvent]
    public static LiveEvent Full => LiveEvent.Of(EventBonusGem, static account => ref account.dataEventBonusGem) with
    {
        Title = "bonus_gem_title",
        Window = TypeWindowInMainMenu.LimitedShop,
        Fault = static () => FaultOf(Data.eventBonusGemData.Count),
        AtStart = static account => account.dataEventBonusGem.isAutoShow = true,
    };

    static LimitedEventData Data => DynamicDataLoader.Instance.EventData;

    static string FaultOf(int rows) => rows == 1 ? "" : $"it has {rows} rules instead of one";

    /// <summary>Nothing while there is no half moon.</summary>
    public static EventSaleGemData? Sale => LimitedEvents.Now.IsHere(EventSaleGem) ? Data.eventSaleGemData[0] : null;
    public static EventBonusGemData? Bonus => LimitedEvents.Now.IsHere(EventBonusGem) ? Data.eventBonusGemData[0] : null;

    /// <summary>The market that ends first.</summary>
    public static LiveEvent? EndsFirst => LimitedEvents.Now.All
        .Where(static row => row.Kind is EventSaleGem or EventBonusGem && row.IsHere).MinBy(static row => row.Left);
}
