namespace Tovana.Contents.Exp.E1162;

/// <summary>A slow sloth would like to visit its friend. The child builds a zip line, finds out that it has to slope, and lets the sloth slide.</summary>
[SoundsOf(typeof(DrivingScene)), SoundsOf(typeof(TraceInput)), SoundsOf(typeof(PartStage))]
public sealed class E1162Scene : MissionScene
{
    private const float Deck = -60, Bench = -310, Side = 600, PostX = 430, RopeY = Deck + ZipLine.PostHeight - 26;

    /// <summary>Around the button that wants to be held.</summary>
    private static readonly Picture s_mark = Picture.Draw("mark around a button", 400, 300, static p => p.Stroke(Shape.Ellipse(Rect.Around(new(0, -6), new(330, 228))), Color.White, 16));

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        SlothOnARope.WantsToVisit, SlothOnARope.DoesNotSlide, SlothOnARope.Waits, SlothOnARope.WouldHaveToGoUp, SlothOnARope.SlidesByItself,
        RidesForAll.MeetsTheKoala, RidesForAll.OneAfterTheOther,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF2A65A), steps: 6);
        Film(SlothOnARope.WantsToVisit);
        scene.Stage<E1162_Stage_1>(RaisePosts);
        scene.Stage<E1162_Rope>(StretchRope);
        scene.Stage<E1162_Stage_1>(HangSeat);
        scene.Stage<E1162_Stage_2>(static stage =>
        {
            Backdrops.Treetops.AddTo(stage.Node);
            stage.buttons = FilmChoice.Add(stage.Node, SlothOnARope.Card(isBeginningHigher: true), new(SlothOnARope.Card(isBeginningHigher: false), Detour: SlothOnARope.WouldHaveToGoUp, MayBeTried: true));
        });
        scene.Stage<E1162_Stage_3>(Slide);
        Film(RidesForAll.MeetsTheKoala, isStep: true);
        scene.Stage<E1162_Stage_4>(PullUp);
        scene.Stage<FarewellStage>(static stage =>
        {
            Backdrops.Treetops.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.films = [RidesForAll.OneAfterTheOther];
            stage.LastWords(Cast.Bimo, Color.Rgb(0xFFD98A), E1162_SoundKey.kr_E1162_bi_01);
        });

        void Film(Func<Storyboard> film, bool isStep = false) => scene.Stage<FilmStage>(stage =>
        {
            (stage.films, stage.music) = ([film], E1162_SoundKey.BGM001);
            if (isStep)
                stage.Node.Add<NextMark>();
        });
    }

    private static void RaisePosts(E1162_Stage_1 stage)
    {
        var trees = AddTrees(stage.Node);
        (stage.hero, stage.sloth) = AddBuilders(stage.Node);
        (stage.hi, stage.smile, stage.showHandGuideAtAppear) = (E1162_SoundKey.kr_E1162_po_01, E1162_SoundKey.BothStand, true);
        var bench = new Vector2(130, Bench);
        stage.Offer(Tray(trees[0], Side - PostX, E1162_SoundKey.kr_E1162_po_02, E1162_SoundKey.Stands), bench, 0, (ZipLine.Post, null));
        stage.Offer(Tray(trees[1], PostX - Side, E1162_SoundKey.SecondPost, ""), bench, 0, (ZipLine.Post, null));

        static PartTray Tray(SkeletonRenderer tree, float x, string question, string praise) =>
            new(PartPlace.On(tree, "body", ZipLine.Post, new(x, SlothTrees.PlatformHeight + (ZipLine.PostHeight / 2)), ZipLine.PostHeight, order: 12), question, praise);
    }

    private static void StretchRope(E1162_Rope stage)
    {
        AddTrees(stage.Node);
        (stage.vezez, stage.sloth) = AddBuilders(stage.Node);
        AddPosts(stage.Node, Deck, Deck);
        stage.traceInput = stage.Node.Trace(new(-PostX, RopeY), Route.Straight(new Vector3(PostX, RopeY, 0)), Colors.Orange, width: 46, PullRing.Look);
        stage.ropeObj = stage.Node.Picture(ZipLine.Rope(new(2 * PostX, 0)), new(0, RopeY), order: 15).Node;
    }

    /// <summary>Nearer, since a pulley is small.</summary>
    private static void HangSeat(E1162_Stage_1 stage)
    {
        const float Rope = 300, SeatX = -90;
        Backdrops.Treetops.AddTo(stage.Node);
        SlothTrees.AddPlatform(stage.Node, 2200, new(0, Bench), order: 5);
        var rope = stage.Node.Figure(Rigs.Prop(ZipLine.Rope(new(2400, 0)), 20), new(0, Rope - 10), order: 10);
        stage.hero = stage.Node.Figure(Cast.Vezez, new(-580, Bench), 1.2f, order: 20);
        stage.sloth = stage.Node.Figure(SlothTrees.Sloth, new(-360, Bench), 0.9f, order: 22);
        stage.seat = new(SeatX, Rope - ZipLine.SeatDepth + 16);
        stage.smile = E1162_SoundKey.kr_E1162_po_06;
        var bench = new Vector2(370, Bench);
        stage.Offer(new(PartPlace.On(rope, "body", ZipLine.Pulley, new(SeatX, -4), ZipLine.PulleyHeight * 0.8f, order: 12), E1162_SoundKey.kr_E1162_po_04, E1162_SoundKey.Rolls), bench, 0, (ZipLine.Pulley, null));
        stage.Offer(new(PartPlace.On(rope, "body", ZipLine.Seat, new(SeatX, -45 - (ZipLine.SeatHeight / 2)), ZipLine.SeatHeight, order: 13), E1162_SoundKey.kr_E1162_po_05, ""), bench, 0, (ZipLine.Seat, null));
    }

    private static void Slide(E1162_Stage_3 stage)
    {
        const float End = 2900, FriendsX = -900, Low = 670;
        stage.Node.Add<NextMark>();
        Backdrops.Treetops.AddTo(stage.Node).Follow(rise: 0.9f);
        var way = stage.zipLine = Ropeway.Add(stage.Node, new(-End, 470), new(End, -30), sag: 60, order: 20);
        (way.Leftmost, way.Rightmost) = (-End + 260, End - 240);
        way.PutAt(way.Leftmost);
        stage.sam = ZipLine.Ride(way.Wheels, way.Hanger, order: 21);
        foreach (var (side, at) in new[] { (-1, way.left), (1, way.right) })
        {
            Stand(at.X + (side * 160), at.Y - ZipLine.PostHeight + 26, 560);
            stage.Node.Picture(ZipLine.Post, at + new Vector2(0, 26 - (ZipLine.PostHeight / 2)), ZipLine.PostHeight, order: 19);
        }
        stage.koala = stage.Node.Figure(Guests.Get("koala"), way.right + new Vector2(170, 26 - ZipLine.PostHeight), 0.9f, order: 18);
        stage.Node.Figure(Cast.Vezez, way.left + new Vector2(-170, 26 - ZipLine.PostHeight), order: 18);

        stage.friends = [.. Watch(FriendsX, Cast.Bimo, Cast.Dozo), .. Watch(1100, Guests.Get("monkey"), Guests.Get("raccoon"))];
        stage.friendsAt = (FriendsX - 420, FriendsX);
        for (var i = 0; i < 21; i++)
        {
            var x = float.Lerp(way.Leftmost + 420, way.Rightmost - 200, i / 20f);
            stage.Add(Candy.Hang(stage.Node, way.At(x), 150 + (i % 3 * 50), i, order: 25), x);
        }
        stage.touchEvent = PushButton.Add(stage.Node, Colors.Red);
        stage.touchMark = stage.touchEvent.Node.Picture(s_mark, default, order: 59).Node;
        stage.touchEvent.Node.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(1, -1), new(210, 130)));

        void Stand(float x, float deck, float width) => SlothTrees.AddPlatform(stage.Node, width, new(x, deck), order: 10);

        // They look up from boards far below the rope.
        SkeletonRenderer[] Watch(float x, SkeletonData left, SkeletonData right)
        {
            var deck = way.At(x).Y - Low;
            Stand(x, deck, 520);
            return [stage.Node.Figure(left, new(x - 110, deck), 0.9f, order: 12), stage.Node.Figure(right, new(x + 110, deck), 0.9f, order: 12)];
        }
    }

    private static void PullUp(E1162_Stage_4 stage)
    {
        const float Knots = 4, Grip = 190;
        stage.Node.Add<NextMark>();
        Backdrops.Treetops.AddTo(stage.Node);
        Vector2 up = new(-400, 360), down = new(400, 0);
        foreach (var (at, side) in new[] { (up, -1), (down, 1) })
        {
            var deck = at.Y + 26 - ZipLine.PostHeight;
            SlothTrees.AddPlatform(stage.Node, 560, new(at.X + (side * 190), deck), order: 5);
            stage.Node.Picture(ZipLine.Post, new(at.X + (side * 30), deck + (ZipLine.PostHeight / 2)), ZipLine.PostHeight, order: 9);
        }
        stage.vezezAnim = stage.Node.Figure(Cast.Vezez, new(-350, -610), 1.1f, order: 30);
        stage.Node.Figure(Guests.Get("koala"), new(down.X + 200, down.Y + 26 - ZipLine.PostHeight), 0.9f, order: 8);
        stage.Node.Picture(ZipLine.Rope(down - up), (up + down) / 2, order: 10);
        Vector2 low = Vector2.Lerp(up, down, 0.88f), high = Vector2.Lerp(up, down, 0.1f);
        Vector2[] knots = [.. Enumerable.Range(1, (int)Knots).Select(i => Vector2.Lerp(low, high, i / Knots))];
        foreach (var knot in knots[..^1])
            stage.Node.Picture(ZipLine.Knot, knot, 44, order: 11);
        stage.traceInput = stage.Node.Rail(low - new Vector2(0, Grip), Route.Straight([.. knots.Select(static knot => new Vector3(knot.X, knot.Y - Grip, 0))]), ZipLine.NoHandle, 200);
        stage.traceInput.TracePainter.turnsBrush = false;
        // Whoever lets go with the pulley on a knot has brought it there.
        stage.traceInput.pointSlack = 50;
        // It hangs upright, and is taken anywhere from the pulley down to the seat.
        var brush = stage.traceInput.TracePainter.BrushObject;
        brush.LocalAngles = default;
        brush.Area(new(240, 360), new(0, 45));
        stage.ride = new Node("ride", stage.Node);
        stage.grip = new(0, Grip, 0);
        stage.sloth = ZipLine.Ride(stage.ride, stage.ride, order: 20);
        stage.clearButton = FilmButton.Add(stage.Node, ZipLine.Helmet.OnCard(Colors.Green, 260, 260), new(0, -330), 260, E1162_SoundKey.c0262_01_waterpop, order: 40);
    }

    /// <summary>Two trees with boards around them; their feet are far below.</summary>
    private static SkeletonRenderer[] AddTrees(Node stage)
    {
        Backdrops.Treetops.AddTo(stage);
        var tree = Rigs.Prop(SlothTrees.Platform(520), SlothTrees.PlatformHeight);
        SkeletonRenderer[] trees = [.. new[] { -1, 1 }.Select(side =>
        {
            stage.Picture(SlothTrees.Railing(520), new(side * Side, Deck + (SlothTrees.RailingHeight / 2)), order: 9);
            return stage.Figure(tree, new(side * Side, Deck - SlothTrees.PlatformHeight), order: 10);
        })];
        stage.Figure(Guests.Get("koala"), new(Side, Deck), 0.8f, order: 11);
        return trees;
    }

    /// <summary>Vezez stands on boards of his own, on which there is room for what he needs.</summary>
    private static (SkeletonRenderer Vezez, SkeletonRenderer Sloth) AddBuilders(Node stage)
    {
        SlothTrees.AddPlatform(stage, 860, new(0, Bench), order: 30);
        return (stage.Figure(Cast.Vezez, new(-300, Bench), 0.95f, order: 35), stage.Figure(SlothTrees.Sloth, new(-Side, Deck), 0.8f, order: 13));
    }

    private static void AddPosts(Node stage, float left, float right)
    {
        foreach (var (x, deck) in new[] { (-PostX, left), (PostX, right) })
            stage.Picture(ZipLine.Post, new(x, deck + (ZipLine.PostHeight / 2)), ZipLine.PostHeight, order: 12);
    }
}
