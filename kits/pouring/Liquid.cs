namespace Tovana.Modules.Pouring;

/// <summary>What is in a vessel. Its surface stays level, however the vessel is turned. It stands in the vessel's own sorting group, which keeps its mask to itself.</summary>
internal sealed class Liquid : Component
{
    private const float Surface = 9;

    private static readonly Texture s_plain = new(1, 1, [new(255, 255, 255)]);

    private SpriteRenderer _body = null!, _surface = null!;
    private Vector2 _room;

    /// <summary>How much of the vessel's height it fills, from 0 to 1.</summary>
    public float Share { get; private set; }

    public Color Color
    {
        get => _body.Color;
        set => (_body.Color, _surface.Color) = (value, value.Lighter(0.4f));
    }

    /// <param name="inside">The hollow of the vessel, seen from the place.</param>
    /// <param name="room">The part of it that is filled in the end.</param>
    public static Liquid Add(Node vessel, Shape inside, Vector2 at, Rect room, Color color, int order)
    {
        var area = inside.Bounds;
        var hollow = Picture.Draw($"hollow {vessel.Name} {area}", area.Width, area.Height, p => p.At(-area.Center.X, -area.Center.Y, p => p.Fill(inside, Color.White)));
        new Node("hollow", vessel) { LocalPosition = new(at + area.Center, 0) }.Add<SpriteMask>(mask => mask.Sprite = new Sprite(hollow));
        var liquid = new Node("liquid", vessel) { LocalPosition = new(at + room.Center, 0) }.Add<Liquid>();
        liquid._room = room.Size;
        (liquid._body, liquid._surface) = (liquid.AddSheet(order), liquid.AddSheet(order + 1));
        liquid.Color = color;
        liquid.Fill(0);
        return liquid;
    }

    /// <param name="lean">By how many degrees the vessel is turned.</param>
    public void Fill(float share, float lean = 0)
    {
        Share = share;
        var (sin, cos) = MathF.SinCos(lean * MathF.PI / 180);
        // The vessel as it stands in the world has this width and height.
        var width = MathF.Abs(_room.X * cos) + MathF.Abs(_room.Y * sin);
        var height = MathF.Abs(_room.X * sin) + MathF.Abs(_room.Y * cos);
        Node.LocalAngles = new(0, 0, -lean);
        var level = height * share;
        (_body.Size, _body.Node.LocalPosition) = (new(width, level), new(0, (level - height) / 2, 0));
        (_surface.Size, _surface.Node.LocalPosition) = (new(width, MathF.Min(Surface, level)), new(0, level - (height / 2) - (MathF.Min(Surface, level) / 2), 0));
    }

    private SpriteRenderer AddSheet(int order) => new Node("sheet", Node).Add<SpriteRenderer>(sheet =>
        (sheet.Sprite, sheet.Masking, sheet.SortingLayer, sheet.SortingOrder) = (new Sprite(s_plain), Masking.Inside, SortingLayers.Object, order));
}
