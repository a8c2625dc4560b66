namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>How high the middle of a slide's picture is above the ground.</summary>
    public const float SlideMiddle = (SlideHeight / 2) - Underside;

    private const float SlideHeight = 460, SlideMargin = 40;

    /// <summary>A slide: steps, a platform and the way down. Friends use it between its back and its front.</summary>
    public static Picture Slide(SlideLook look, Depth depth = Depth.Whole) => Furniture(look.Width + (2 * SlideMargin), SlideHeight, s =>
    {
        if (depth != Depth.Front)
            s.SlideBack(look);
        if (depth != Depth.Back)
            s.SlideFront(look);
    }, $"{look} {depth}");
}
