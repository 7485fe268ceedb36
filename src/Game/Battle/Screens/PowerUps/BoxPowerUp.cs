using static Game.TypeResourcesValue;

namespace Game;

/// <summary>The power-ups that a hero may take into a battle. Any number can be on; one is in focus, and told about.</summary>
public sealed class BoxPowerUp : Component
{
    static readonly Colour Taken = Colour.Of(0x9df27a), Waiting = Colour.Of(0xffd95e);

    public Label _description = null!;

    /// <summary>By kind.</summary>
    public ButtonSelectPowerUp[] _listPowerUp = [];

    /// <summary>Told when there are too few souls to buy one.</summary>
    public Action onLackResource = static () => { };

    protected override void OnCreated()
    {
        foreach (var button in _listPowerUp)
        {
            button.onSelectPowerUp = SelectPowerUp;
            button.onBuyPowerUp = BuyPowerUp;
            button.onDeselected = Deselected;
            button.OnSelected = index =>
            {
                UpdateDescription(index);
                UpdateSelected(index);
            };
        }
    }

    /// <summary>Nothing is picked yet but the first, if the player has it.</summary>
    public void UpdateInfoListPowerUp(int id)
    {
        foreach (var button in _listPowerUp) button.Clear();
        Refresh(id);
        SelectPowerUp(0);
    }

    /// <summary>Prices and strength follow how far the player has come. What he has picked stays.</summary>
    public void Refresh(int id)
    {
        var (tables, campaign) = (ObjectDataManager.Instance, MapLevelManager.Instance);
        for (var kind = 0; kind < _listPowerUp.Length; kind++)
        {
            var percent = (int)(tables.GetPercentPowerUp(id, kind) * 100);
            var words = DataPowerUp.GetNamePower(UtilityGame.listNamePowerUp[kind], percent);
            _listPowerUp[kind].SetInfoBtnPower(words, campaign.GetTotalPowerUp(kind), tables.GetPricePowerUp(id, kind));
        }
    }

    /// <summary>To the first of them: a press there costs nothing.</summary>
    public void LeadKeys() => Focus.GoTo(_listPowerUp[0].face);

    /// <summary>Which of them are on.</summary>
    public bool[] GetListPowerUp() => Array.ConvertAll(_listPowerUp, button => button.Data.isActive);

    public void SelectPowerUp(int index) => _listPowerUp[index].UpdatePowerUpState();

    public void BuyPowerUp(int index)
    {
        var button = _listPowerUp[index];
        if (button.Data.total >= button.Data.max) return;
        if (!Ledger.Has(Soul, button.Data.price)) onLackResource();
        else if (MapLevelManager.BuyPower(index, button.Data.price)) ShowBought(button);
    }

    /// <summary>It stays at home until it is pressed, and says so. In focus, that press would switch it off.</summary>
    void ShowBought(ButtonSelectPowerUp bought)
    {
        foreach (var button in _listPowerUp) button.Deactive();
        bought.Bought();
        (_description.Text, _description.Colour) = (Localize.Text("power_up_waits"), Waiting);
    }

    /// <summary>In green only if the hero takes it along.</summary>
    void UpdateDescription(int index)
    {
        var power = _listPowerUp[index].Data;
        (_description.Text, _description.Colour) = (power.txtDes, power.isActive ? Taken : Colour.White);
    }

    void UpdateSelected(int index)
    {
        foreach (var button in _listPowerUp)
            if (button._indexPowerUp == index) button.Active();
            else button.Deactive();
    }

    void Deselected() => _description.Text = "";
}
