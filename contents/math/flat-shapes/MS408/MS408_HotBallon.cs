/*
 * Draws a balloon with grey spots and lays a DropPlace over the same spots. Add builds both on one
 * node, and both read s_spots, so what is seen and where a circle lands stay together.
 * MS408_CollectStage fits circles to SpotRadius and moves the whole node when the balloon flies.
 */
namespace Tovana.Contents.Math.MS408;

/// <summary>A balloon with four grey spots, on which circles fly along.</summary>
public sealed class MS408_HotBallon : Component
{
    /// <summary>How large a spot is.</summary>
    public const float SpotRadius = 62;

    private const float Height = 690, Width = 520, Middle = 110, Radius = 225;

    /// <summary>
    /// Measured from the middle of the picture. It has to stay above s_picture, since static fields
    /// are filled in textual order and the drawing reads it.
    /// </summary>
    private static readonly Vector2[] s_spots = [new(-88, 190), new(88, 190), new(-88, 32), new(88, 32)];

    public DropPlace Spots { get; private set; } = null!;

    /// <summary>It stands on its place.</summary>
    public static MS408_HotBallon Add(Node stage, Vector2 at)
    {
        // The picture is placed by its middle, so half of Height is added to make at the point
        // where the basket stands.
        var balloon = stage.Picture(s_picture, at + new Vector2(0, Height / 2), Height, order: 10).Node;
        balloon.Area(new(Width, Height));
        return balloon.Add<MS408_HotBallon>(own => own.Spots = balloon.Add<DropPlace>(static spots =>
            (spots.Room, spots.TakesAlong, spots.Spot) = (s_spots.Length, true, static i => s_spots[i])));
    }

    private static readonly Picture s_picture = Picture.Draw("balloon with spots", Width, Height, static p =>
    {
        var (bottom, cloth) = (-Height / 2, Color.Rgb(0xF58FB0));
        // The ropes come first, so that the hull covers their upper ends and the rim of the basket
        // their lower ones.
        foreach (var x in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(x * 130, -70).Line(x * 66, bottom + 110)), Colors.Wood.Darker(0.2f), 7);
        var hull = Shape.Draw(static o => o.Move(0, Middle + Radius).Curve(300, Middle + Radius, 290, 10, 110, -100).Line(-110, -100).Curve(-290, 10, -300, Middle + Radius, 0, Middle + Radius).Close());
        p.Fill(hull, cloth);
        p.Within(hull, p =>
        {
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Ellipse(new((side * 210) - 60, -120, 120, 470)), cloth.Lighter(0.3f));
            p.Fill(Craft.Box(0, -92, 300, 30), Color.White);
        });
        foreach (var spot in s_spots)
        {
            p.Fill(Shape.Circle(spot, SpotRadius + 6), Color.White);
            p.Fill(Shape.Circle(spot, SpotRadius), Color.Rgb(0xC3C9D6));
        }
        p.Solid(Shape.Rounded(20, new(-84, bottom + 6), new(84, bottom + 6), new(96, bottom + 112), new(-96, bottom + 112)), Color.Rgb(0xC98B4B), 12);
        for (var y = 0; y < 3; y++)
            p.Fill(Craft.Box(0, bottom + 32 + (y * 28), 160, 6, 3), Color.Rgb(0xA96C33));
        p.Solid(Craft.Box(0, bottom + 114, 212, 22, 11), Color.Rgb(0xA96C33), 6);
    });
}
