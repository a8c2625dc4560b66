namespace Tovana.Contents.Math.MS404;

/// <summary>Dozo's things and their shapes: all are looked at, tidied up, and a cat made of shapes gets back what it lacks.</summary>
public sealed class MS404Scene : Lecture
{
    private const string Film = "MS404_MOV0";
    private const float CardSize = 230, DozoX = -560, BoxHeight = 300, FrontY = -430;

    private static readonly (string Thing, Form Form, Color Color)[] s_cards =
    [
        ("cookie", Form.Circle, Colors.Brown), ("window", Form.Square, Colors.Blue), ("pizza", Form.Triangle, Colors.Yellow),
        ("envelope", Form.Rectangle, Colors.Purple), ("kite", Form.Diamond, Colors.Green), ("coin", Form.Circle, Colors.Blue),
        ("oval mirror", Form.Oval, Colors.Orange), ("star", Form.Star, Colors.Yellow), ("heart-with-ribbon", Form.Heart, Colors.Pink),
    ];

    private static readonly (string Opening, string Task, string Ending, (string Thing, Form Form)[] Things)[] s_boxes =
    [
        (MS404_SoundKey.narr_1, MS404_SoundKey.narr_2, "", [("cookie", Form.Circle), ("window", Form.Square), ("pizza", Form.Triangle)]),
        ("", MS404_SoundKey.MoreThings, "", [("coin", Form.Circle), ("kite", Form.Diamond), ("letter block", Form.Square)]),
        ("", MS404_SoundKey.LastThings, MS404_SoundKey.narr_15, [("biscuit", Form.Diamond), ("heart-with-ribbon", Form.Heart), ("star", Form.Star)]),
    ];

    private static readonly Color[] s_boxColors = [Colors.Blue, Colors.Green, Colors.Red];

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = MessyRoom.Tell };

    protected override void Build()
    {
        var scene = new LectureScene<FilmFirstEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE3D6F7));
        scene.Stage<VideoStage>(static film => film.videoInfo = new(Film));
        scene.Stage<MS404_TouchStage>(static stage =>
        {
            PlayMat.Add(stage.Node, Color.Rgb(0xB9A6E8));
            stage.clickItemList = [.. s_cards.Select((card, i) => Card(stage.Node, card, new(i < 5 ? (i - 2) * 265 : (i - 6.5f) * 265, i < 5 ? 170 : -150)))];
        });
        foreach (var round in s_boxes)
            scene.Stage<MS404_Stage>(stage =>
            {
                Furnish(stage);
                (stage.opening, stage.task, stage.ending) = (round.Opening, round.Task, round.Ending);
                foreach (var (i, (_, form)) in round.Things.Index())
                    AddBox(stage, form, s_boxColors[i], BoxX(i));
                foreach (var (i, (thing, form)) in Game.Current.Random.Shuffle(round.Things).Index())
                    AddPiece(stage, Thing(thing), form, new(BoxX(i), FrontY), 150);
            });
        scene.Stage<MS404_Stage>(static stage =>
        {
            Furnish(stage);
            (stage.task, stage.ending) = (MS404_SoundKey.narr_5, MS404_SoundKey.narr_3);
            stage.friend = stage.Node.Picture(ShapeCat.Picture, new(130, 20), order: 10).Node;
            foreach (var (i, part) in Game.Current.Random.Shuffle(ShapeCat.Parts).Index())
            {
                var place = new Node($"place of the {part.Form}", stage.friend) { LocalPosition = new(part.At, 0) };
                place.Area(new(part.Size));
                AddPlace(stage, place, part.Form);
                AddPiece(stage, Things.Piece(part.Form, part.Color, part.Size), part.Form, new(130 + ((i - 2) * 190), FrontY), part.Size);
            }
        });
    }

    /// <summary>All are flat, as their shapes are.</summary>
    internal static Picture Thing(string name) => name switch
    {
        "letter block" => Things.Tile("A", Colors.Red),
        "biscuit" => s_biscuit,
        "oval mirror" => s_mirror,
        _ => Pictures.Get(name),
    };

    private static float BoxX(int i) => -170 + (i * 330);

    private static void Furnish(MS404_Stage stage)
    {
        Backdrops.ToyRoom.AddTo(stage.Node);
        stage.dozo = stage.Node.Figure(Cast.Dozo, new(DozoX, Backdrops.ToyRoom.Where(Place.Ground).Bottom), 0.95f, order: 8);
    }

    private static void AddPiece(MS404_Stage stage, Picture picture, Form form, Vector2 at, float height)
    {
        var piece = stage.Node.Picture(picture, at, height, order: 25).Node;
        piece.Name = $"{form}";
        piece.Area(new(MathF.Max(height, 130)));
        stage.quizDragItemList.Add((piece.Add<LoosePiece>(), form));
        BrightEdge.Add(piece);
    }

    private static void AddBox(MS404_Stage stage, Form form, Color color, float x)
    {
        var box = new Node($"box of the {form}", stage.Node) { LocalPosition = new(x, -190, 0) };
        foreach (var (depth, order) in new[] { (Depth.Back, 12), (Depth.Front, 30) })
            box.Picture(Things.Box(color.Lighter(0.35f), isOpen: true, depth), default, BoxHeight, order);
        box.Picture(Things.Piece(form, Colors.Cream), new(0, -62), 130, order: 31);
        box.Area(new(300, 330), new(0, 20));
        // There is room for more, so that whatever has another shape hears just that.
        var place = AddPlace(stage, box, form);
        (place.Spot, place.Room) = (static _ => new(0, -25), s_boxColors.Length);
    }

    private static DropPlace AddPlace(MS404_Stage stage, Node node, Form form)
    {
        var place = node.Add<DropPlace>(own => own.Takes = piece => piece.Node.Name == $"{form}");
        stage.dropItemList[place] = form;
        return place;
    }

    private static MS404_ClickItem Card(Node stage, (string Thing, Form Form, Color Color) look, Vector2 at)
    {
        var node = new Node($"card with {look.Thing}", stage) { LocalPosition = new(at, 0) };
        node.Area(new(CardSize));
        return node.Add<MS404_ClickItem>(item =>
        {
            item.form = look.Form;
            item.card = new("card", node);
            item.card.Picture(s_card, default, order: 10);
            item.thing = item.card.Picture(Thing(look.Thing), default, 160, order: 11).Node;
            item.shape = item.card.Picture(Things.Piece(look.Form, look.Color), default, 180, order: 11).Node;
        });
    }

    private static readonly Picture s_biscuit = Picture.Draw("biscuit", 180, 180, static p =>
    {
        p.Draw(Things.Piece(Form.Diamond, Color.Rgb(0xE0A45C)), Rect.Around(default, new(180)));
        foreach (var at in new Vector2[] { new(0, 45), new(-26, 8), new(28, 12), new(0, -28) })
            p.Fill(Shape.Circle(at, 9), Color.Rgb(0x6B3F26));
    });

    private static readonly Picture s_mirror = Picture.Draw("oval mirror", 180, 180, static p =>
    {
        p.Solid(Shape.Ellipse(Rect.Around(default, new(128, 174))), Color.Rgb(0xE9B44C), 9);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 2), new(98, 142))), Color.Rgb(0xBFE6F7));
        foreach (var x in new[] { -16, 12 })
            p.Stroke(Shape.Draw(o => o.Move(x - 16, -24).Line(x + 20, 36)), Color.White.WithAlpha(0.8f), 9);
    });

    private static readonly Picture s_card = Picture.Draw("card on a mat", CardSize + 30, CardSize + 30, static p =>
    {
        var card = Craft.Box(0, 0, CardSize, CardSize, 34);
        p.Lift(card);
        p.Fill(card, Colors.Cream);
    });
}
