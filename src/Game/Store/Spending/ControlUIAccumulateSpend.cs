namespace Game;

/// <summary>Shows what is in a present for money spent, and hands it out.</summary>
public sealed class ControlUIAccumulateSpend : AnimatorPanel
{
    public UIShowItemsData items = null!;

    /// <summary>Hands out the present. Empty once it did.</summary>
    Action? onReceive;

    public void Open(AccumulateSpendData step, Action receive)
    {
        onReceive = receive;
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.AccumulateSpend);
        items.GenerateItems(step.GetAllReward());
    }

    public void Receive()
    {
        var receive = onReceive;
        onReceive = null;
        Close();
        receive?.Invoke();
    }
}
