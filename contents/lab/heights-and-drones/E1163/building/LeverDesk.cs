namespace Tovana.Contents.Exp.E1163;

/// <summary>What the lever stands on: to one side it leads up, to the other one down.</summary>
internal static class LeverDesk
{
    public static Picture Picture { get; } = Picture.Draw("desk of the lever", 860, 180, static p =>
    {
        p.Solid(Craft.Box(0, 0, 850, 170, 40), Colors.Blue, 14);
        p.Fill(Craft.Box(0, 8, 806, 126, 30), Colors.Cream);
        foreach (var (x, symbol) in new[] { (-344, Symbol.Left), (344, Symbol.Right) })
            p.Draw(Things.Button(symbol, Colors.Green, 100), Rect.Around(new(x, 8), new(100)));
    });
}
