/*
 * Fills its own fields from one row of the table; `DataLevel.GetPower` multiplies attack, defence
 * and health by three of them when a monster counts as special.
 */
namespace Game;

/// <summary>What makes a monster special: factors on the ordinary one.</summary>
[Table("Data/CSVSpecialEnemy")]
public sealed class CSVDataSpecialEnemy : ITable
{
    public float specialAttack, specialDef, specialHp, specialCritRate, specialCritDamage, specialMoveSpeed, specialAttackSpeed;
    public float specialMagicResistance, specialExp, specialSize, specialGold, specialScore;

    public void LoadDataSpecialEnemy(TextAsset csvDataSpecialEnemy) => CSVReader.ReadFirst(csvDataSpecialEnemy).Fill(this);

    void ITable.Load(TableTexts texts) => LoadDataSpecialEnemy(texts.Main);
}
