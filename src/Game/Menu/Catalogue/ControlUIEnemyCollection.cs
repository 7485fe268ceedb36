/*
 * Pages through the lands and shows the monsters of one as a grid of buttons, with details of the
 * chosen one beside them. LoadMap fills the buttons and chooses the first; a press comes back
 * through the callback given in Init and ends in LoadEnemy too. Whether a monster was met is read
 * in EnemyPicture.Init, and LoadEnemy takes it from there.
 */
namespace Game;

/// <summary>Who lives in a land, a page for each. The last one is its thief.</summary>
public sealed class ControlUIEnemyCollection : Component
{
    public Label nameMap = null!, description = null!;
    public Button btnBackMap = null!, btnNextMap = null!;
    public ItemCollection itemCollection = null!;

    /// <summary>The first monster's button; the others are copies of it.</summary>
    public ItemButtonEnemyCollection example = null!;
    public Grid gridButtonEnemy = null!;

    readonly List<ItemButtonEnemyCollection> buttons = [];

    public int indexMap { get; private set; }

    static ObjectDataManager Data => ObjectDataManager.Instance;

    /// <summary>
    /// The example is itself the first button, so LoadMap copies it only from the second monster
    /// on.
    /// </summary>
    protected override void OnCreated() => buttons.Add(example);

    protected override void OnShown() => LoadMap(0);

    public void OnClickBackMap() => LoadMap(indexMap - 1);
    public void OnClickNextMap() => LoadMap(indexMap + 1);

    void LoadMap(int map)
    {
        var lands = Data.listEnemyCollection;
        // Needs at least one land, as Clamp throws when the upper bound is below 0. It must be set
        // before LoadEnemy, which looks up the boss by it.
        indexMap = Math.Clamp(map, 0, lands.Count - 1);
        nameMap.Text = StageNames.Land(indexMap);
        btnBackMap.Object.On = indexMap > 0;
        btnNextMap.Object.On = indexMap < lands.Count - 1;
        int[] enemies = [.. lands[indexMap].enemyIds, lands[indexMap].boss];
        while (buttons.Count < enemies.Length) buttons.Add(SceneObject.Make(example, gridButtonEnemy.Object));
        // Buttons are reused and never removed: after a land of seven, a land of five hides the
        // last two.
        for (var i = 0; i < buttons.Count; i++)
        {
            buttons[i].Object.On = i < enemies.Length;
            if (i < enemies.Length) buttons[i].Init(enemies[i], LoadEnemy);
        }
        gridButtonEnemy.LayOut();
        LoadEnemy(buttons[0]);
    }

    /// <summary>Who was never met keeps his secrets.</summary>
    public void LoadEnemy(ItemButtonEnemyCollection chosen)
    {
        foreach (var button in buttons) button.chosen.On = button == chosen;
        var (id, seen) = (chosen.picture.id, chosen.picture.isShow);
        itemCollection.SetInfo(id);
        var isBoss = id == Data.listEnemyCollection[indexMap].boss;
        // Being unmet is tested first, so it hides a boss's text too. Boss keys count from 1: land
        // 0 reads "boss_1_describe".
        description.Text =
            !seen ? Localize.Text("not_met_yet")
            : isBoss ? Localize.Text($"boss_{indexMap + 1}_describe")
            : FoeLessons.Of(id);
    }
}

/// <summary>A monster's picture, dark until the player has met it.</summary>
public sealed class EnemyPicture : Component
{
    public Picture sprItem = null!;
    public Colour normalColor = Colour.White, lockCollor = Colour.Of(0x56669e);

    public int id { get; private set; }
    public bool isShow { get; private set; }

    public void Init(int id)
    {
        (this.id, isShow) = (id, GameCounter.Instance.allTimeCounterData.sawEnemies.Contains(id));
        sprItem.Sprite = $"{id}";
        sprItem.Colour = isShow ? normalColor : lockCollor;
    }
}

/// <summary>Chooses a monster.</summary>
public sealed class ItemButtonEnemyCollection : Component
{
    public EnemyPicture picture = null!;
    public SceneObject chosen = null!;

    Action<ItemButtonEnemyCollection>? onClickButton;

    /// <summary>
    /// Replaces the earlier callback, so a reused button calls back once.
    /// </summary>
    public void Init(int id, Action<ItemButtonEnemyCollection> onClickButton)
    {
        picture.Init(id);
        this.onClickButton = onClickButton;
    }

    public void OnClickButton() => onClickButton?.Invoke(this);
}
