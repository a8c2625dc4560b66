namespace Tovana.Contents.Exp.E1163;

/// <summary>What the lever stands on: to one side it leads up, to the other one down.</summary>
internal static class LeverDesk
{
    public static Picture Picture { get; } = Picture.Draw("desk of the lever", 860, 180, static p =>
    {
        p.Solid(Craft.Box(0, 0, 850, 170, 40), Colors.Blue, 14);
        p.Fill(Craft.Box(0, 8, 806, 126, 30), Colors.Cream);
    });

    /// <summary>At the ends of the lever: each pushes it to its side.</summary>
    public static Node[] AddButtons(Node desk, int order) => [.. new[] { (-344, Symbol.Left), (344, Symbol.Right) }.Select(end =>
    {
        var button = desk.Picture(Things.Button(end.Item2, Colors.Green, 100), new(end.Item1, 8), order: order).Node;
        button.Area(new(120));
        return button;
    })];
}
