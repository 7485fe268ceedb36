namespace Game;

/// The premium tiers, by money spent.
public enum TypePremiumUser { None, Gold, Platium, Diamond, Luxury, Supreme, BigBoss }
