namespace Tovana.Contents.Math.MO410;

/// <summary>Six hot days, two pools on each, and four friends who want to bathe.</summary>
public sealed class MO410Scene : Lecture
{
    private const float PoolX = 380, PoolY = -85, FriendHeight = 240, FriendsApart = 290, GroundY = -500, InPoolApart = 135;

    /// <summary>Who bathes, and what each says about it.</summary>
    private static readonly (SkeletonData Friend, string Bathing)[] s_friends =
        [(Cast.Bimo, MO410_SoundKey.Bathing), (Cast.Vezo, MO410_SoundKey.Bathing_Vezo), (Cast.Vovev, MO410_SoundKey.Bathing_Vovev), (Cast.Dozo, MO410_SoundKey.Bathing_Dozo)];

    private static readonly (Backdrop Where, int First, Color Left, Color Right, string Sum)[] s_rounds =
    [
        (Backdrops.Orchard, 2, Colors.Blue, Colors.Orange, MO410_SoundKey.kr_mo409_na_04_b),
        (Backdrops.AmusementPark, 3, Colors.Pink, Colors.Green, MO410_SoundKey.kr_mo409_na_05_b),
        (Backdrops.Playground, 1, Colors.Purple, Colors.Yellow, MO410_SoundKey.kr_mo409_na_06_b),
        (Backdrops.FarmYard, 2, Colors.Red, Colors.Blue, MO410_SoundKey.kr_mo409_na_04_b),
        (Backdrops.Meadow, 3, Colors.Orange, Colors.Purple, MO410_SoundKey.kr_mo409_na_05_b),
        (Backdrops.Park.At(Daytime.Evening), 1, Colors.Blue, Colors.Pink, MO410_SoundKey.kr_mo409_na_06_b),
    ];

    /// <summary>What everybody wears, another thing each day.</summary>
    private static readonly Action<SkeletonRenderer>[] s_bathingThings =
    [
        static friend => friend.Put(Fit.Waist, Things.SwimRing(Colors.Red, Color.White, isWorn: true), 90, new(0, 24)),
        static friend => friend.Put(Fit.Eyes, Pictures.Get("goggles")),
        static friend => friend.WearLifeJacket(),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x9ADCF2));
        foreach (var (index, round) in s_rounds.Index())
            scene.Stage<MO410_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                // No child bathes without a grown-up.
                stage.Node.Figure(Guests.Get("grandmother"), new(0, -205), height: 330, order: 5);
                (stage.task, stage.sum) = (index == 0 ? MO410_SoundKey.kr_mo410_na_01_b : MO410_SoundKey.HowMany[index - 1], round.Sum);
                stage.shares = [Pool(stage.Node, "first pool", round.First, -PoolX, round.Left), Pool(stage.Node, "second pool", s_friends.Length - round.First, PoolX, round.Right)];
                // As they stand: help begins on the left.
                var friends = s_friends.ExShuffle().ToArray();
                stage.pieces = [.. friends.Zip(Arrange.Row(friends.Length, FriendsApart), (friend, at) => Friend(stage.Node, friend.Friend, at, index))];
                stage.bathing = stage.pieces.Zip(friends).ToDictionary(static one => one.First, static one => one.Second.Bathing);
                stage.total = stage.Node.NumberSign(s_friends.Length, new(0, 230), 190).Node;
                stage.splash = stage.Node.Effect(Particles.Bubbles, order: 45);
            });
    }

    private static LoosePiece Friend(Node stage, SkeletonData data, Vector2 at, int day)
    {
        var friend = stage.Figure(data, at + new Vector2(0, GroundY), height: FriendHeight, order: 30);
        s_bathingThings[day % s_bathingThings.Length](friend);
        BrightEdge.Add(friend, isSeenInHand: false);
        friend.Node.Area(new(200, FriendHeight), new(0, FriendHeight / 2));
        return friend.Node.Add<LoosePiece>();
    }

    private static Share Pool(Node stage, string name, int count, float x, Color color)
    {
        var pool = new Node(name, stage) { LocalPosition = new(x, PoolY, 0) };
        pool.Picture(Water(color), default, 300, order: 10);
        pool.Picture(Front(color), default, 300, order: 20);
        pool.Area(new(560, 400), new(0, 70));
        return pool.Add<Share>(share =>
        {
            share.number = pool.NumberSign(count, new(0, -62), 120, order: 21);
            var spots = Arrange.Row(count, InPoolApart).ToArray();
            share.place = pool.Add<DropPlace>(place => (place.Room, place.Spot) = (count, i => spots[System.Math.Min(i, count - 1)] + new Vector2(0, -45)));
        });
    }

    private static Picture Water(Color color) => Picture.Draw($"water of a pool {color}", 600, 300, p =>
    {
        p.Fill(Shape.Ellipse(new(-285, -40, 570, 150)), color.Lighter(0.3f));
        p.Fill(Shape.Ellipse(new(-255, -32, 510, 122)), Color.Rgb(0x6CC9F0));
        p.Fill(Shape.Ellipse(new(-180, 20, 200, 24)), Color.White.WithAlpha(0.5f));
    });

    private static Picture Front(Color color) => Picture.Draw($"front of a pool {color}", 600, 300, p =>
    {
        var wall = Shape.Draw(static o => o.Move(-285, 35).Curve(-270, -38, 0, -38).Curve(270, -38, 285, 35).Line(270, -70).Curve(240, -140, 0, -140).Curve(-240, -140, -270, -70).Close());
        p.Fill(wall, color);
        p.Within(wall, p => p.Stroke(Shape.Draw(static o => o.Move(-290, -20).Curve(-260, -88, 0, -88).Curve(260, -88, 290, -20)), color.Lighter(0.4f), 16));
    });
}
