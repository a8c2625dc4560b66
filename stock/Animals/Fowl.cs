namespace Tovana.Stock;

/// <summary>A bird: seen from its side, or upright with its belly to the child.</summary>
internal sealed record Fowl(IHead Head, Color Fur) : Animal(Fur)
{
    public Color Belly { get; init; } = Fur.Lighter(0.4f);

    /// <summary>The breast of a bird that is seen from its side.</summary>
    public Color? Breast { get; init; }

    public Color Wing { get; init; } = Fur.Darker(0.12f);
    public Color Feet { get; init; } = Color.Rgb(0xF79433);
    public bool IsUpright { get; init; }

    /// <summary>Feathers that stand up at the back.</summary>
    public bool HasFan { get; init; }

    /// <summary>The colour of the feathers at the back, where it isn't that of the wings.</summary>
    public Color? Fan { get; init; }

    /// <summary>Small dark spots on trunk and wings.</summary>
    public Color? Flecks { get; init; }

    public bool IsWebbed { get; init; }

    /// <summary>What it has behind it instead of feathers.</summary>
    public Tail? Tail { get; init; }

    /// <summary>Whether it has small arms instead of wings.</summary>
    public bool HasArms { get; init; }

    public float LegWidth { get; init; } = 9;
    public float Length { get; init; } = 150;
    public float Height { get; init; } = 110;
    public float Legs { get; init; } = 30;
    public Vector2 Neck { get; init; } = new(28, 18);
    public float HeadSize { get; init; } = 0.64f;
    public float WingLength { get; init; } = 96;

    /// <summary>How far it rocks from foot to foot.</summary>
    public float Waddle { get; init; } = 3;

    /// <summary>How far a lifted wing is turned from a folded one; the far one of an upright bird turns the other way.</summary>
    internal float WingUp => IsUpright ? 118 : HasArms ? 80 : -74;

    public override SkeletonData Make(string name) => Bird.Make(name, this);
}
