/*
 * Keeps one costume record for each hero asked about, created on first request.
 */
namespace Game;

/// <summary>The costumes that the player owns, by hero.</summary>
public sealed class DataSkinHeroManager
{
    public List<DataSkinHero> dataSkinHero = [];

    /// <summary>
    /// Returns the stored record, so costumes added to its list belong to the player's data at
    /// once.
    /// </summary>
    public DataSkinHero GetDataSkinHero(int heroId)
    {
        if (dataSkinHero.Find(hero => hero.heroId == heroId) is { } found) return found;
        var added = new DataSkinHero(heroId);
        dataSkinHero.Add(added);
        return added;
    }
}

public sealed class DataSkinHero
{
    public int heroId;
    public List<int> ownedSkinsId = [];

    DataSkinHero() { }

    public DataSkinHero(int heroId) => this.heroId = heroId;
}
