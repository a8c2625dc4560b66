namespace Tovana.Contents.Math.TensHops;

/// <summary>A long row of small stones, which change their colour after every ten. Only some have their numbers.</summary>
public static class TensRow
{
    private const int Ten = 10;
    private const float Apart = 135, Size = 0.52f;

    private static readonly Color[] s_colors = [Colors.Green, Colors.Blue, Colors.Orange, Colors.Pink, Colors.Purple, Colors.Green, Colors.Blue, Colors.Orange];

    /// <param name="stone">How one of this colour looks.</param>
    /// <param name="growth">How much larger all is where the way is short.</param>
    public static RowLook Of(Func<Color, Picture> stone, Vector2 landing, Color hops, float growth = 1) =>
        new(number => stone(s_colors[(number - 1) / Ten % s_colors.Length]), Apart * growth, Size * growth, landing * Size * growth, hops);

    /// <summary>Shows where the way begins, and all full tens but those on which it leads: there the hops are counted.</summary>
    public static void ShowTens(this SumHopStage stage) =>
        stage.islands.ShowOnly([stage.From, .. Enumerable.Range(0, Ten).Select(static tens => tens * Ten).Where(number => number != stage.To && (number < stage.From || (number - stage.From) % Ten != 0))]);
}
