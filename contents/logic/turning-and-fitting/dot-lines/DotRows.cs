using Tovana.Modules.Dots;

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

    public static DotBoard AddDots(this Node parent, IEnumerable<Vector2> places) => DotBoard.Add(parent, places, s_look);
}
