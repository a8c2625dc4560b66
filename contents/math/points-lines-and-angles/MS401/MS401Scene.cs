namespace Tovana.Contents.Math.MS401;

/// <summary>Raindrops make dots, dots make lines, lines make shapes, and at last there are clouds that look like something.</summary>
public class MS401Scene : Lecture
{
    private const float BoardY = -406, BoardWidth = 1340, BoardHeight = 156, PieceSize = 128, OutlineSize = 270, CloudSize = 250;
    private const float Side = Backdrop.Width / 2, Top = Backdrop.Height / 2;

    /// <summary>Only segments lie askew.</summary>
    private static readonly float[] s_slopes = [4, 0, 0, -3, 0, 0];

    /// <summary>All that one sees of the ground: above the board, and beside it.</summary>
    private static readonly Vector2[] s_besideBoard =
    [
        new(-Side, Top), new(Side, Top), new(Side, -Top), new(BoardWidth / 2, -Top),
        new(BoardWidth / 2, BoardY + (BoardHeight / 2)), new(-BoardWidth / 2, BoardY + (BoardHeight / 2)), new(-BoardWidth / 2, -Top), new(-Side, -Top),
    ];

    protected virtual RainWorld World => field ??= new(
        Grounds.Meadow,
        [Color.Rgb(0x6DBDF2), Color.Rgb(0xC4E8FB)],
        [(Form.Triangle, Colors.Red), (Form.Square, Colors.Blue), (Form.Circle, Colors.Yellow), (Form.Star, Colors.Purple)],
        ["duck", "fish", "elephant", "turtle"])
    {
        Story = ("Plip! A raindrop makes a dot.", "Many dots make a line.", "And lines make shapes!"),
    };

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>> { [Film] = () => RainFilm.Tell(World) };

    /// <summary>Whether a drop counts only when it lies there.</summary>
    protected virtual bool CountsLandedDrops => false;

    /// <summary>How much larger things are in the hand that belong to a cloud.</summary>
    protected virtual float SizeInHand => 1;

    private string Film => $"{Code}_MOV0";

    protected override void Build()
    {
        var scene = new LectureScene<RainEntry, VideoShareData, StageBase>(Code);
        scene.CoversChanges(World.Sky[^1]);
        scene.Stage<VideoStage>(film => film.videoInfo = new(Film));
        scene.Stage<MS401_DotStage>(stage =>
        {
            Furnish(stage, scene.Entry, MS401_SoundKey.kr_ms401_na3_01, MS401_SoundKey.kr_ms401_na3_05);
            foreach (var (color, at) in Colors.Eight.Zip(OnBoard(Colors.Eight.Count)))
                stage.pieces.Add(Piece(stage.Node, at, new(PieceSize), node => MS401_WaterDrop.Add(node, color)));
            stage.countsLanded = CountsLandedDrops;
            AddRow(stage.Node, stage.pieces, countsReturns: true);
        });
        scene.Stage<MS401_LineStage>(stage =>
        {
            Furnish(stage, scene.Entry, MS401_SoundKey.kr_ms401_na3_02, MS401_SoundKey.kr_ms401_na3_06);
            LineKind[] kinds = [LineKind.Segment, LineKind.Ray, LineKind.Straight, LineKind.Segment, LineKind.Ray, LineKind.Straight];
            foreach (var (i, (kind, at)) in kinds.Zip(OnBoard(kinds.Length)).Index())
                stage.pieces.Add(Piece(stage.Node, at, new(190, PieceSize), node => MS401_Line.Add(node, kind, Colors.Eight[i], s_slopes[i])));
            AddRow(stage.Node, stage.pieces, countsReturns: true);
        });
        scene.Stage<MS401_ShapeStage>(stage =>
        {
            World.Ground.AddTo(stage.Node);
            (stage.main, stage.board) = (scene.Entry, AddBoard(stage.Node));
            (stage.task, stage.wrong, stage.ending) = (MS401_SoundKey.kr_ms401_na3_03, MS401_SoundKey.NoFit, MS401_SoundKey.kr_ms401_na3_07);
            stage.names = [MS401_SoundKey.Shape1, MS401_SoundKey.Shape2, MS401_SoundKey.Shape3, MS401_SoundKey.Shape4];
            AddOutlines(stage, World.Shapes.Select(static shape => Things.Piece(shape.Form, shape.Color)).Select(static shape => (ShapeOutline.Of(shape, Color.White), shape)), OutlineSize);
        });
        scene.Stage<MS401_CloudStage>(stage =>
        {
            stage.Node.Picture(SkyShapes.Sky(World.Sky), default, Backdrop.Height);
            (stage.task, stage.wrong, stage.ending) = (MS401_SoundKey.kr_ms401_na3_04, MS401_SoundKey.NoCloud, MS401_SoundKey.kr_ms401_na3_08);
            stage.names = [MS401_SoundKey.Cloud1, MS401_SoundKey.Cloud2, MS401_SoundKey.Cloud3, MS401_SoundKey.Cloud4];
            AddOutlines(stage, World.Clouds.Select(Pictures.Get).Select(static thing => (SkyShapes.Cloud(thing), thing)), CloudSize, SizeInHand);
            foreach (var (outline, thing) in stage.outlines.Zip(World.Clouds.Select(Pictures.Get)))
            {
                outline.StandOn(SkyShapes.Puffs, new(0, -CloudSize * 0.42f), CloudSize * 0.4f);
                outline.AddLine(SkyShapes.Line(thing), CloudSize * SkyShapes.Line(thing).Size.Y / thing.Size.Y);
            }
        });
    }

    private static float Apart(int count) => (BoardWidth - 70) / count;

    private static IEnumerable<Vector2> OnBoard(int count) => Arrange.Row(count, Apart(count)).Select(static at => new Vector2(at.X, BoardY));

    private static Node AddBoard(Node stage)
    {
        var board = Things.Board(BoardWidth, BoardHeight);
        return stage.Picture(board, new(0, BoardY), order: 20).Node;
    }

    private static LoosePiece Piece(Node stage, Vector2 at, Vector2 size, Action<Node> add)
    {
        var node = new Node("piece", stage) { LocalPosition = new(at, 0) };
        node.Area(size);
        add(node);
        return node.Add<ClingingPiece>();
    }

    private static void AddRow(Node stage, IReadOnlyCollection<LoosePiece> pieces, bool countsReturns = false) => new Node("row", stage)
        .Add<PieceRow>(row => (row.pieces, row.apart, row.countsReturns) = ([.. pieces.Cast<ClingingPiece>()], Apart(pieces.Count), countsReturns));

    private void Furnish(PlacingStage stage, RainEntry main, string task, string ending)
    {
        World.Ground.AddTo(stage.Node);
        (stage.main, stage.task, stage.ending, stage.board) = (main, task, ending, AddBoard(stage.Node));
        var ground = new Node("ground", stage.Node);
        ground.Add<PolygonCollider>(static area => (area.Points, area.IsTrigger) = (s_besideBoard, true));
        stage.ground = ground.Add<DropPlace>(static place => (place.Room, place.Spot) = (int.MaxValue, null));
    }

    /// <summary>Outlines side by side, and what fits them below, in another order.</summary>
    private static void AddOutlines(MatchStage stage, IEnumerable<(Picture Pale, Picture Full)> looks, float size, float sizeInHand = 1)
    {
        var all = looks.ToArray();
        var board = Game.Current.Random.Shuffle(OnBoard(all.Length));
        foreach (var (i, ((pale, full), at)) in all.Zip(Arrange.Row(all.Length, 345)).Index())
        {
            var outline = PaleShape.Add(stage.Node, new(at.X, i % 2 == 0 ? 150 : 20), pale, full, size);
            stage.outlines.Add(outline);
            stage.places.Add(outline.Node.Get<DropPlace>()!);
            var piece = stage.Node.Picture(full, board[i], PieceSize, order: 30).Node;
            piece.Area(new(PieceSize + 30));
            piece.Add<ClingingPiece>(own => own.SizeInHand = sizeInHand);
            stage.choices.Add(piece);
            stage.answers.Add(piece);
        }
        AddRow(stage.Node, [.. stage.choices.Select(static choice => choice.Get<LoosePiece>()!)]);
    }
}
