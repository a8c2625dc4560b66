namespace Tovana.Modules.BugCatchers;

/// <summary>A house of net for one kind of bug: the sign on its roof says which, and how many live there.</summary>
public sealed class Catcher : Component
{
    private const float Width = 900, RoomHeight = 330, RoofHeight = 176, BugsApart = 118;
    private const float UpperFloor = 12 + Bug.Feet, LowerFloor = -142 + Bug.Feet;

    private static readonly Color s_wood = Color.Rgb(0xB98250), s_inside = Color.Rgb(0xFFF4D2);

    public DropPlace place = null!;
    public Node sign = null!;

    public static Catcher Add(Node parent, BugKind kind, int count, Color roof, Vector2 at, int order)
    {
        var house = new Node("bug house", parent) { LocalPosition = new(at, 0) };
        house.Picture(House(roof), new(0, 55), 640, order);
        house.Picture(s_net, default, RoomHeight, order + 30);
        house.Area(new(Width, 600), new(0, 90));
        var sign = new Node("sign", house) { LocalPosition = new(0, 254, 0) };
        sign.Picture(s_sign, default, order: order + 31);
        Bug.Draw(sign, kind, new(-72, -52), new(130, 108), order + 32);
        sign.Words($"{count}", new(76, 2), 120, roof.Darker(0.25f), order + 32);
        return house.Add<Catcher>(own => (own.sign, own.place) = (sign, house.Add<DropPlace>(place =>
        {
            place.Room = 2;
            place.Takes = piece => piece is BugSlot group && group.kind == kind;
        })));
    }

    /// <summary>Where the bugs of a group sit, seen from the house's middle.</summary>
    public static Vector2[] Floor(bool isUpper, int count) => [.. Arrange.Row(count, BugsApart).Select(at => at + new Vector2(0, isUpper ? UpperFloor : LowerFloor))];

    private static Picture House(Color roof) => Picture.Draw($"bug house {roof}", Width + 120, 640, p => p.At(0, -55, p =>
    {
        foreach (var x in new[] { -340, 340 })
            p.Fill(Shape.Box(new(x - 24, -260, 48, 120)), s_wood.Darker(0.25f));
        p.Fill(Shape.Box(Rect.Around(default, new(Width, RoomHeight)), 18), s_wood);
        p.Fill(Shape.Box(Rect.Around(default, new(Width - 44, RoomHeight - 40)), 10), s_inside);
        p.Fill(Shape.Box(Rect.Around(new(0, 2), new(Width - 44, 16))), s_wood.Lighter(0.3f));
        var top = RoomHeight / 2;
        p.Fill(Shape.Rounded(34, new(-500, top - 24), new(500, top - 24), new(330, top + RoofHeight), new(-330, top + RoofHeight)), roof.Darker(0.18f));
        p.Fill(Shape.Rounded(34, new(-490, top - 4), new(490, top - 4), new(326, top + RoofHeight), new(-326, top + RoofHeight)), roof);
    }));

    private static readonly Picture s_net = Picture.Draw("net of a bug house", Width, RoomHeight, static p =>
        p.Within(Shape.Box(Rect.Around(default, new(Width - 44, RoomHeight - 40)), 10), static p =>
        {
            for (var x = -800; x <= 800; x += 46)
                foreach (var lean in new[] { -160, 160 })
                    p.Stroke(Shape.Draw(o => o.Move(x - lean, -160).Line(x + lean, 160)), Color.Rgb(0x8FB7A8, 0.32f), 3);
        }));

    private static readonly Picture s_sign = Picture.Draw("sign of a bug house", 330, 150, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -4), new(322, 138)), 40), s_wood.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(322, 138)), 40), Color.White);
    });
}
