namespace Game;

/// <summary>Sells turns of a mode: the player chooses how many, and pays for all at once.</summary>
public class ControlUiBuyTurn : BasePopup
{
    const string Source = ItemSources.ShopGem + "buy_turn";

    public Label numberBuy = null!, price = null!;
    public Button buttonInc = null!, buttonDec = null!;

    int valueBuy, minBuy, maxBuy, priceBuy, idResources;
    TypeResources typePrice;
    string sourceId = "";
    Action<int>? actionBuySuccess;

    long Total => (long)valueBuy * priceBuy;

    /// <summary>The action is told how many turns were bought.</summary>
    public virtual void Init(
        TypeResources type, int id, int unitPrice, int minValue, int maxValue, Action<int> actionSuccess, string sourceId)
    {
        typePrice = type;
        idResources = id;
        priceBuy = unitPrice;
        valueBuy = minValue;
        minBuy = minValue;
        maxBuy = maxValue;
        actionBuySuccess = actionSuccess;
        this.sourceId = sourceId;
        UpdateNumberBuy();
    }

    public void Inc()
    {
        if (valueBuy < maxBuy) valueBuy++;
        UpdateNumberBuy();
    }

    public void Dec()
    {
        if (valueBuy > minBuy) valueBuy--;
        UpdateNumberBuy();
    }

    public void Buy()
    {
        // It can still be pressed while it closes.
        if (!IsOpen) return;
        if (Total is >= 0 and <= int.MaxValue && ResourcesUtil.Instance.CheckResource(typePrice, idResources, Total))
        {
            Purchase.Try(new(typePrice, idResources, (int)Total), Source, sourceId, () => HandOver(valueBuy));
            return;
        }
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.Deined);
        OpenNotificationLackResource(idResources);
    }

    protected void HandOver(int turns)
    {
        var action = actionBuySuccess;
        actionBuySuccess = null;
        Close();
        action?.Invoke(turns);
    }

    void UpdateNumberBuy()
    {
        numberBuy.Text = $"{valueBuy}";
        price.Text = Currencies.Amount(idResources, Total);
        buttonInc.On = valueBuy < maxBuy;
        buttonDec.On = valueBuy > minBuy;
    }

    /// <summary>The shop sells some currencies; of the others the player only learns that he has too little.</summary>
    void OpenNotificationLackResource(int id)
    {
        if ((TypeResourcesValue)id is TypeResourcesValue.Soul or TypeResourcesValue.Skip or TypeResourcesValue.Stamina)
            Popups.OpenBuyItems(TypeResources.Resources, id, (int)Math.Clamp(Total, 0, int.MaxValue));
        else Popups.OpenNotification(Localize.Text("you_dont_have_enough", UtilityGame.GetSymbolItem(id)));
    }
}
