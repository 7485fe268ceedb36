namespace Game;

/// <summary>The screen of a battle. It shows what the battle pushes into it, and hears itself of health, combos and monsters.</summary>
public abstract partial class ControlUIModeBase : Component
{
    sealed class Current
    {
        public ControlUIModeBase? Screen;
    }

    /// <summary>That of the running battle.</summary>
    public static ControlUIModeBase? controls
    {
        get => Application.State<Current>().Screen;
        protected set => Application.State<Current>().Screen = value;
    }

    public ControlUILoading? controlUILoading;
    public Bar SliderHpPlayer = null!, SliderEXPPlayer = null!;
    public Label txtTime = null!, txtLevel = null!, txtCombo = null!;

    /// <summary>Red edges while the hero is hurt.</summary>
    public SceneObject? bloodHurt;

    public UIAniamtionOnOff comboHit = new();
    public SceneObject? warningSpecial;

    /// <summary>An arrow, drawn as the wind blows to the right.</summary>
    public Picture? imgWind;

    public Picture IconFaceChar = null!;
    public Label? nameRebirth;
    public Picture? btnIconAttack, btnIconJump, btnIconDash;
    public EventCoinUIController? eventCoinUI;

    /// <summary>Where the icons of what helps the hero are put.</summary>
    public SceneObject uiBonusIcon = null!;

    public ControlUIBonusIcon controlUIBonusIcon => field ??= ControlUIBonusIcon.Create(uiBonusIcon);

    protected static ManagerModeBase Battle => ManagerModeBase.Instance;

    protected override void OnCreated() => controls = this;

    protected override void OnStarted()
    {
        controls = this;
        Navigator.Home = PauseOrGoOn;
        this.When<PlayerHealth>(EventID.ChangeHP, health => OnChangeHP(health.Hero!, health));
        this.When<BaseCharacterController>(EventID.SpawnEnemy, fighter =>
        {
            if (fighter is EnemyController monster) ShowWarning(monster);
        });
        this.When<int>(EventID.ComboHit, OnComboHited);
        TellOfItems();
    }

    /// <summary>Fills the screen when setup, map and hero are there.</summary>
    public virtual void UpdateUI()
    {
        InitIcons();
        lockMoveTouch.On = true;
        TurnOffLoading();
        LoadIconPlayerInGame();
    }

    public virtual void InitIcons()
    {
        CheckAuto();
        controlUIBonusIcon.SetIcons();
        UpdateRebirthData(nameRebirth, Battle.dataHero.lr);
    }

    public virtual void OnOffBonusUI(TypeBonusInMap typeBonus, bool value, bool isEnemy) =>
        controlUIBonusIcon.OnOffBonusUI(typeBonus, value);

    public virtual void ShowWarning(EnemyController monster)
    {
        if (monster is { isBoss: false, isSpecial: true }) Warn(warningSpecial);
    }

    /// <summary>It plays anew when it is still to be seen.</summary>
    protected static void Warn(SceneObject? warning)
    {
        if (warning == null) return;
        warning.On = false;
        warning.On = true;
    }

    /// <summary>The bar of the fallen stays as it is.</summary>
    public virtual void OnChangeHP(PlayerController hero, PlayerHealth health)
    {
        if (!hero.isDead) SliderHpPlayer.Value = health.GetPercent();
    }

    public virtual void SetValueEXPProcess(float share, bool isEnemy) => SliderEXPPlayer.Value = share;

    public virtual void SetTextLevel(int level, bool isEnemy) => txtLevel.Text = $"{level}";

    public void SetEventCoin(int count) => eventCoinUI?.UpdateCoin(count);

    public void SetTimeOverState(int minutes, int seconds)
    {
        txtTime.Object.Parent!.On = true;
        txtTime.Text = $"{minutes:D2}:{seconds:D2}";
    }

    /// <summary>For battles without a limit: the clock goes with its plate.</summary>
    public void HideTime() => txtTime.Object.Parent!.On = false;

    public void ShowWind(bool blows)
    {
        if (imgWind != null) Reveal.Switch(imgWind.Object.Parent!, blows);
    }

    public void ChangeWind(bool isLeft) => imgWind?.Object.Scale = new(isLeft ? -1 : 1, 1, 1);

    public virtual void LoadIconPlayerInGame()
    {
        var icons = ObjectDataManager.Instance.listIconPlayerInGame;
        if ((uint)Battle.dataHero.h >= (uint)icons.Count) return;
        var own = icons[Battle.dataHero.h];
        Show(IconFaceChar, own.avatar);
        Show(btnIconAttack, own.attack);
        Show(btnIconJump, own.jump);
        Show(btnIconDash, own.dash);
    }

    public static void Show(Picture? picture, Region? region)
    {
        if (picture != null && region != null) (picture.Atlas, picture.Sprite) = (region.Atlas, region.Name);
    }

    /// <summary>The title of a reborn hero.</summary>
    public static void UpdateRebirthData(Label? label, int level)
    {
        if (label == null) return;
        label.Object.On = level > 0;
        if (level > 0) label.Text = Localize.Text(ObjectDataManager.Instance.rebirthData.GetRebirthLeveData(level).title);
    }

    public void TurnOnLoading() => controlUILoading?.TurnOnLoading();
    public void TurnOffLoading() => controlUILoading?.TurnOffLoading();
}
