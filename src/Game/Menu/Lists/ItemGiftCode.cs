namespace Game;

/// <summary>A reward, a price or a prize in the menu. A press tells more about it, or shows who comes with it.</summary>
public class ItemGiftCode : ItemviewEndGameBase
{
    /// <summary>Plays when the reward is handed out.</summary>
    public Motion? animation;

    public override void OnClick()
    {
        if (ItemData is not { type: TypeResources.Hero, id: var hero })
        {
            base.OnClick();
            return;
        }
        Menu.controllerPanel.OpenPopupAndCloseParent(TypeWindowInMainMenu.CharacterInfomation);
        Menu.characterInfo?.OnSelectHero(hero);
    }

    /// <summary>Only the picture and the amount.</summary>
    public void SetItemGrayGacha(Item item)
    {
        SetItem(item, false, 0);
        txtName.Text = "";
    }

    public void PlayEffect() => animation?.Play(animation.Begin);

    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;
}
