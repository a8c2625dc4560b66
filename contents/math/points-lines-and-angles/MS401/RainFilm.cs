/*
 * Builds the storyboard before the game: seven drops leave a row of dots, then a line, an outline
 * and a filled shape appear. Tell adds the pictures first and then the steps, in the order in
 * which they are told. It takes the world's first shape, so Shapes must not be empty.
 */
namespace Tovana.Contents.Math.MS401;

/// <summary>The film before the game: it rains, and what the drops leave becomes a line, and lines become a shape.</summary>
internal static class RainFilm
{
    private const int Dots = 7;
    private const float DotsApart = 100, DotSize = 64, LineY = 190, ShapeY = -130, ShapeSize = 380;

    public static Storyboard Tell(RainWorld world)
    {
        var (form, color) = world.Shapes[0];
        var story = new Storyboard(world.Ground);
        // i - 3 runs from -3 to 3, so the dots lie centred between x -300 and 300.
        var dots = Enumerable.Range(0, Dots).Select(i => new Vector2((i - (Dots / 2)) * DotsApart, LineY)).Select(at => (At: at, Dot: story.Add(WaterDrops.Dot(Colors.Blue), at, DotSize, order: 6), Drop: story.Add(WaterDrops.Drop(Colors.Blue), at + new Vector2(0, 560), 120, order: 8))).ToArray();
        var line = story.Add(s_line, new(0, LineY), s_line.Size.Y, order: 5);
        var piece = Things.Piece(form, color, ShapeSize);
        var lines = ShapeOutline.Of(piece, Colors.Blue);
        var (outline, shape) = (story.Add(lines, new(0, ShapeY), lines.Size.Y, order: 6), story.Add(piece, new(0, ShapeY), ShapeSize, order: 7));
        story.Wait(0.3f);
        Fall(0);
        story.Say(world.Story.Drop);
        for (var i = 1; i < Dots; i++)
            Fall(i);
        line.Appear();
        story.Say(world.Story.Drops);
        outline.Appear();
        story.Wait(0.4f);
        shape.Appear();
        story.Sound("success");
        story.Say(world.Story.Lines);
        return story;

        void Fall(int i)
        {
            // The wait below equals this slide, so the drop vanishes just as it reaches its dot.
            dots[i].Drop.Slide(dots[i].At, i == 0 ? 0.8f : 0.22f);
            story.Wait(i == 0 ? 0.8f : 0.22f);
            dots[i].Drop.Vanish();
            dots[i].Dot.Appear();
            story.Sound("drip");
        }
    }

    /// <summary>
    /// Six gaps of 100 and 16 more make the bar 616 wide, 8 past the outer dots' middles.
    /// </summary>
    private static readonly Picture s_line = Picture.Draw("line of drops", ((Dots - 1) * DotsApart) + 20, 22, static p => p.Fill(Craft.Box(0, 0, ((Dots - 1) * DotsApart) + 16, 18, 9), Colors.Blue));
}
