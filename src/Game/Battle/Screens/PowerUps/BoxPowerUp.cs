using static Game.TypeResourcesValue;

namespace Game;

/// <summary>The power-ups that a hero may take into a battle. Any number can be on; one is in focus, and told about.</summary>
public sealed class BoxPowerUp : Component
{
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

    /// <summary>Prices and strength follow how far the player has come.</summary>
    public void UpdateInfoListPowerUp(int id)
    {
        var (tables, campaign) = (ObjectDataManager.Instance, MapLevelManager.Instance);
        for (var kind = 0; kind < _listPowerUp.Length; kind++)
        {
            var percent = (int)(tables.GetPercentPowerUp(id, kind) * 100);
            _listPowerUp[kind].SetInfoBtnPower(DataPowerUp.GetNamePower(UtilityGame.listNamePowerUp[kind], percent), campaign.GetTotalPowerUp(kind), tables.GetPricePowerUp(id, kind));
        }
        SelectPowerUp(0);
    }

    /// <summary>Which of them are on.</summary>
    public bool[] GetListPowerUp() => Array.ConvertAll(_listPowerUp, button => button.Data.isActive);

    public void SelectPowerUp(int index) => _listPowerUp[index].UpdatePowerUpState();

    public void BuyPowerUp(int index)
    {
        var (button, ledger) = (_listPowerUp[index], ResourcesUtil.Instance);
        if (!ledger.Has(Soul, button.Data.price))
        {
            onLackResource();
            return;
        }
        using (SaveGuard.Hold())
        {
            ledger.SubResource(TypeResources.Resources, (int)Soul, button.Data.price, ItemSources.ShopGem + "power_up", $"{index}", save: true);
            ledger.AddResource(TypeResources.PowerUp, index, 1, ItemSources.ShopGem + "power_up", $"{index}", isSave: true, isBuy: true);
        }
        button.UpdateTotal();
    }

    void UpdateDescription(int index) => _description.Text = _listPowerUp[index].Data.txtDes;

    void UpdateSelected(int index)
    {
        foreach (var button in _listPowerUp)
            if (button._indexPowerUp == index) button.Active();
            else button.Deactive();
    }

    void Deselected() => _description.Text = "";
}
