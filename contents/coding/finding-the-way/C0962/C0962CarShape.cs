namespace Tovana.Contents.Coding.C0962;

/// <summary>How a car is cut. All is seen from the ground below its middle, when it stands on ordinary wheels; it looks to the right.</summary>
/// <param name="Parts">What is painted, the body first.</param>
/// <param name="Windows">Holes through which one sees who drives.</param>
/// <param name="Axles">How far its wheels are from the middle.</param>
/// <param name="Seat">Where the driver's neck is.</param>
/// <param name="DriverSize">How large the driver may be.</param>
internal sealed record C0962CarShape(Dictionary<EPartsType, Shape> Parts, Shape[] Windows, (float Back, float Front) Axles, Vector2 Seat, float DriverSize)
{
    /// <summary>The radius of the ordinary wheels.</summary>
    public const float WheelRadius = 56;

    /// <summary>Lights, handles and whatever else keeps its own colour.</summary>
    public Action<Painter> Details { get; init; } = static _ => { };

    /// <summary>Where a part can be touched: not where another one lies over it.</summary>
    public Vector2 BodySpot { get; init; }
}
