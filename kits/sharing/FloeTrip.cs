namespace Tovana.Modules.Sharing;

/// <summary>Two ice floes and a cave in the ice. Some animals stand on the left floe, and the others wait to come along.</summary>
/// <param name="Height">How tall each animal is.</param>
public sealed record FloeTrip(Backdrop Where, SkeletonData Animal, float Height, int Left, int Right)
{
    private const float FloeX = 395, FloeY = -75, FloeWidth = 640, Apart = 186, ApartInCrowd = 148, SignY = 320;

    private static readonly Picture s_place = Picture.Draw("place on the ice", 150, 44, static p =>
        p.Fill(Shape.Ellipse(new(-75, -22, 150, 44)), Color.Rgb(0x8CC8E6)));

    private static readonly Picture s_cave = Picture.Draw("ice cave", 420, 260, static p =>
    {
        var (snow, shade) = (Color.Rgb(0xF4FBFF), Color.Rgb(0xC6E1EF));
        p.Fill(Shape.Draw(static o => o.Move(-208, -120).Curve(-204, -10, -150, 20, -110, 24).Curve(-80, 108, 30, 112, 74, 66).Curve(150, 72, 204, 0, 208, -120).Close()), snow);
        p.Fill(Shape.Draw(static o => o.Move(-208, -120).Curve(-200, -50, -150, -40, -120, -66).Curve(-100, -90, -90, -110, -88, -120).Close()), shade);
        p.Fill(Shape.Draw(static o => o.Move(-40, -120).Curve(-36, 6, 40, 30, 76, 10).Curve(132, -6, 148, -60, 150, -120).Close()), shade);
        p.Fill(Shape.Draw(static o => o.Move(-18, -120).Curve(-14, -14, 44, 4, 72, -10).Curve(112, -26, 126, -70, 128, -120).Close()), Color.Rgb(0x4E7C99));
    });

    public void AddTo(FloeStage stage)
    {
        Where.AddTo(stage.Node);
        stage.leftFloe = Floe(stage.Node, -FloeX);
        stage.travellers = [.. Places(Left).Select(at => Draw(stage.leftFloe, at))];
        stage.leftSign = stage.leftFloe.NumberSign(Left, new(0, SignY)).Node;
        stage.shares = [Goal(stage.Node)];
        stage.total = stage.Node.NumberSign(Left + Right, new(0, 300), 200).Node;
        stage.Node.Picture(s_cave, new(-640, -235), order: 12);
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
        var guest = new Node(name, stage) { LocalPosition = new(-345, -330, 0) };
        BrightEdge.Add(Draw(guest, default), guest, isSeenInHand: false);
        guest.Area(new(190, Height), new(0, Height / 2));
        return guest.Add<LoosePiece>();
    }
}
