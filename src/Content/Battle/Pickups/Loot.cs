/*
 * Builds the templates of what can be picked up: coins, souls, potions, poison, fruit and
 * accessories. Each starts with a rules object that is handed to Thing, which gives it a picture,
 * a body and two circles. Labels, lights and motions are added afterwards and refer to what Thing
 * has stored in the rules. The order matters: Thing attaches the rules to their object, Text needs
 * that object, and Taken needs the label from Text. The motions in turn drive the rules, calling
 * ShowText when a thing is taken and Despawn when it is done.
 */
namespace Content;

/// <summary>Things that monsters and traps drop, and how they move.</summary>
static class Loot
{
    static readonly Colour Gold = Colour.Of(0xffe27a), Pink = Colour.Of(0xffb4d2), Bone = Colour.Of(0xfff0d2), Night = Colour.Of(0x0e1638);

    /// <summary>How long a potion's burst lasts, and its sign is seen.</summary>
    const float Drinking = 1.1f;

    [Template("Battle/Coin")]
    static SceneObject Coin() => Coin(new CoinInGame(), Colour.White);

    /// <summary>Reddish, so that nobody takes it for gold.</summary>
    [Template("Battle/EventCoin")]
    static SceneObject EventCoin() => Coin(new EventCoinInGame(), Colour.Of(0xff9a7a));

    /// <summary>
    /// Shared by gold and event coins, which differ in their rules and their tint.
    /// </summary>
    static SceneObject Coin(CoinInGame rules, Colour colour)
    {
        var coin = Thing(rules, "coin_0", 44, bounce: 0.55f);
        var look = rules.look.Object;
        rules.look.Colour = colour;
        // Behind the fighters: there are many, and they leap high.
        coin.DrawLayer = DrawLayer.Default;
        // Works together with the layer above: -1 puts the coin below whatever has order 0 in the
        // same layer.
        rules.look.Order = -1;
        rules.audioCoin = Heard("Coin");
        // Has to come before Taken, which reads rules.text and would fail on null.
        Text(rules, 26, Gold);
        return coin.With(rules.anim = new Motion(
            new MotionState("Turn", 0.6f, loop: true).Frames(rules.look, 10, "coin_0", "coin_1", "coin_2", "coin_3", "coin_4", "coin_5"),
            Taken("gold", rules, look)) { Begin = "Turn" });
    }

    /// <summary>Souls are gems.</summary>
    [Template("Battle/Soul")]
    static SceneObject Soul()
    {
        var rules = new SoulInGame { audioCoin = Heard("Soul") };
        // The reach of 0.6 is twice the default, and without a bounce value the soul does not
        // spring back from the ground.
        var soul = Thing(rules, "soul", 48, touch: 0.6f);
        var look = rules.look.Object;
        Text(rules, 30, Pink);
        soul.Add(Light(0xff8fb4, 120));
        // The idle state starts and ends on the same values, so it can loop smoothly. Only the
        // picture sways, while the body stays where physics has put it.
        return soul.With(rules.anim = new Motion(
            new MotionState("appear", 0.2f).Scale(look, (0, 0.5f), (0.2f, 1)),
            new MotionState("idle", 1.6f, loop: true)
                .Move(look, (0, 0, 0), (0.8f, 0, 0.12f), (1.6f, 0, 0))
                .Turn(look, (0, -6), (0.8f, 6), (1.6f, -6)),
            Taken("die", rules, look),
            Fading("gone", 0.4f, rules.look)));
    }

    [Template("Battle/PotionHealth")]
    static SceneObject Health() => Healing(new BonusInGame { typeBonus = TypeBonusInMap.HP, jumpOne = true }, "potion", 0xff8a7a);

    [Template("Battle/PotionDefence")]
    static SceneObject Defence() => Potion(TypeBonusInMap.Def, "drop_defence", 0x8ab8ff, "shield");

    [Template("Battle/PotionSpeed")]
    static SceneObject Speed() => Potion(TypeBonusInMap.Speed, "drop_speed", 0x8affb0, "move_speed");

    [Template("Battle/PotionAttack")]
    static SceneObject Attack() => Potion(TypeBonusInMap.Atk, "drop_attack", 0xffb07a, "sword");

    /// <summary>Its sign is that of the icon which then shows that it works.</summary>
    static SceneObject Potion(TypeBonusInMap kind, string sprite, int light, string sign)
    {
        // Setting imgObj is what makes Drink add a rising sign to the burst.
        var rules = new BonusInGame { typeBonus = kind, jumpOne = true, isUseImgs = true, audioCoin = Heard("Strength"), imgObj = Sign(sign) };
        return Drink(rules, sprite, light);
    }

    /// <summary>Lies among good things in the trick arena.</summary>
    [Template("Battle/Poison")]
    static SceneObject Poison() => Healing(new BonusInGame { isTrap = true, jumpOne = true }, "drop_poison", 0xc07ae0);

    /// <summary>The fruit of the Sugar Thistle. It stays where it has fallen.</summary>
    [Template("Battle/Fruit")]
    public static SceneObject Fruit() => Healing(new BonusInGame { isTrap = true, jumpOne = true }, "fruit", 0xa8c85a);

    /// <summary>
    /// Serves the health potion, the poison and the fruit alike. They leave imgObj null, so their
    /// burst has no sign.
    /// </summary>
    static SceneObject Healing(BonusInGame rules, string sprite, int light)
    {
        (rules.cantShowEffect, rules.audioCoin) = (true, Heard("Potion"));
        return Drink(rules, sprite, light);
    }

    static SceneObject Drink(BonusInGame rules, string sprite, int light)
    {
        var potion = Thing(rules, sprite, 62, bounce: 0.6f, touch: 0.4f);
        // Thing has already attached the body, so it can be fetched and made heavier here.
        potion.Get<Body>()!.Mass = 1.35f;
        var look = rules.look.Object;
        var glow = Light(light, 130);
        potion.Add(glow);
        var shine = rules.shine = glow.Get<Picture>()!;
        // The drink has vanished after 0.3 seconds and its glow after 0.45, but Despawn waits
        // until 1.1. Anything else shown by the burst, such as the sign, would otherwise be cut
        // off.
        var burst = new MotionState("Effect", Drinking)
            .Scale(look, (0, 1), (0.1f, 1.5f), (0.3f, 0.2f)).Fade(rules.look, (0, 1), (0.15f, 1), (0.3f, 0))
            .Scale(glow, (0, 1), (0.2f, 2.2f), (0.45f, 2.6f)).Fade(shine, (0, 1), (0.15f, 1), (0.45f, 0))
            .Call(0, rules.ShowText).Call(Drinking, rules.Despawn);
        // These calls extend the burst that was made above, so they must run before it goes into
        // the Motion. The sign pops up to 1.25 times its size, rises to 2.6 and fades from 0.75
        // seconds on.
        if (rules.imgObj is { } sign)
        {
            potion.Add(sign);
            burst.Scale(sign, (0, 0.3f), (0.15f, 1.25f), (0.25f, 1)).Move(sign, (0, 0, 1), (0.25f, 0, 2), (Drinking, 0, 2.6f))
                .Fade(sign.Get<Picture>()!, (0, 1), (0.75f, 1), (Drinking, 0));
        }
        // Broken ends in Despawn like the burst, but never calls ShowText: the thing goes without
        // showing what it gives.
        return potion.With(rules.anim = new Motion(
            new MotionState("Idle", 0.9f, loop: true).Fade(shine, (0, 0.6f), (0.45f, 1), (0.9f, 0.6f)),
            burst,
            new MotionState("Broken", 0.35f).Scale(look, (0, 1), (0.08f, 1.25f), (0.35f, 0.4f)).Fade(rules.look, (0, 1), (0.35f, 0))
                .Fade(shine, (0, 1), (0.35f, 0)).Call(0.35f, rules.Despawn)) { Begin = "Idle" });
    }

    static SceneObject Sign(string icon)
    {
        var sign = BonusIcons.Icon(icon, BonusIcons.OfPotions, 58);
        // Hidden pictures are included, or they would keep another order when they are switched on
        // later. 3 is also the order of the value labels.
        foreach (var picture in sign.AllBelow<Picture>(hidden: true)) picture.Order = 3;
        return sign;
    }

    [Template("Battle/Accessory")]
    static SceneObject Accessory()
    {
        var rules = new AccessoryInGame { audioCoin = Heard("Item") };
        var item = Thing(rules, "sack", 62, touch: 0.45f);
        var look = rules.look.Object;
        Text(rules, 30, Bone);
        item.Add(rules.particle = Light(0xffe6a8, 150));
        // The seal comes switched off. The rules keep its motion, whose states are named after
        // rarities.
        item.Add(Seals.Build(out rules.recipeLight));
        return item.With(rules.anim = new Motion(
            new MotionState("Show", 0.5f).Scale(look, (0, 0.6f), (0.3f, 1.15f), (0.5f, 1)),
            Taken("Taken", rules, look),
            Fading("Gone", 0.8f, rules.look)));
    }

    /// <summary>A thing that falls, bounces and can be picked up.</summary>
    static SceneObject Thing(PickupInGame rules, string sprite, float width, float bounce = 0, float touch = 0.3f)
    {
        // The picture is a child of its own, so motions can scale, move and turn it without
        // touching the body or its circles.
        var look = Effects.Look(sprite, width);
        rules.look = look.Get<Picture>()!;
        // Some drawings have their pivot at their feet, others in their middle.
        rules.look.Pivot = new(0.5f, 0.5f);
        // The solid circle follows the drawn width: 62 gives a radius of 0.248. The trigger added
        // below has its own radius, so a thing can be reached from further away than it is solid.
        var solid = new SceneObject("Solid").With(new CircleShape { Radius = width / 250 });
        return new SceneObject(sprite, look, solid) { DrawLayer = DrawLayer.Front }.With(
            new Body { Gravity = 1.4f, Bounce = bounce, Grip = 0.25f, StoppedBy = ["Ground", "Wall"] },
            new CircleShape { Trigger = true, Radius = touch }, rules);
    }

    static void Text(PickupInGame rules, float size, Colour colour)
    {
        // The edge grows with the letters: size 30 gets one of about 3.3.
        rules.text = new Label
        {
            Font = Fonts.Wide, Size = size, Edge = size / 9, Colour = colour, EdgeColour = Night, Markup = false, Order = 3,
        };
        // Uses rules.Object, which exists only once Thing has attached the rules.
        rules.Object.Add(new SceneObject("Text") { DrawLayer = DrawLayer.Front }.With(rules.text));
    }

    /// <summary>The thing bursts, and its value rises from it.</summary>
    static MotionState Taken(string name, PickupInGame rules, SceneObject look) => new MotionState(name, 0.6f)
        .Scale(look, (0, 1), (0.07f, 1.6f), (0.2f, 0.1f)).Fade(rules.look, (0, 1), (0.1f, 1), (0.2f, 0))
        .Call(0, rules.ShowText)
        .Move(rules.text!.Object, (0, 0, 0.3f), (0.3f, 0, 1.05f), (0.6f, 0, 1.2f))
        .Fade(rules.text, (0, 1), (0.4f, 1), (0.6f, 0))
        .Call(0.6f, rules.Despawn);

    /// <summary>
    /// Fades the picture and nothing more. Unlike Taken it does not call Despawn, so removing the
    /// object is left to other code.
    /// </summary>
    static MotionState Fading(string name, float seconds, Picture look) => new MotionState(name, seconds).Fade(look, (0, 1), (seconds, 0));

    static SceneObject Light(int colour, float width)
    {
        var light = Effects.Look("drop_light", width);
        light.Get<Picture>()!.Colour = Colour.Of(colour);
        // Order 0 keeps the light below signs and labels, which have 3.
        light.Get<Picture>()!.Order = 0;
        return light;
    }

    static Sound? Heard(string name) => Assets.Get<Sound>("Sounds/Battle/Drops/" + name);
}
