namespace Tovana.Modules.Money;

/// <summary>A coin that the child can pay with.</summary>
public sealed class MN608_Coin : LoosePiece
{
    /// <summary>10 or 1.</summary>
    public int value;

    /// <summary>How wide a ten is; a one is smaller.</summary>
    public const float TenSize = 136;

    public static MN608_Coin Add(Node parent, int value, Vector2 at, int order)
    {
        var coin = parent.Picture(Things.Coin($"{value}", value == 10 ? Things.Gold : Things.Silver), at, SizeOf(value), order).Node;
        coin.Name = $"coin {value}";
        return coin.Add<MN608_Coin>(own => own.value = value);
    }

    private static float SizeOf(int value) => value == 10 ? TenSize : 112;
}
