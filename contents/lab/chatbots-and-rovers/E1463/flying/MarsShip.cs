namespace Tovana.Contents.Exp.E1463;

/// <summary>The spaceship in which the big rover flies. He looks out of its window.</summary>
public sealed class MarsShip : Component
{
    private const float Width = 460, Height = 230, Pane = 104, FaceSize = 0.52f, Flicker = 0.14f;

    /// <summary>From the rover's feet to between his eyes.</summary>
    private static readonly Vector2 s_eyes = new Vector2(174, 290) * LandingGear.Scale, s_window = new(46, 6);

    private Node _flame = null!;

    /// <summary>Its nose points to the right.</summary>
    internal static MarsShip Add(Node parent, Vector2 at, float size, int order)
    {
        var node = new Node("ship to Mars", parent) { LocalPosition = new(at, 0), LocalScale = new(size, size, 1) };
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        node.Picture(s_hull, default, order: 1);
        var window = node.Picture(s_pane, s_window, order: 2).Node;
        window.Add<SpriteMask>(static mask => mask.Sprite = new Sprite(s_pane));
        node.Figure(OpenVehicles.Rover(isBig: true).Front, s_window - (s_eyes * FaceSize), FaceSize, order: 3).Masking = Masking.Inside;
        var flame = node.Picture(s_flame, new(-Width / 2, 0), order: 0).Node;
        return node.Add<MarsShip>(ship => ship._flame = flame);
    }

    /// <summary>Whether its motor burns.</summary>
    public void Burn(bool isOn) => _flame.IsSwitchedOn = isOn;

    protected override void OnCreate()
    {
        _flame.ScaleTo(new Vector3(1.25f, 0.85f, 1), Flicker).BackAndForth();
        Burn(false);
    }

    private static readonly Picture s_pane = Picture.Draw("window of a ship", Pane, Pane, static p => p.Fill(Shape.Circle(Pane / 2), Color.Rgb(0xBFE3FF)));

    private static readonly Picture s_hull = Picture.Draw("hull of a ship", Width, Height, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Shape.Rounded(14, new(-120, side * 50), new(-206, side * 108), new(-160, side * 108), new(-20, side * 70)), Colors.Red, 9);
        p.Solid(Craft.Box(-208, 0, 40, 96, 10), Colors.Steel.Darker(0.4f), 8);
        var hull = Shape.Draw(static o => o.Move(-196, 62).Curve(-100, 92, 60, 92, 130, 66).Curve(180, 46, 214, 20, 226, 0).Curve(214, -20, 180, -46, 130, -66).Curve(60, -92, -100, -92, -196, -62).Close());
        p.Solid(hull, Color.Rgb(0xF6F3EE), 13);
        p.Within(hull, static p =>
        {
            p.Fill(Craft.Box(190, 0, 130, 200), Colors.Red);
            p.Fill(Craft.Box(-130, 0, 34, 200), Colors.Orange);
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 62), new(300, 22))), Color.White.WithAlpha(0.8f));
        });
        p.Fill(Shape.Circle(s_window, (Pane / 2) + 13), Colors.Steel);
    });

    private static readonly Picture s_flame = Picture.Draw("flame of a ship", 180, 80, static p =>
    {
        foreach (var (length, width, color) in new[] { (80f, 34f, Colors.Orange), (48, 20, Colors.Yellow) })
            p.Fill(Shape.Draw(o => o.Move(40, width).Curve(0, width, -length * 0.4f, width * 0.4f, -length, 0).Curve(-length * 0.4f, -width * 0.4f, 0, -width, 40, -width).Close()), color);
    });

    /// <summary>The ship with the rover's face in it, for films.</summary>
    internal static Picture Look { get; } = Picture.Draw("ship to Mars with a rover", Width + 160, Height, static p =>
    {
        var rover = OpenVehicles.Rover(isBig: true).Front.ToSprite();
        var (size, feet, window) = (rover.Picture!.Size * FaceSize, s_window - (s_eyes * FaceSize), Shape.Circle(s_window, Pane / 2));
        p.Draw(s_flame, Rect.Around(new(-Width / 2, 0), s_flame.Size));
        p.Draw(s_hull, Rect.Around(default, s_hull.Size));
        p.Fill(window, Color.Rgb(0xBFE3FF));
        p.Within(window, p => p.Draw(rover.Picture, new Rect(feet.X - (rover.Pivot.X * size.X), feet.Y - (rover.Pivot.Y * size.Y), size.X, size.Y)));
    });
}
