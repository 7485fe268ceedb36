namespace Game;

/// <summary>A power-up before a battle: switched on by a touch, and for sale.</summary>
public sealed class ButtonSelectPowerUp : Component
{
    /// <summary>Its kind.</summary>
    public int _indexPowerUp;

    /// <summary>What switches it on.</summary>
    public Button face = null!;

    public DataButtonPowerUp Data = new();

    public Action<int> onSelectPowerUp = static _ => { }, onBuyPowerUp = static _ => { }, OnSelected = static _ => { };
    public Action onDeselected = static () => { };

    public void SelectPower() => onSelectPowerUp(_indexPowerUp);
    public void BuyPower() => onBuyPowerUp(_indexPowerUp);

    public void SetInfoBtnPower(string txtDes, int total, int price)
    {
        Data.max = MapLevelManager.Instance.MaxItemsPowerUp;
        Data.txtDes = txtDes;
        Data.UpdatePrice(price);
        Data.UpdateTotal(total);
    }

    /// <summary>The one in focus is switched off; any other comes into focus, and is switched on if the player has it.</summary>
    public void UpdatePowerUpState()
    {
        if (Data.isSelected)
        {
            Clear();
            onDeselected();
            return;
        }
        if (Data.total > 0) Use(true);
        OnSelected(_indexPowerUp);
    }

    /// <summary>The keys move on to the power-up itself: the next press switches it on, and costs nothing.</summary>
    public void Bought()
    {
        Data.UpdateTotal(Data.total + 1);
        Focus.GoTo(face);
    }

    public void Clear()
    {
        Deactive();
        Use(false);
    }

    /// <summary>In focus, or not.</summary>
    public void Active() => Data.isSelected = Data.selected.On = true;
    public void Deactive() => Data.isSelected = Data.selected.On = false;

    void Use(bool on) => Data.isActive = Data.active.On = on;
}

public sealed class DataButtonPowerUp
{
    public Label txtNum = null!, txtPrice = null!;

    /// <summary>Shown while it is switched on, and while it is in focus.</summary>
    public SceneObject active = null!, selected = null!;

    public Button btnBuy = null!;
    public bool isSelected, isActive;
    public string txtDes = "";

    /// <summary>How many the player has, up to how many he may buy more, and for how many souls.</summary>
    public int total, max, price;

    public void UpdatePrice(int price)
    {
        this.price = price;
        txtPrice.Get<Price>()!.Show(TypeResourcesValue.Soul, price);
    }

    public void UpdateTotal(int total)
    {
        this.total = total;
        txtNum.Text = $"{total}";
        btnBuy.On = total < max;
    }
}
