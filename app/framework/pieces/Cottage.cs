using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A small house whose door opens.</summary>
public static class Cottage
{
    private const float Width = 520, Height = 500, DoorHeight = 290;

    private static readonly Vector2 s_door = new(-80, 4);

    /// <summary>Stands on its threshold.</summary>
    /// <param name="roof">Its colour: blue, unless told.</param>
    /// <param name="door">Its colour: red, unless told.</param>
    public static (Node House, Doorway Door) Add(Node parent, Vector2 at, int order, Color? roof = null, Color? door = null)
    {
        var house = new Node("house", parent) { LocalPosition = new(at, 0) };
        house.Picture(Draw(roof ?? Colors.Blue), new(0, Height / 2), Height, order);
        return (house, Doorway.AddDoor(house, s_door, DoorHeight, door ?? Colors.Red, order + 1));
    }

    private static Picture Draw(Color roof) => Picture.Draw($"cottage {roof}", Width, Height, p =>
    {
        var wall = Color.Rgb(0xFFF0CF);
        p.Solid(Craft.Box(130, 190, 56, 110, 6), Color.Rgb(0xC9785A), 8);
        p.Solid(Craft.Box(0, -90, 410, 316, 12), wall, 12);
        p.Solid(Shape.Rounded(26, new(-254, 46), new(254, 46), new(176, 206), new(-176, 206)), roof, 14);
        for (var x = -150; x <= 150; x += 60)
            p.Fill(Craft.Box(x, 120, 34, 10, 5), roof.Darker(0.14f));
        // It is warm behind the window.
        p.Solid(Craft.Box(110, -76, 124, 124, 14), Colors.Wood, 8);
        p.Fill(Craft.Box(110, -74, 98, 98, 8), Color.Rgb(0xFFE08A));
        p.Fill(Craft.Box(110, -74, 8, 98), Colors.Wood);
        p.Fill(Craft.Box(110, -74, 98, 8), Colors.Wood);
    });
}
