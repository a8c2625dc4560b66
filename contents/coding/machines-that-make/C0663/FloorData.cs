namespace Tovana.Contents.Coding.C0663;

/// <summary>What a floor is like at first, and what the plan wants.</summary>
public sealed record FloorData(EFloorStatus InitStatus, EFloorStatus TargetStatus, Color PaintingColor)
{
    private const int Floors = 3;

    public Color TargetColor => TargetStatus == EFloorStatus.Paint ? PaintingColor : Things.Cement;

    /// <summary>The floors for a program, from the ground up: what it doesn't do is done from the start, so that nothing hangs in the air.</summary>
    public static FloorData[] For(IReadOnlyList<EPrinterAction> program, IReadOnlyList<Color> colors)
    {
        var (floors, floor) = (new FloorData[Floors], Floors - 1 - program.Count(static action => action == EPrinterAction.MoveUp));
        for (var i = 0; i < floor; i++)
            floors[i] = new(EFloorStatus.Paint, EFloorStatus.Paint, colors[i]);
        foreach (var work in string.Concat(program.Select(static action => $"{action} ")).Split($"{EPrinterAction.MoveUp}"))
        {
            floors[floor] = new(
                work.Contains($"{EPrinterAction.Cement}") ? EFloorStatus.Empty : EFloorStatus.Cement,
                work.Contains($"{EPrinterAction.Paint}") ? EFloorStatus.Paint : EFloorStatus.Cement,
                colors[floor]);
            floor++;
        }
        return floors;
    }
}
