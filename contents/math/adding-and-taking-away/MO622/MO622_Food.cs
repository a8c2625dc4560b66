namespace Tovana.Contents.Math.MO622;

/// <summary>A plate with something to eat, of which only crumbs are left in the end.</summary>
public sealed class MO622_Food : Component
{
    /// <summary>How wide a place at the table is.</summary>
    public const float Room = 190;

    private const float Width = 168;

    public Node food = null!, crumbs = null!;

    /// <summary>The light around a plate that wants a line.</summary>
    public Node light = null!;

    public static MO622_Food Add(Node parent, string name, string picture, Color rim, Vector2 at, float size)
    {
        var node = new Node(name, parent) { LocalPosition = new(at, 0) };
        var plate = Things.Plate(Width, rim);
        node.Area(new Vector2(180, 170) * size, new(0, 20 * size));
        return node.Add<MO622_Food>(own =>
        {
            own.light = node.Picture(s_light, new(0, 4 * size), s_light.Size.Y * size, order: 24).Node;
            node.Picture(plate, default, plate.Size.Y * size, order: 25);
            own.crumbs = node.Picture(s_crumbs, new(0, 4 * size), s_crumbs.Size.Y * size, order: 26).Node;
            own.food = node.Picture(Pictures.Get(picture), new(0, 44 * size), 112 * size, order: 27).Node;
        });
    }

    /// <summary>Says whether the plate wants a line now.</summary>
    public void Ask(bool isAsked)
    {
        light.IsSwitchedOn = isAsked;
        if (isAsked)
            Node.Pulse(1.15f, 0.5f);
    }

    /// <summary>Somebody has it in his mouth.</summary>
    public void Take() => food.IsSwitchedOn = false;

    public void LeaveCrumbs() => crumbs.IsSwitchedOn = true;

    protected override void OnCreate() => (light.IsSwitchedOn, crumbs.IsSwitchedOn) = (false, false);

    private static readonly Picture s_light = Picture.Draw("light of a plate", 210, 130, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(200, 114))), Color.Rgb(0xFFD83D)));

    private static readonly Picture s_crumbs = Picture.Draw("crumbs", 100, 40, static p =>
    {
        foreach (var (x, y, size) in new[] { (-30, 4, 6), (-12, -6, 4), (4, 7, 5), (20, -3, 6), (34, 6, 4) })
            p.Fill(Shape.Circle(new(x, y), size), Color.Rgb(0xB9793F));
    });
}
