namespace Tovana.Contents.Math.MM674;

/// <summary>A wardrobe for clothes of one kind, with a sign that counts them. Its place is the middle of its foot.</summary>
public sealed class MM674_Chiffonier : Component
{
    private const float Size = 350, SignHeight = 104, RowHeight = 82;
    private const int MostInside = 7;

    private SpriteRenderer _doors = null!;
    private Node _inside = null!;
    private Color _color;

    public DropPlace Place { get; private set; } = null!;

    /// <summary>Counts what is inside.</summary>
    public CountRow Row { get; private set; } = null!;

    /// <summary>Where things fly to.</summary>
    public Vector3 Middle => _doors.Node.Position;

    /// <param name="room">How many things it takes: just as many as there are.</param>
    /// <param name="hang">Whether they hang from rails; else they stand on boards.</param>
    public static MM674_Chiffonier Add(Node stage, Picture kind, Color color, int room, Vector2 at, bool hang)
    {
        var own = new Node($"wardrobe {kind.Name}", stage) { LocalPosition = new(at, 0) }.Add<MM674_Chiffonier>();
        own._color = color;
        own._doors = own.Node.Picture(Things.Wardrobe(false, color), new(0, Size / 2), Size, order: 10);
        own._inside = own.Node.Picture(Shelves.Draw(color, hang), new(0, Shelves.Middle), order: 11).Node;
        own._inside.IsSwitchedOn = false;
        own.Node.Area(new(380, Size + SignHeight), new(0, (Size + SignHeight) / 2));
        own.Node.Picture(s_sign, new(0, Size + (SignHeight / 2) - 16), SignHeight, order: 9);
        own.Row = CountRow.Add(own.Node, kind, new(0, Size + (SignHeight / 2) - 12), RowHeight, MostInside, order: 12);
        own.Row.Node.IsSwitchedOn = false;
        own.Place = own.Node.Add<DropPlace>(place =>
        {
            place.Room = room;
            place.Takes = piece => piece is MM674_Item item && item.home == own;
            (place.Spot, place.SizeOf) = (Shelves.SpotOf, static piece => Shelves.ThingSize / ((MM674_Item)piece).size);
            place.Changed += own.AddCount;
        });
        return own;
    }

    /// <summary>The doors fly open, and the sign shows what belongs inside.</summary>
    public void Open()
    {
        var open = Things.Wardrobe(true, _color);
        _doors.Sprite = new Sprite(open) { PixelsPerUnit = open.Size.Y / Size };
        _inside.IsSwitchedOn = true;
        _doors.Node.Pulse(1.06f, 0.4f);
        Node.Effect(Particles.Puff, order: 80).PlayOnce(Middle);
        Row.Node.PopUp();
    }

    private void AddCount()
    {
        SoundLoader.PlaySfxFromKey(MM674_SoundKey.C0562_fit_3);
        Row.Change(Place.Pieces.Count - Row.Count);
    }

    private static readonly Picture s_sign = Picture.Draw("sign of a wardrobe", 306, SignHeight, static p =>
    {
        p.Solid(Craft.Box(0, 0, 302, SignHeight - 4, 24), Color.Rgb(0x6B4BA0), 7);
        p.Fill(Craft.Box(0, 3, 284, SignHeight - 24, 17), Color.Rgb(0xFFFDF6));
    });
}
