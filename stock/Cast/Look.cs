namespace Tovana.Stock;

/// <summary>How a character on two legs looks and carries itself.</summary>
public sealed record Look(string Name, Color Fur)
{
    public Color Belly { get; init; } = Fur.Lighter(0.45f);
    public Color Muzzle { get; init; } = Fur.Lighter(0.55f);
    public Color Nose { get; init; } = Color.Rgb(0x4A3440);
    public Color OuterEar { get; init; } = Fur;
    public Color InnerEar { get; init; } = Color.Rgb(0xFFB3B8);
    public Color Cheeks { get; init; } = Color.Rgb(0xFF7F7F, 0.42f);
    public Ears Ears { get; init; } = Ears.Round;
    public Tail Tail { get; init; }

    /// <summary>The shirt; without one the belly shows.</summary>
    public Color? Shirt { get; init; }

    public Color? Scarf { get; init; }
    public Color? Trousers { get; init; }
    public Color? Shoes { get; init; }
    public Color Arms { get; init; } = Fur;
    public Dress Dress { get; init; }
    public Color DressColor { get; init; } = Fur;

    /// <summary>Whether there is a beak instead of a muzzle.</summary>
    public bool HasBeak { get; init; }

    /// <summary>Whether round glasses sit on the nose.</summary>
    public bool HasGlasses { get; init; }

    /// <summary>Dark patches around the eyes.</summary>
    public Color? Patches { get; init; }

    /// <summary>Three long claws on each hand and foot, for those who hang in trees.</summary>
    public Color? Claws { get; init; }

    /// <summary>The shell of a turtle, who also has a head and a belly of its own.</summary>
    public Color? Shell { get; init; }

    /// <summary>The name of a picture whose head takes the place of the drawn one: "tiger face", "girl".</summary>
    public string? Head { get; init; }

    /// <summary>Another main colour for a head from the pictures: that of a brown frog.</summary>
    public Color? HeadColor { get; init; }

    /// <summary>A head drawn for this one alone.</summary>
    internal IHead? OwnHead { get; init; }

    /// <summary>The back of the head of an animal whose head is a picture.</summary>
    public Color Nape { get; init; } = Fur;

    /// <summary>The hair of a person whose head is a picture.</summary>
    public Color Hair { get; init; } = Color.Rgb(0x6B4630);

    public Picture? Hat { get; init; }

    /// <summary>How large the figure is beside the others.</summary>
    public float Size { get; init; } = 1;

    public Build Build { get; init; } = new();
    public Manner Manner { get; init; }

    /// <summary>How lively it moves: slower below 1, quicker above.</summary>
    public float Pace { get; init; } = 1;

    /// <summary>How high it hops and how far it sways.</summary>
    public float Spring { get; init; } = 1;

    /// <summary>Where the right hand is when it has nothing to do, seen from the hip.</summary>
    internal Vector2 RestOfHands() => Manner switch
    {
        Manner.Lively => Build.PlaceOf(Spot.Side) + new Vector2(12, 16),
        Manner.Shy => Build.PlaceOf(Spot.Belly) + new Vector2(-4, 10),
        Manner.Proud => Build.PlaceOf(Spot.Hip),
        Manner.Cosy => Build.PlaceOf(Spot.Belly) + new Vector2(16, -4),
        _ => Build.PlaceOf(Spot.Side),
    };
}
