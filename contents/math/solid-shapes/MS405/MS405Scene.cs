using Tovana.Contents.Math.MS405.Scripts;

namespace Tovana.Contents.Math.MS405;

/// <summary>Balls, boxes and cans: which of them roll, which things are like them, and who needs some.</summary>
public sealed class MS405Scene : Lecture
{
    private const float GroundY = -335, ThingHeight = 140, BoardY = -448, Apart = 206, Between = 165, OnTable = 148;

    private static readonly (string Thing, ToyKind Kind)[] s_buttons =
    [
        ("soccer-ball", ToyKind.Ball), ("package", ToyKind.Box), ("canned-food", ToyKind.Can),
        ("oil-drum", ToyKind.Can), ("tangerine", ToyKind.Ball), ("beverage-box", ToyKind.Box),
        ("game-die", ToyKind.Box), ("drum", ToyKind.Can), ("basketball", ToyKind.Ball),
    ];

    private static (Backdrop Where, SkeletonData Who, string Opening, (string Thing, ToyKind Kind)[] Things, MS405_Wish Wish)[] Heroes =>
    [
        (Backdrops.Playground, Guests.Get("boy"), MS405_SoundKey.kr_ms405_na3_13,
            [("package", ToyKind.Box), ("basketball", ToyKind.Ball), ("canned-food", ToyKind.Can), ("softball", ToyKind.Ball), ("soccer-ball", ToyKind.Ball), ("game-die", ToyKind.Box)],
            new(ToyKind.Ball, MS405_SoundKey.kr_ms405_mch_01, MS405_SoundKey.FirstBall, MS405_SoundKey.ThreeBalls,
                new() { [ToyKind.Box] = MS405_SoundKey.BallHasNoCorners, [ToyKind.Can] = MS405_SoundKey.BallIsNotFlat })),
        (Backdrops.Castle, Guests.Get("girl"), "",
            [("package", ToyKind.Box), ("tangerine", ToyKind.Ball), ("beverage-box", ToyKind.Box), ("oil-drum", ToyKind.Can), ("volleyball", ToyKind.Ball), ("game-die", ToyKind.Box)],
            new(ToyKind.Box, MS405_SoundKey.kr_ms405_fch2_01, MS405_SoundKey.FirstBox, MS405_SoundKey.ThreeBoxes,
                new() { [ToyKind.Ball] = MS405_SoundKey.BoxIsNotABall, [ToyKind.Can] = MS405_SoundKey.BoxHasCorners })),
        (Backdrops.AmusementPark, Cast.Vezo, "",
            [("soccer-ball", ToyKind.Ball), ("canned-food", ToyKind.Can), ("beverage-box", ToyKind.Box), ("drum", ToyKind.Can), ("tangerine", ToyKind.Ball), ("oil-drum", ToyKind.Can)],
            new(ToyKind.Can, MS405_SoundKey.kr_ms405_mch_02, MS405_SoundKey.FirstCan, MS405_SoundKey.ThreeCans,
                new() { [ToyKind.Ball] = MS405_SoundKey.CanIsFlat, [ToyKind.Box] = MS405_SoundKey.CanHasNoCorners })),
    ];

    private static readonly Picture s_table = Picture.Draw("play table", 600, 200, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * 230, -20, 34, 150, 8), Colors.Wood.Darker(0.2f), 6);
        p.Solid(Craft.Box(0, 66, 580, 52, 20), Colors.Wood, 14);
        p.Fill(Craft.Box(0, 80, 560, 24, 12), Colors.Wood.Sunny(0.5f));
    });

    protected override void Build()
    {
        var scene = new LectureScene<TickEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        scene.Stage<MS405_SlopeStage>(static stage =>
        {
            Backdrops.Meadow.In(Season.Spring).AddTo(stage.Node);
            stage.bimo = stage.Node.Figure(Cast.Bimo, new(-590, GroundY), order: 10);
            stage.lean = Slope.Add(stage.Node, new(130, GroundY - 70), 1080, 310, 70, (330, 190), order: 8);
            stage.toys =
            [
                (ToySolids.Ball(Colors.Red), new(-330, -40), MS405_SoundKey.BallRolls),
                (ToySolids.LyingCan(Colors.Blue), new(-330, -40), MS405_SoundKey.CanRolls),
                (ToySolids.Can(Colors.Purple), new(-60, -105), MS405_SoundKey.CanStands),
                (ToySolids.Box(Colors.Green), new(-270, -60), MS405_SoundKey.BoxStays),
            ];
        });
        scene.Stage<MS405_ButtonStage>(AddButtons);
        foreach (var round in Heroes)
            scene.Stage<MS405_DragStage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.opening = round.Opening;
                stage.hero = AddHero(stage.Node, round.Who, round.Wish);
                stage.table = AddTable(stage.Node);
                stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
                var board = Things.Board(1290, 180);
                stage.Node.Picture(board, new(0, BoardY), order: 20);
                foreach (var ((thing, kind), spot) in Game.Current.Random.Shuffle(round.Things).Zip(Arrange.Row(round.Things.Length, Apart)))
                {
                    var piece = stage.Node.Picture(Pictures.Get(thing), spot + new Vector2(0, BoardY), ThingHeight, order: 25).Node;
                    piece.Area(new(170));
                    stage.things.Add((piece.Add<LoosePiece>(), kind));
                }
            });
        scene.Stage<MS405_TiltStage>(stage =>
        {
            AddBox(stage);
        });
    }

    private static void AddButtons(MS405_ButtonStage stage)
    {
        Backdrops.ToyRoom.AddTo(stage.Node);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-560, GroundY - 20), order: 10);
        stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
        var cupboard = Things.Cupboard(3, 900, 250, Colors.Wood.Lighter(0.2f));
        stage.Node.Picture(cupboard, new(130, -60), order: 8);
        stage.buttons = [.. s_buttons.Zip(Arrange.Rows(9, 3, new(280, 250)), (look, at) =>
        {
            var node = new Node(look.Thing, stage.Node) { LocalPosition = new(130 + at.X, -72 + at.Y, 0) };
            node.Area(new(250, 220));
            return node.Add<MS405_Button>(button =>
            {
                button.type = look.Kind;
                button.thing = node.Picture(Pictures.Get(look.Thing), default, 170, order: 12).Node;
                var solid = ToySolids.Picture(look.Kind);
                button.solid = node.Picture(solid, default, order: 12).Node;
            });
        })];
    }

    private static MS405_Hero AddHero(Node stage, SkeletonData who, MS405_Wish wish)
    {
        var figure = stage.Figure(who, new(420, GroundY), 1.05f, order: 12);
        var bubble = ToySolids.Picture(wish.Kind).InBubble(0.8f);
        return figure.Node.Add<MS405_Hero>(hero =>
        {
            (hero.figure, hero.wish) = (figure, wish);
            hero.bubble = stage.Picture(bubble, new(110, 250), order: 15).Node;
        });
    }

    private static DropPlace AddTable(Node stage)
    {
        var table = stage.Picture(s_table, new(-210, GroundY + 85), order: 13).Node;
        table.Area(new(900, 520), new(200, 100));
        return table.Add<DropPlace>(static place => (place.Room, place.Spot) = (3, static i => new((i - 1) * Between, OnTable)));
    }

    private static void AddBox(MS405_TiltStage stage)
    {
        const float Width = 1120, FootY = -365;
        Backdrops.Room.AddTo(stage.Node);
        stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-330, GroundY + 80), order: 4);
        var lean = Slope.Add(stage.Node, new(0, FootY), Width, 190, 60, (430, 430), order: 8);
        new Node("lid", stage.Node) { LocalPosition = new(0, 640, 0) }.Add<BoxCollider>(static lid => lid.Size = new(3000, 200));
        var site = new Node("box", stage.Node) { LocalPosition = new(0, 70, 0) };
        // All of it: what has rolled to its end lies in it, too.
        site.Area(new(Width, 860));
        var board = Things.Board(1290, 150);
        stage.Node.Picture(board, new(0, BoardY - 14), order: 20);
        stage.shelf = new Node("shelf", stage.Node).Add<SolidShelf>(shelf =>
        {
            (shelf.site, shelf.lean, shelf.isFlicked) = (site.Add<DropPlace>(), lean, true);
            shelf.kinds =
            [
                [ToySolids.Ball(Colors.Red)],
                [ToySolids.Can(Colors.Blue), ToySolids.LyingCan(Colors.Blue)],
                [ToySolids.Box(Colors.Green)],
                [ToySolids.Ball(Colors.Orange, 48)],
                [ToySolids.LyingCan(Colors.Purple), ToySolids.Can(Colors.Purple)],
                [ToySolids.Box(Colors.Yellow, 130, 84), ToySolids.Box(Colors.Yellow, 84, 120)],
            ];
            shelf.spots = [.. Arrange.Row(shelf.kinds.Length, Apart).Select(static spot => spot + new Vector2(0, BoardY - 68))];
            (shelf.takeKey, shelf.dropKey, shelf.awayKey) = (MS405_SoundKey.mn509_02_objectdrop, MS405_SoundKey.c0462_10_drop, MS405_SoundKey.c0162_06_join_01);
        });
    }
}
