namespace Tovana.Stock;

/// <summary>The proportions of a character on two legs; 1 is the ordinary one.</summary>
public sealed record Build(float Width = 1, float Legs = 1, float Head = 1)
{
    /// <summary>How thick arms and legs are.</summary>
    public float Limbs { get; init; } = 1;

    internal float HipHeight => 58 * Legs;
    internal float Neck { get; init; } = 110;
    internal float BellyWidth => 74 * Width;
    internal float ShoulderWidth => 50 * Width;
    internal Vector2 Shoulder => new(ShoulderWidth, 96);
    internal float FootX { get => field > 0 ? field : 33 * Width; init; }
    internal float ArmWidth => 33 * Limbs;
    internal float LegWidth => 42 * Limbs;

    /// <summary>That of somebody who is drawn already, as wide as his shoulders are.</summary>
    internal static Build Of(SkeletonData figure) => new(figure.Bones.Find(static bone => bone.Name == "armR")!.Rest.X / new Build().ShoulderWidth);

    /// <summary>A place that the right hand can go to, seen from the hip; the left hand's is on the other side.</summary>
    internal Vector2 PlaceOf(Spot spot) => spot switch
    {
        Spot.Side => new(BellyWidth + 12, 30),
        Spot.Hip => new(BellyWidth - 2, 42),
        Spot.Belly => new(20, 50),
        Spot.Front => new(34, 62),
        Spot.Out => new(BellyWidth + 62, 92),
        Spot.Up => new(MathF.Max(BellyWidth + 46, (97 * Head) + 34), Neck + (92 * Head)),
        Spot.Top => new(62 * Head, Neck + (176 * Head)),
        Spot.Cheek => new(70 * Head, Neck + (38 * Head)),
        Spot.Mouth => new(26 * Head, Neck + (26 * Head)),
        Spot.Back => new(BellyWidth + 20, 118),
        _ => throw new ArgumentOutOfRangeException(nameof(spot)),
    };
}
