namespace Game;

/// <summary>What a battle costs, and the way into it.</summary>
public abstract partial class ControlRequestMapBase : AnimatorPanel
{
    public int stamina;

    /// <summary>On the way into the battle: a second press does nothing.</summary>
    public bool isClickedStart;

    public Label txtNumStatmina = null!;
    public Button btnSkipBattle = null!;

    /// <summary>Says why the stage can't be skipped.</summary>
    public SceneObject notiSkip = null!;

    public abstract void PlayGame();
    public abstract void StartGame();

    /// <summary>The battle is paid and begins.</summary>
    protected void ShowStart()
    {
        isClickedStart = true;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.StartGame);
        Menu.TurnOnLoading();
    }

    protected virtual void SetStamina(int stamina)
    {
        this.stamina = stamina;
        txtNumStatmina.Text = $"{stamina}";
    }

    protected void ShowSkip(bool possible)
    {
        btnSkipBattle.On = possible;
        notiSkip.On = !possible;
    }

    /// <summary>Tells the player what is missing. With a full bag he may still choose to play.</summary>
    protected void CheckPlayCondition(Action play, int soul = 0)
    {
        if (!Ledger.Has(TypeResourcesValue.Stamina, stamina)) Menu.OpenNotificationLackResource(TypeTabShop.Stamina, stamina);
        else if (!Ledger.Has(TypeResourcesValue.Soul, soul)) LackResource(soul);
        else if (Hub.dataCreatePlayer!.Inventory.isFullMaterial)
            this.PostEvent(EventID.ShowFullSlotPopup, new FullSlotOutbound(play, TypeResources.Materials));
        else play();
    }

    public void LackResource(int soul = 0)
    {
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.Deined);
        Menu.OpenNotificationLackResource(TypeTabShop.Soul, soul);
    }
}
