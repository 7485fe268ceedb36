namespace Game;

/// <summary>The screen of two heroes who fight each other: the opponent's side mirrors that of the player.</summary>
public partial class ControlUIPVP : ControlUIModeBase
{
    const float HintTime = 0.5f, ClearLead = 0.03f;

    public Label txtNamePlayer = null!, txtNameEnemy = null!, txtLevelEnemy = null!;
    public Bar SliderHpEnemy = null!, SliderEXPEnemy = null!;
    public Picture avatarEnemy = null!;
    public Label nameRebirthEnemy = null!;
    public SceneObject uiBonusIconEnemy = null!;

    /// <summary>Shown around the portrait of the hero who is ahead.</summary>
    public SceneObject laurelPlayer = null!, laurelEnemy = null!;

    /// <summary>Says that this fight can't be left.</summary>
    public SceneObject cantExit = null!;

    ControlUIBonusIcon controlUIBonusIconEnemy => field ??= Mirrored(uiBonusIconEnemy);

    protected static ManagerPVPMode pvpControls => (ManagerPVPMode)Battle;

    static ControlUIBonusIcon Mirrored(SceneObject parent)
    {
        var strip = ControlUIBonusIcon.Create(parent);
        strip.Reverse();
        return strip;
    }

    public override void UpdateUI()
    {
        base.UpdateUI();
        SetName();
        Show(avatarEnemy, ObjectDataManager.Instance.GetIconPlayer(pvpControls.dataEnemy.h));
    }

    public override void InitIcons()
    {
        CheckAuto();
        var (own, other) = (pvpControls.dataHero, pvpControls.dataEnemy);
        controlUIBonusIcon.SetAccessory(own.al);
        controlUIBonusIconEnemy.SetAccessory(other.al);
        UpdateRebirthData(nameRebirth, own.lr);
        UpdateRebirthData(nameRebirthEnemy, other.lr);
    }

    protected virtual void SetName()
    {
        txtNamePlayer.Text = pvpControls.namePlayer;
        txtNameEnemy.Text = pvpControls.nameEnemy;
    }

    public override void OnChangeHP(PlayerController hero, PlayerHealth health)
    {
        if (!hero.isEnemy) base.OnChangeHP(hero, health);
        else if (!hero.isDead) SliderHpEnemy.Value = health.GetPercent();
        ShowLead();
    }

    /// <summary>Shows who would win if time were over.</summary>
    void ShowLead()
    {
        var lead = SliderHpPlayer.Value - SliderHpEnemy.Value;
        Crown(pvpControls.mController, laurelPlayer, lead);
        Crown(pvpControls.eController, laurelEnemy, -lead);
    }

    /// <summary>The laurel comes with a clear lead and stays until the lead is lost, so that it doesn't flicker.</summary>
    static void Crown(PlayerController? hero, SceneObject laurel, float lead)
    {
        laurel.On = lead > (laurel.On ? 0 : ClearLead);
        hero?.ShowLead(laurel.On);
    }

    /// <summary>The opponent's experience isn't known, so his bar shows anything.</summary>
    public override void SetValueEXPProcess(float share, bool isEnemy)
    {
        if (isEnemy) SliderEXPEnemy.Value = RandNumber.Random01();
        else base.SetValueEXPProcess(share, false);
    }

    public override void SetTextLevel(int level, bool isEnemy)
    {
        if (isEnemy) txtLevelEnemy.Text = $"{level}";
        else base.SetTextLevel(level, false);
    }

    public override void OnOffBonusUI(TypeBonusInMap typeBonus, bool value, bool isEnemy)
    {
        if (isEnemy) controlUIBonusIconEnemy.OnOffBonusUI(typeBonus, value);
        else base.OnOffBonusUI(typeBonus, value, false);
    }

    public void ShowCantExit()
    {
        if (cantExit.On) return;
        cantExit.On = true;
        After(HintTime, HideCantExit);
    }

    void HideCantExit() => cantExit.On = false;
}
