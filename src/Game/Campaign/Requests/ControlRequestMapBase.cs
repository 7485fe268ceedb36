namespace Game;

/// <summary>What a battle costs, and the way into it.</summary>
public abstract partial class ControlRequestMapBase : AnimatorPanel
{
    public int stamina;

    /// <summary>On the way into the battle: a second press does nothing.</summary>
    public bool isClickedStart;

    public Label txttitleMap = null!, txtdesMap = null!, txtRewardGold = null!, txtRewardExp = null!, txtNumStatmina = null!;

    public abstract void PlayGame();
    public abstract void StartGame();

    protected virtual void SetStamina(int stamina)
    {
        this.stamina = stamina;
        txtNumStatmina.Text = $"{-stamina}";
    }

    public void LackResource() => Menu.OpenNotificationLackResource(TypeTabShop.Soul);

    protected static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;
}
