using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

/// <summary>There is a text for every key that the game asks for.</summary>
partial class TextsExist : ContentRule
{
    const int Tips = 10;

    public override IEnumerable<string> Breaches()
    {
        var texts = new Missing(Assets.Get<LanguageData>("Languages/English")!.currentLanguageStrings);
        Localize.CurrentLanguageStrings = texts;
        foreach (var type in (Type[])[typeof(UtilityGame), typeof(SkillLocalization)])
            foreach (var message in type.GetProperties(BindingFlags.Static | BindingFlags.Public))
                if (message.PropertyType == typeof(string) && message.SetMethod == null) message.GetValue(null);
        foreach (var key in Keys().Concat(Spoken())) Localize.Text(key);
        return texts.Keys.Order().Select(key => $"there is no text \"{key}\"");
    }

    static IEnumerable<string> Keys() =>
    [
        .. Enumerable.Range(0, Tips).Select(tip => $"tip_{tip}"),
        .. Enum.GetValues<TypeResourcesValue>().Where(currency => currency != TypeResourcesValue.None)
            .Select(currency => ResourcesUtil.GetNameFromType(TypeResources.Resources, (int)currency)),
        .. Data.heroCollection.ListHero.Select(hero => hero.Description),
        .. Data.unlockData.listDataUnlock.SelectMany(row => new[] { row.localName, row.keyDescription }),
        .. Data.rebirthData.rebirthLevelData.Select(row => row.title),
        .. Data.rebirthData.listGodPassive.Select(passive => passive.description),
        .. Templates.Of(typeof(GameContent).Assembly).Paths
            .SelectMany(path => Assets.Get<SceneObject>(path)!.AllBelow<Localize>(hidden: true)).Select(label => label.localizationKey),
        .. LimitedEvents.Now.All.Select(row => row.Title),
        .. Parts.All<HostWords>().Select(host => host.Component.says),
        .. Parts.All<SatchelTile>().Select(tile => tile.Component.about),
        .. AskedInside(),
    ];

    /// <summary>Those that stand in the code.</summary>
    static IEnumerable<string> Spoken([CallerFilePath] string here = "") =>
        from file in Directory.EnumerateFiles(Path.Combine(Path.GetDirectoryName(here)!, "../../../../src/Game"), "*.cs", SearchOption.AllDirectories)
        from call in Call().Matches(File.ReadAllText(file))
        select call.Groups[1].Value;

    [GeneratedRegex(@"Localize\.Text\(""(\w+)""[,)]")]
    private static partial Regex Call();

    /// <summary>What else looks its texts up by itself.</summary>
    static IEnumerable<string> AskedInside()
    {
        UtilityGame.ForEachEnum<RarityType>(rarity => UtilityGame.GetLocalizeRarity(rarity));
        UtilityGame.ForEachEnum<TypePremiumUser>(member => UtilityGame.GetLocalizeMember(member));
        var goods = Data.accessoriesData;
        IEnumerable<BaseItem> items =
        [
            .. goods.listAccessoriesData,
            .. goods.listRecipesData,
            .. goods.listMaterialData,
            .. goods.listCardData,
            .. goods.listCrystalData,
            .. goods.listKeyItemData,
            .. goods.ChestItemData,
            .. goods.RarityItemData,
        ];
        foreach (var item in items) _ = item.NameLocalize + item.GetDescription() + item.GetStat(0);
        foreach (var crate in goods.listCratesData)
            _ = Localize.Text(crate.name) + Localize.Text(crate.localize);
        foreach (var row in Data.dataAchievement.listAchievement) _ = row.name + Localize.Text(row.description);
        foreach (var list in (DailyQuestType[])[DailyQuestType.Normal, DailyQuestType.NewJourney])
            foreach (var quest in Data.GetQuestData(list).listQuest) QuestText.Of(quest, new() { type = list });
        foreach (var skill in Data.skillCollection.ListSkill) _ = skill.Name + skill.Description;
        foreach (var hero in Data.heroCollection.ListHero) _ = hero.Name;
        foreach (var difficulty in Difficulty.All)
            for (var land = 0; land < MapLevelManager.Instance.NumberMap; land++) LandEnd.Words(difficulty.Id, land);
        for (var monster = 0; monster < Data.listEnemiesName.Count; monster++) _ = Data.GetEnemyNameById(monster);
        return [];
    }

    /// <summary>Hands out texts and keeps the keys that have none.</summary>
    sealed class Missing(IReadOnlyDictionary<string, string> texts) : IReadOnlyDictionary<string, string>
    {
        readonly SortedSet<string> keys = [];

        public bool TryGetValue(string key, out string value)
        {
            if (texts.TryGetValue(key, out value!)) return true;
            keys.Add(key);
            return false;
        }

        public IEnumerable<string> Keys => keys;
        public bool ContainsKey(string key) => TryGetValue(key, out _);
        public string this[string key] => texts[key];
        public IEnumerable<string> Values => [];
        public int Count => texts.Count;
        public IEnumerator<KeyValuePair<string, string>> GetEnumerator() => texts.GetEnumerator();
        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }
}
