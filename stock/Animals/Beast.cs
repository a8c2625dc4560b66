namespace Tovana.Stock;

/// <summary>An animal on four legs, seen from its side, with its face to the child.</summary>
internal sealed record Beast(IHead Head, Color Fur) : Animal(Fur)
{
    public Color Belly { get; init; } = Fur.Lighter(0.4f);

    /// <summary>Paws or hooves.</summary>
    public Color Feet { get; init; } = Fur.Darker(0.14f);

    public bool HasHooves { get; init; }

    /// <summary>Whether the trunk is a cloud of wool.</summary>
    public bool IsWoolly { get; init; }

    /// <summary>Whether hair hangs from its flanks nearly to the ground.</summary>
    public bool HasLongHair { get; init; }

    /// <summary>Tall plates that stand on its back.</summary>
    public Color? Plates { get; init; }

    /// <summary>Thick skin on its back, with knobs and thorns. Who has it can pull in its head below it, and knows how to use its tail.</summary>
    public Color? Armour { get; init; }

    public Marks Marks { get; init; }

    /// <summary>How many spots it has that a child can count.</summary>
    public int CountedSpots { get; init; }
    public Color MarkColor { get; init; }
    public Tail Tail { get; init; } = Tail.Short;
    public Color TailTip { get; init; } = Fur;
    public float TailSize { get; init; } = 0.85f;

    /// <summary>The hair on the back of the neck.</summary>
    public Color? Mane { get; init; }

    public float Length { get; init; } = 190;
    public float Height { get; init; } = 100;
    public float Legs { get; init; } = 58;
    public float LegWidth { get; init; } = 36;

    /// <summary>How far the head is above and before the shoulders.</summary>
    public Vector2 Neck { get; init; } = new(24, 14);

    public float HeadSize { get; init; } = 0.74f;

    /// <summary>How it runs: in leaps, or else by turns, one leg of each pair.</summary>
    public bool Leaps { get; init; }

    /// <summary>Whether it never walks but only leaps.</summary>
    public bool Hops { get; init; }

    /// <summary>How far the tail swings, in degrees.</summary>
    public float Wag { get; init; } = 10;

    public float NeckWidth { get; init; } = 56;

    /// <summary>A little darker than the head, so that one tells them apart.</summary>
    public Color Coat { get; init; } = Fur.Darker(0.07f);

    public Color LegColor { get; init; } = Fur.Darker(0.07f);

    internal float Radius => Height / 2;

    internal bool HasThickTail => Tail is Tail.Thick or Tail.Club or Tail.Spiked;

    /// <summary>From the hip to the shoulder.</summary>
    internal float Back => Length - (Height * 0.94f);

    /// <summary>Legs end round, so thick ones end higher above the ground.</summary>
    internal float Ankle => MathF.Max(11, (LegWidth / 2) - 5);

    internal float HipHeight => Legs + Radius;

    public override SkeletonData Make(string name) => Quadruped.Make(name, this);
}
