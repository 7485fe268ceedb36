namespace Game;

/// <summary>The premium tiers, by money spent.</summary>
public enum TypePremiumUser { None, Gold, Platium, Diamond, Luxury, Supreme, BigBoss }
