using static Game.UtilityGame;

namespace Game;

/// <summary>A hero at his limits may begin again: what he is now, and what he will be.</summary>
public sealed class ControlUIRebirth : StaticPanel
{
    const int TextSpacing = 19;
    const float Sweeps = 0.5f, Swept = 620;

    public RebirthStateUI current = null!, next = null!, last = null!;

    /// <summary>All that is gone after the last rebirth.</summary>
    public SceneObject border = null!, way = null!;
    public Price price = null!;

    /// <summary>What the hero still lacks, so that the player reads it before he saves for the price.</summary>
    public Label needs = null!, done = null!;

    static RebirthData Rebirths => ObjectDataManager.Instance.rebirthData;
    static RebirthLevelData Next => Rebirths.GetRebirthLeveData(Hub.currentDataPlayer!.rebirthLevel + 1);

    static bool IsReady => Hub.CanRebirth() || Hub.isTest;

    public override void Open()
    {
        base.Open();
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.ShowPopUp);
        Init();
    }

    public override void Close()
    {
        base.Close();
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.HidePopUp);
    }

    public void Init()
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        var goesOn = hero.rebirthLevel < Rebirths.levelMax;
        current.Init(hero.Name, hero.Level + 1, hero.rebirthLevel);
        next.Object.On = next.gifts.On = current.Object.On = current.gifts.On = border.On = way.On = goesOn;
        last.Object.On = last.gifts.On = !goesOn;
        if (!goesOn) last.Init(hero.Name, hero.Level + 1, hero.rebirthLevel);
        needs.Text = goesOn && !IsReady ? Localize.Text("rebirth_needs", MAX_HERO_LEVEL + 1) : "";
        done.Text = goesOn ? "" : Localize.Text("rebirth_done");
        if (!goesOn) return;
        next.Init(hero.Name, 1, hero.rebirthLevel + 1);
        price.Show((TypeResourcesValue)Next.price.id, Next.price.value);
    }

    /// <summary>Says what it takes, if the hero isn't ready.</summary>
    public void RebirthOnClick()
    {
        if (IsReady) Rebirth();
        else
            Menu.OpenInfoPopup(
                Localize.Text("rebirth"),
                Localize.Text("rebirth_rule", MAX_HERO_LEVEL + 1),
                TextSpacing);
    }

    public void Rebirth()
    {
        if (Hub.currentDataPlayer!.rebirthLevel >= Rebirths.levelMax) return;
        // Developers have it for nothing.
        var price = Hub.isTest ? new Item(Next.price) { value = 0 } : Next.price;
        var level = Hub.currentDataPlayer.Level + 1;
        Purchase.Ask(Localize.Text("rebirth_confirm"), price, () =>
        {
            if (Next.Buy(price)) ShowBegun(level);
        });
    }

    void ShowBegun(int levelBefore)
    {
        this.PostEvent(EventID.UpdateAchievementProcess);
        // The light of the new one takes the place of the old.
        current.Object.On = current.gifts.On = way.On = false;
        Glide.Move(border, new(-Swept, 0, 0), Sweeps).Then(() => ShowReborn(levelBefore));
    }

    void ShowReborn(int levelBefore)
    {
        border.Place = Vector3.Zero;
        Init();
        PopupManager.Instance.GetPoup<Reborn>(PopupType.Reborn)?.Show(levelBefore);
    }
}
