/*
 * Runs one thing on the field from its throw until it is taken or vanishes. ThrowAccessory fills
 * and launches it; the first touch of the ground lets it glide to its hovering height and starts
 * the pull. From then on a touch by the hero or the arrival of the pull collects it, which books
 * the goods and plays the end. Both ways are open only while isGround is set and isTake is not.
 */
namespace Game;

/// <summary>A material, a recipe or a chest on the field. It can be taken once it has landed.</summary>
public class AccessoryInGame : LootInGame
{
    const string Appear = "Show", Taken = "Taken", Gone = "Gone", Claim = "_claim";
    const float Hover = 0.4f, RiseSpeed = 0.2f, FadeTime = 0.8f, ChestSize = 2;

    /// <summary>Things are rarer than coins, and come from farther away.</summary>
    const float Reach = 5;

    public Motion? anim;

    /// <summary>The light below all but recipes, and that of recipes: a state for each rarity, and one for taking it.</summary>
    public SceneObject? particle;
    public Motion? recipeLight;

    public TypeResources type;
    public int id, quantity;

    readonly HeroPull pull = new(Reach);
    MonsterDropTempData? once;
    bool isGround;

    protected override void OnShown()
    {
        base.OnShown();
        // The object comes from a pool, so flags left by its last use would make it count as taken
        // or landed before it is thrown.
        isTake = false;
        isGround = false;
    }

    /// <param name="once">What comes only once waits for him, however long the fight takes.</param>
    public void ThrowAccessory(TypeResources type, int id, int quantity, MonsterDropTempData? once = null)
    {
        this.once = once;
        this.type = type;
        this.id = id;
        this.quantity = quantity;
        if (text != null) text.Text = $"+{quantity}";
        // Must come after the fields above are set, since it picks look, light and size from type
        // and id.
        Dress();
        anim?.Play(Appear);
        Throw(new(RandNumber.Random(-5, 5) * 20, RandNumber.Random(150, 200)));
        if (once == null) After(timeDestroy, StartVanish);
    }

    void Dress()
    {
        if (particle != null) particle.On = type != TypeResources.Recipes;
        if (recipeLight != null) recipeLight.Object.On = false;
        // Set for other kinds too, because a pooled object may still have the double size of a
        // chest.
        Object.Scale = new(type == TypeResources.ChestItem ? ChestSize : 1);
        // Kinds that are no inventory items have no icon to look up and keep the look they have.
        if (!UtilityGame.IsItemInventory(type)) return;
        if (ObjectDataManager.Instance.GetIconAccessory(AccessoriesHelper.GetItemData(type, id)!.spriteName) is { } icon)
            (look.Atlas, look.Sprite) = (icon.Atlas, icon.Name);
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        // The touch that lands it does not collect; later ones, the ground's included, go through
        // the hero test.
        if (!isGround && other.Tag == PlayerController.TagGround) Land();
        else OnTouching(own, other);
    }

    /// <summary>A thing that lands on the hero touches him already.</summary>
    protected override void OnTouching(Shape own, Shape other)
    {
        if (isGround && !isTake && !isFlying && IsHero(other)) Collect(null);
    }

    void Land()
    {
        isGround = true;
        Stand();
        // Negative when it lies above the hovering height, hence the absolute value for the time:
        // landing 0.1 above the ground it rises 0.3, which takes 1.5 seconds at 0.2 a second.
        var rise = ManagerModeBase.Instance.groundY + Hover - Object.ScenePlace.Y;
        Glide.Move(Object, Object.Place + new Vector3(0, rise, 0), MathF.Abs(rise) / RiseSpeed);
        Light("");
        pull.Start();
        LetTake();
    }

    protected override void OnFrame(float dt)
    {
        // Bring stands last because it also moves the thing: it may run only when the other
        // conditions hold.
        if (isGround && !isTake && !isFetched && pull.Bring(this, dt)) Collect(null);
    }

    /// <summary>
    /// The hero is not needed, as the goods go to the battle's gains; a thing that comes only once
    /// is marked as taken here and not when it falls.
    /// </summary>
    protected override void Credit(PlayerController? hero)
    {
        ManagerModeBase.Instance.AddAccessory(type, id, quantity);
        once?.isTaken = true;
    }

    protected override void ShowTaken()
    {
        SoundManager.Instance.PlayAudioFile(audioCoin);
        Light(Claim);
        anim?.Play(Taken);
        After(FadeTime, Despawn);
    }

    /// <summary>
    /// The state is named after the rarity of the accessory that the recipe belongs to, plus the
    /// moment: "elite" on landing, "elite_claim" when taken.
    /// </summary>
    void Light(string moment)
    {
        if (type != TypeResources.Recipes || recipeLight == null) return;
        recipeLight.Object.On = true;
        recipeLight.Play(Band(AccessoriesHelper.GetAccessoryData(AccessoriesHelper.GetRecipesData(id).idAccessory).rarity) + moment);
    }

    static string Band(RarityType rarity) => rarity switch
    {
        RarityType.BASIC => "basic",
        RarityType.COMMON => "common",
        RarityType.ELITE => "elite",
        RarityType.UNIQUE => "unique",
        _ => "legendary",
    };

    /// <summary>
    /// Marked as taken first, so that neither touch nor pull can collect it during the 0.8 seconds
    /// of fading.
    /// </summary>
    protected override void StartVanish()
    {
        isTake = true;
        anim?.Play(Gone);
        After(FadeTime, Despawn);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        pull.End();
    }
}
