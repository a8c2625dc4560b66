using Tovana.Contents.Math.MO525.Scripts;

namespace Tovana.Contents.Math.MO525;

/// <summary>Three boards with three, four and five rows; behind each hides an animal.</summary>
public sealed class MO525Scene : Lecture
{
    private const float BoardHeight = 600, BoardY = -40, PiecesX = 470, Smallest = 120, MostAskew = 7;

    private static readonly (Backdrop Place, SkeletonData Hidden, uint Wall, int[] Left, int[] Right, string Closing)[] s_puzzles =
    [
        (Backdrops.Orchard, Animals.Get("elephant"), 0xFFD98A, [7, 5, 8], [2, 3, 5], MO525_SoundKey.kr_mo525_na3_03),
        (Backdrops.Room, Animals.Get("giraffe"), 0xA9DDF2, [6, 9, 7, 8], [3, 2, 4, 1], MO525_SoundKey.kr_mo525_na3_04),
        (Backdrops.IceFloes, Animals.Get("penguin"), 0xF7B8CC, [8, 5, 9, 6, 7], [4, 1, 3, 2, 5], MO525_SoundKey.kr_mo525_na3_05),
    ];

    /// <summary>What any two pieces of a board have together, and whether that is ten.</summary>
    public override IEnumerable<string> Sums => s_puzzles.SelectMany(static puzzle =>
    {
        int[] pieces = [.. puzzle.Left, .. puzzle.Right];
        return from first in pieces from second in pieces select Sum(first, second);
    }).Distinct();

    internal static string Sum(int first, int second) => Formula.Sum(System.Math.Max(first, second), System.Math.Min(first, second), TenFrame.Size);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC9E6B3));
        foreach (var puzzle in s_puzzles)
            scene.Stage<MO525_Stage>(stage =>
            {
                puzzle.Place.AddTo(stage.Node);
                stage.closing = puzzle.Closing;
                var (rows, frame) = (puzzle.Left.Length, TenFrame.Rows * TenFrame.Cell);
                stage.answerSize = BoardHeight / rows / (frame + 10);
                var size = new Vector2(((TenFrame.Columns * TenFrame.Cell) + 10) * stage.answerSize, BoardHeight);
                stage.board = stage.Node.Picture(Board(size, rows, Color.Rgb(puzzle.Wall)), new(0, BoardY), size.Y + 40, order: 8).OnPosts().Node;
                stage.answers = [.. Arrange.Rows(rows, rows, new(0, BoardHeight / rows)).Select(static at => at + new Vector2(0, BoardY))];
                var scale = MathF.Min((size.X - 40) / puzzle.Hidden.Bounds.Width, (BoardHeight - 100) / puzzle.Hidden.Bounds.Height);
                stage.hidden = stage.board.Figure(puzzle.Hidden, new(-puzzle.Hidden.Bounds.Center.X * scale, 30 - (BoardHeight / 2)), scale, order: 9);
                stage.filter = stage.board.Picture(Flash(size), default, order: 50).Node;
                stage.trays = [.. new[] { -PiecesX, PiecesX }.Select(x => stage.Node.Picture(s_tray, new(x, BoardY - 30), order: 7).OnPosts().Node)];
                // The hand brings a piece from the left to the first one.
                stage.pieces = [.. Column(stage.Node, puzzle.Right, isRest: true), .. Column(stage.Node, puzzle.Left, isRest: false)];
                stage.largeParticle = stage.Node.Effect(Particles.Stars, order: 60);
            });
    }

    private static IEnumerable<MO525_Piece> Column(Node stage, int[] dots, bool isRest) =>
        dots.Zip(Arrange.Rows(dots.Length, dots.Length, new(0, dots.Length > 4 ? 168 : 190)).ExShuffle(), (count, at) => Piece(stage, count, isRest, at + new Vector2(isRest ? PiecesX : -PiecesX, BoardY - 30)));

    private static MO525_Piece Piece(Node stage, int dots, bool isRest, Vector2 at)
    {
        var area = TenFrame.Area(dots, isRest);
        var node = new Node($"piece {dots}", stage) { LocalPosition = new(at - area.Center, 0) };
        // Those on the left lie a little askew.
        if (!isRest)
            node.LocalAngles = new(0, 0, Game.Current.Random.Range(-MostAskew, MostAskew));
        var look = TenFrame.Part(dots, isRest, isRest ? Color.Rgb(0x3D7BE0) : Color.Rgb(0xF0793A));
        node.Picture(look, area.Center, order: 20);
        node.Area(Vector2.Max(area.Size, new(Smallest)), area.Center);
        var place = node.Add<DropPlace>();
        return node.Add<MO525_Piece>(piece => (piece.dots, piece.place) = (dots, place));
    }

    private static readonly Picture s_tray = Picture.Draw("tray of pieces", 370, 860, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -4), new(362, 848)), 46), Colors.Wood.Darker(0.15f));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(362, 844)), 46), Colors.Cream);
    });

    private static Picture Flash(Vector2 size) => Picture.Draw($"flash {size}", size.X + 4, size.Y + 4, p =>
        p.Fill(Shape.Box(Rect.Around(default, size + new Vector2(4)), 22), Color.Rgb(0xFFFDF4)));

    private static Picture Board(Vector2 size, int rows, Color wall) => Picture.Draw($"board with {rows} rows", size.X + 40, size.Y + 40, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, size + new Vector2(36)), 34), Colors.Wood.Darker(0.15f));
        p.Fill(Shape.Box(Rect.Around(default, size + new Vector2(4)), 22), wall);
        foreach (var row in Arrange.Rows(rows, rows, new(0, size.Y / rows)))
            p.Stroke(Shape.Box(Rect.Around(row, new(size.X - 24, (size.Y / rows) - 20)), 18), Color.White.WithAlpha(0.7f), 6);
    });
}
