namespace Tovana.Modules.Sharing;

/// <summary>Two ice floes and an igloo. Some animals stand on the left floe, and the others wait to come along.</summary>
/// <param name="Height">How tall each animal is.</param>
public sealed record FloeTrip(Backdrop Where, SkeletonData Animal, float Height, int Left, int Right)
{
    private const float FloeX = 395, FloeY = -75, FloeWidth = 640, Apart = 186, ApartInCrowd = 148, SignY = 320;

    private static readonly Picture s_place = Picture.Draw("place on the ice", 150, 44, static p =>
        p.Fill(Shape.Ellipse(new(-75, -22, 150, 44)), Color.Rgb(0x8CC8E6)));

    private static readonly Picture s_igloo = Picture.Draw("igloo", 420, 260, static p =>
    {
        var (snow, joint) = (Color.Rgb(0xF4FBFF), Color.Rgb(0xB9D9E8));
        var dome = Shape.Pie(new(0, -120), 200, 0, 180);
        p.Fill(dome, snow);
        p.Within(dome, p =>
        {
            for (var row = 0; row < 4; row++)
            {
                var y = -120 + (row * 52);
                p.Fill(Shape.Box(new(-210, y + 48, 420, 6)), joint);
                for (var x = -210 + (row % 2 * 45); x < 210; x += 90)
                    p.Fill(Shape.Box(new(x, y, 6, 50)), joint);
            }
        });
        p.Fill(Shape.Pie(new(60, -120), 92, 0, 180), joint);
        p.Fill(Shape.Pie(new(60, -120), 70, 0, 180), Color.Rgb(0x4E7C99));
    });

    public void AddTo(FloeStage stage)
    {
        Where.AddTo(stage.Node);
        stage.leftFloe = Floe(stage.Node, -FloeX);
        stage.travellers = [.. Places(Left).Select(at => Draw(stage.leftFloe, at))];
        stage.leftSign = stage.leftFloe.NumberSign(Left, new(0, SignY)).Node;
        stage.shares = [Goal(stage.Node)];
        stage.total = stage.Node.NumberSign(Left + Right, new(0, 300), 200).Node;
        stage.Node.Picture(s_igloo, new(-640, -345), order: 12);
        stage.pieces = [.. Enumerable.Range(1, Right).Select(number => Guest(stage.Node, $"{Animal.Name} {number}"))];
    }

    private static Vector2[] Places(int count) => Arrange.Row(count, count > 3 ? ApartInCrowd : Apart);

    private static Node Floe(Node stage, float x)
    {
        var floe = new Node(x < 0 ? "left floe" : "right floe", stage) { LocalPosition = new(x, FloeY, 0) };
        var ice = Things.IceFloe(FloeWidth);
        floe.Picture(ice, new(0, -20), order: 10);
        return floe;
    }

    private SkeletonRenderer Draw(Node parent, Vector2 at) => parent.Figure(Animal, at, height: Height, order: 20);

    private Share Goal(Node stage)
    {
        var floe = Floe(stage, FloeX);
        floe.Area(new(FloeWidth, 420), new(0, 90));
        return floe.Add<Share>(share =>
        {
            share.before = Left;
            share.number = floe.NumberSign(Right, new(0, SignY));
            var spots = Places(Right);
            foreach (var spot in spots)
                floe.Picture(s_place, spot, order: 11);
            share.place = floe.Add<DropPlace>(place => (place.Room, place.Spot) = (Right, i => spots[Math.Min(i, Right - 1)]));
        });
    }

    private LoosePiece Guest(Node stage, string name)
    {
        var guest = new Node(name, stage) { LocalPosition = new(-345, -437, 0) };
        Draw(guest, default);
        guest.Area(new(190, Height), new(0, Height / 2));
        return guest.Add<LoosePiece>();
    }
}
