/*
 * Makes the bonus popup under this screen at its first use and keeps it for later calls.
 */
namespace Game;

/// <summary>The gift for a video, over the result.</summary>
public abstract partial class ControlUIModeBase
{
    public ControlUIBonus? controlUIBonus { get; private set; }

    public bool IsGiftOpen => controlUIBonus is { IsOpened: true };

    public void ShowPopupBonus(List<ItemRangeAndRate> gifts, string sourceId)
    {
        controlUIBonus ??= Assets.Make("UI/GamePlay/Bonus", Object)!.Get<ControlUIBonus>()!;
        // A kept popup could lie below children added since.
        controlUIBonus.Object.ToFront();
        controlUIBonus.Open();
        controlUIBonus.Init(gifts, sourceId);
    }
}
