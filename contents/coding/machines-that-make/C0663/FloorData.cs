namespace Tovana.Contents.Coding.C0663;

/// <summary>What a floor is like at first, and what the plan wants.</summary>
public sealed record FloorData(EFloorStatus InitStatus, EFloorStatus TargetStatus, Color PaintingColor)
{
    private const int Floors = 3;

    public Color TargetColor => TargetStatus == EFloorStatus.Paint ? PaintingColor : Things.Cement;

    /// <summary>The floors for a program, from the ground up: what it doesn't do is done from the start, so that nothing hangs in the air.</summary>
    public static FloorData[] For(IReadOnlyList<EPrinterAction> program, IReadOnlyList<Color> colors)
    {
        var works = program.Pieces(EPrinterAction.MoveUp);
        var first = Floors - works.Count;
        return [.. Enumerable.Range(0, Floors).Select(i => i < first ? new FloorData(EFloorStatus.Paint, EFloorStatus.Paint, colors[i]) : new(
            works[i - first].Contains(EPrinterAction.Cement) ? EFloorStatus.Empty : EFloorStatus.Cement,
            works[i - first].Contains(EPrinterAction.Paint) ? EFloorStatus.Paint : EFloorStatus.Cement,
            colors[i]))];
    }
}
