namespace Game;

/// <summary>A present for money spent, before it is taken.</summary>
public sealed class ControlUIAccumulateSpend : AnimatorPanel
{
    public UIShowItemsData items = null!;

    /// <summary>Hands it out, once.</summary>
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
