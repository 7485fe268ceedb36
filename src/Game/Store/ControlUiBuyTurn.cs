namespace Game;

/// <summary>Sells turns of a mode: the player chooses how many, and pays for all at once.</summary>
public class ControlUiBuyTurn : BasePopup
{
    public Label numberBuy = null!, price = null!, until = null!;
    public Button buttonInc = null!, buttonDec = null!;

    TurnSale? sale;
    int valueBuy;

    public virtual void Init(TurnSale sale)
    {
        this.sale = sale;
        valueBuy = sale.Least;
        until.Text = sale.Until == "" ? "" : Localize.Text(sale.Until);
        UpdateNumberBuy(sale);
    }

    public void Inc() => Choose(valueBuy + 1);
    public void Dec() => Choose(valueBuy - 1);

    void Choose(int value)
    {
        if (sale is not { } offer) return;
        valueBuy = Math.Clamp(value, offer.Least, offer.Most);
        UpdateNumberBuy(offer);
    }

    public void Buy()
    {
        // The button can still be pressed while the window closes.
        if (!IsOpen || sale is not { } offer) return;
        // Midnight may have passed since he was asked how many.
        if (offer.SoldByDay != TypeEventScene.None && SceneMainMenu.Instance.BeginsDay(offer.SoldByDay)) Close();
        else if (offer.Buy(valueBuy)) Done(offer);
        else
        {
            SoundManager.Instance.PlayAudioSE(TypeSoundSE.Deined);
            OpenNotificationLackResource(offer);
        }
    }

    /// <summary>Gives one turn for free. Does nothing once the sale is over.</summary>
    protected void GiveOne()
    {
        if (sale is not { } offer) return;
        offer.Give(1);
        Done(offer);
    }

    void Done(TurnSale offer)
    {
        sale = null;
        Close();
        offer.Bought();
    }

    void UpdateNumberBuy(TurnSale offer)
    {
        numberBuy.Text = $"{valueBuy}";
        price.Get<Price>()!.ShowWithPicture(offer.Price.id, offer.Total(valueBuy));
        buttonInc.On = valueBuy < offer.Most;
        buttonDec.On = valueBuy > offer.Least;
    }

    /// <summary>Offers the currency where the shop sells it, else only says that it is missing.</summary>
    void OpenNotificationLackResource(TurnSale offer)
    {
        var id = offer.Price.id;
        if ((TypeResourcesValue)id is TypeResourcesValue.Soul or TypeResourcesValue.Skip or TypeResourcesValue.Stamina)
            Popups.OpenBuyItems(TypeResources.Resources, id, (int)Math.Clamp(offer.Total(valueBuy), 0, int.MaxValue));
        else Popups.OpenNotification(Localize.Text("you_dont_have_enough", UtilityGame.GetSymbolItem(id)));
    }
}
