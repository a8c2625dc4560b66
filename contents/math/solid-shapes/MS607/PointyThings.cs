/*
 * Draws pictures of pointed things in code, for lectures that compare them with cones and
 * pyramids. The round things are made of flat shapes, while the tent, the desert pyramid and the
 * towers start from the picture of a real solid, so that they look like the models, and get
 * details on top. Coordinates start at the middle of the picture with y upwards, and what is drawn
 * later covers what came before.
 */
namespace Tovana.Contents.Math.MS607;

/// <summary>Things that run up to a point.</summary>
internal static class PointyThings
{
    /// <summary>
    /// These must stay above the pictures: static fields are set in the order of the text, and
    /// DesertPyramid already reads s_sand while it is being set.
    /// </summary>
    private static readonly Color s_sand = Color.Rgb(0xE8C06A), s_stone = Color.Rgb(0xB9B3CC);

    public static readonly Picture PartyHat = Picture.Draw("party hat", 220, 260, static p =>
    {
        // Half the width, then the heights of foot and tip: 168 wide, from -96 up to 92, with the
        // round edge dipping a little below the foot.
        var hat = Cone(84, -96, 92);
        p.Solid(hat, Colors.Pink, 8);
        // Clipping matters for the dot at (48, -40): the hat is about 59 wide to each side there,
        // which leaves 11 for a radius of 13.
        p.Within(hat, static p =>
        {
            foreach (var (x, y) in new[] { (-34, -60), (22, -72), (-4, -14), (48, -40), (6, 40), (-58, -84) })
                p.Fill(Shape.Circle(new(x, y), 13), Colors.Yellow);
        });
        p.Fill(Shape.Circle(new(0, 96), 24), Colors.Yellow);
    });

    public static readonly Picture TrafficCone = Picture.Draw("traffic cone", 220, 260, static p =>
    {
        // The base comes first, so that the round lower edge of the cone lies over it.
        p.Solid(Craft.Box(0, -104, 200, 30, 12), Colors.Orange.Darker(0.1f), 8);
        var cone = Cone(70, -90, 110);
        p.Fill(cone, Colors.Orange);
        p.Within(cone, static p =>
        {
            // The stripes are wider than the cone, and the clipping gives them its slanted ends.
            p.Fill(Craft.Box(0, -34, 200, 34), Color.White);
            p.Fill(Craft.Box(0, 36, 200, 28), Color.White);
        });
    });

    public static readonly Picture IceCream = Picture.Draw("ice cream in a cone", 220, 260, static p =>
    {
        var cone = Shape.Polygon(new Vector2(-62, 20), new(62, 20), new(0, -122));
        p.Fill(cone, Color.Rgb(0xE0A050));
        p.Within(cone, static p =>
        {
            // The lines lean by 100 on their way down, so they must start far outside the cone's
            // half width of 62. The one from x = -100, for example, ends exactly at the tip.
            for (var x = -160; x <= 160; x += 30)
            {
                p.Stroke(Shape.Draw(line => line.Move(x, 20).Line(x + 100, -122)), Color.Rgb(0xB97A34), 4);
                p.Stroke(Shape.Draw(line => line.Move(x, 20).Line(x - 100, -122)), Color.Rgb(0xB97A34), 4);
            }
        });
        // Drawn after the cone, the ball hides nearly all of its straight upper edge.
        p.Solid(Shape.Circle(new(0, 52), 68), Color.Rgb(0xFFB3C7), 10);
        p.Fill(Shape.Circle(new(4, 116), 13), Colors.Red);
    });

    /// <summary>
    /// The opening is placed by fixed coordinates, so it must be moved by hand if the pyramid
    /// changes its size.
    /// </summary>
    public static readonly Picture Tent = Of("tent with a pointed roof", Solids.Pyramid(3, Colors.Green), static p =>
        p.Fill(Shape.Polygon(new Vector2(-38, -66), new(8, -74), new(-10, 6)), Colors.Ink.WithAlpha(0.75f)));

    public static readonly Picture DesertPyramid = Of("pyramid in the desert", Solids.Pyramid(4, s_sand, radius: 112, height: 130), static p =>
        p.Fill(Shape.Circle(new(78, 84), 24), Colors.Yellow));

    /// <summary>A tower of a castle with so many walls, and its roof.</summary>
    public static Picture Tower(int walls, Color roof) => Picture.Draw($"tower with {walls} walls", 220, 260, p =>
    {
        // The roof has the larger radius, 74 against 52, so it juts out over the walls; it is
        // drawn second and covers their upper edge.
        var (body, top) = (Solids.Prism(walls, s_stone, radius: 52, height: 110).ToPicture(Quaternion.Identity), Solids.Pyramid(walls, roof, radius: 74, height: 110).ToPicture(Quaternion.Identity));
        p.Draw(body, Rect.Around(new(0, -58), body.Size));
        p.Draw(top, Rect.Around(new(0, 50), top.Size));
        p.Fill(Craft.Box(-4, -56, 22, 40, 11), Colors.Ink.WithAlpha(0.7f));
    });

    private static Picture Of(string name, Solid solid, Action<Painter> more) => Picture.Draw(name, 240, 240, p =>
    {
        var look = solid.ToPicture(Quaternion.Identity);
        p.Draw(look, Rect.Around(default, look.Size));
        more(p);
    });

    /// <summary>A cone from the side: its lower edge is round.</summary>
    private static Shape Cone(float half, float foot, float tip) => Shape.Draw(outline => outline.Move(-half, foot).Line(0, tip).Line(half, foot).Curve(half * 0.5f, foot - 22, -half * 0.5f, foot - 22, -half, foot).Close());
}
