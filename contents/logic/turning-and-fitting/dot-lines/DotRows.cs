namespace Tovana.Contents.Logic.DotLines;

/// <summary>Puts dots into a scene that are large enough for small fingers.</summary>
public static class DotRows
{
    private static readonly DotBoardLook s_look = new(Size: 118, Reach: 150, Width: 22, Order: 60)
    {
        Dot = Color.Rgb(0xFDF1CF),
        Line = Color.Rgb(0xFE526F),
        Wrong = Color.Rgb(0x8A8FA8),
    };

    /// <param name="reach">How large the area of each is; smaller where lines pass near other dots.</param>
    public static DotBoard AddDots(this Node parent, IEnumerable<Vector2> places, float reach = 150, Color? line = null) =>
        DotBoard.Add(parent, places, s_look with { Reach = reach, Line = line ?? s_look.Line });
}
