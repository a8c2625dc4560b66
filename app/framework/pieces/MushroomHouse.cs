using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A mushroom in which somebody small lives. Its door opens.</summary>
public static class MushroomHouse
{
    /// <summary>From the threshold to the top, and from side to side.</summary>
    public const float Height = 430, Width = 430;

    private const float DoorHeight = 232;

    /// <summary>Stands on its threshold.</summary>
    /// <param name="cap">The colour of its roof.</param>
    /// <param name="spots">The colour of what is on it.</param>
    /// <param name="hasSnow">Whether snow lies on it.</param>
    public static (Node House, Doorway Door) Add(Node parent, Vector2 at, int order, Color cap, Color spots, bool hasSnow = false)
    {
        var house = new Node("mushroom house", parent) { LocalPosition = new(at, 0) };
        house.Picture(Draw(cap, spots, hasSnow), new(0, Height / 2), Height, order);
        return (house, Doorway.AddDoor(house, new(-24, 2), DoorHeight, cap.Darker(0.1f), order + 1));
    }

    private static Picture Draw(Color cap, Color spots, bool hasSnow) => Picture.Draw($"mushroom house {cap} {spots} {hasSnow}", Width, Height, p => p.At(0, -Height / 2, p =>
    {
        var wall = Color.Rgb(0xFFF0CF);
        p.Fill(Shape.Ellipse(new(-160, -14, 320, 30)), Colors.Shadow);
        p.Solid(Shape.Draw(static o => o.Move(-136, 4).Curve(-104, 110, -112, 230).Line(112, 230).Curve(104, 110, 136, 4).Close()), wall, 10);
        p.Solid(Shape.Circle(new(82, 128), 28), Colors.Wood, 6);
        p.Fill(Shape.Circle(new(82, 128), 20), Color.Rgb(0xFFD66B));
        var roof = Shape.Draw(static o => o.Move(-206, 196).Curve(-196, 412, 0, 416).Curve(196, 412, 206, 196).Curve(0, 150, -206, 196).Close());
        p.Solid(roof, cap, 12);
        p.Within(roof, p =>
        {
            foreach (var (x, y, radius) in new[] { (-112f, 262f, 30f), (-8, 236, 24), (104, 276, 33), (-30, 330, 34), (-186, 222, 18), (188, 218, 18) })
                p.Fill(Shape.Circle(new(x, y), radius), spots);
            if (hasSnow)
                p.Fill(Shape.Draw(static o => o.Move(-200, 440).Line(-176, 316).Curve(-150, 286, -122, 318).Curve(-96, 344, -70, 322).Curve(-36, 290, -2, 330).Curve(30, 356, 62, 326).Curve(96, 298, 122, 330).Curve(150, 350, 176, 316).Line(200, 440).Close()), Color.Rgb(0xFBFDFF));
        });
    }));
}
