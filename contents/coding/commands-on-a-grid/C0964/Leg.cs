using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C0964;

/// <summary>One of the roads of the rally. Each begins where the one before it ends.</summary>
/// <param name="Ground">The land through which it leads.</param>
/// <param name="Land">What lies beside the road on its pieces.</param>
/// <param name="Paint">The colour that it gets.</param>
/// <param name="Steps">The script that drives along it.</param>
internal sealed record Leg(Backdrop Ground, Color Land, Color Paint, params IReadOnlyList<ScriptStep> Steps)
{
    public static Paving Unpainted { get; } = new(Color.Rgb(0xE7E2D6), Color.Rgb(0xBDB6A6), Color.White, Color.White);

    /// <summary>The keys of the driver's words before it, and of those about the map.</summary>
    public required string Task { get; init; }
    public required string Clear { get; init; }

    /// <summary>Who waits with the flag, and who looks on.</summary>
    public required SkeletonData Finish { get; init; }
    public required IReadOnlyList<string> Watchers { get; init; }

    public required IReadOnlyList<(string Thing, float Height)> Around { get; init; }
    public required IReadOnlyList<string> Strewn { get; init; }

    public Way Way => field ??= new(string.Concat(Directions.Select(CodingDirectionArrowGuide.ArrowOf)));

    public IEnumerable<Direction> Directions => Steps.WriteOut().Cast<Direction>();

    /// <summary>The side to which a step leads.</summary>
    public static Sides SideOf(Direction direction) => direction switch
    {
        Direction.Left => Sides.Left,
        Direction.Right => Sides.Right,
        Direction.Up => Sides.Up,
        _ => Sides.Down,
    };

    public Paving Painted => new(Paint, Color.White, Color.White, Color.White);
}
