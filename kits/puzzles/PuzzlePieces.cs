using Tovana.Modules.Ulvi.Common.ObjectEvent;
using Tovana.Modules.ULVI.Common.SimpleState;

namespace Tovana.Modules.Ulvi.Contents;

/// <summary>Makes puzzles of pictures.</summary>
public static class PuzzlePieces
{
    private const int PictureOrder = 20, LineOrder = 22, GapOrder = 24, PieceOrder = 30;
    private const float Edge = 7, DashLength = 22, Apart = 70;

    /// <summary>Cuts a picture, and lays its loose pieces in a row.</summary>
    /// <param name="stage">The stage that it belongs to.</param>
    /// <param name="picture">The picture, in its natural size.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="cuts">All pieces, seen from that middle.</param>
    /// <param name="loose">Which of them are loose, in the order in which they lie in the row.</param>
    /// <param name="row">The middle of that row.</param>
    public static PuzzlePicture Puzzle(this UlviPuzzleQnAStage stage, Picture picture, Vector2 at, IReadOnlyList<Shape> cuts, IReadOnlyList<int> loose, Vector2 row) =>
        stage.puzzle = stage.Pieces(picture, at, cuts, loose, row);

    /// <summary>The same for other stages whose pieces belong into one picture. A stray one lies among them and fits nowhere.</summary>
    internal static PuzzlePicture Pieces(
        this UlviQnAStageBase stage, Picture picture, Vector2 at, IReadOnlyList<Shape> cuts, IReadOnlyList<int> loose, Vector2 row, (Shape Cut, Picture Look)? stray = null)
    {
        var node = new Node("puzzle", stage.Node) { LocalPosition = new(at, 0) };
        node.Picture(picture, Vector2.Zero, picture.Size.Y, PictureOrder);
        var tray = new Node("pieces", stage.Node) { LocalPosition = new(row, 0) };
        var gaps = loose.Order().ToDictionary(static i => i, i => Gap(node, cuts[i], $"{picture.Name} gap {i}"));
        var pieces = loose.Select(i => (Cut: cuts[i], Look: picture, Gap: (UlviDrop?)gaps[i], Name: $"{picture.Name} piece {i}")).ToList();
        if (stray is var (cut, look))
            pieces.Insert(pieces.Count / 2, (cut, look, null, $"{picture.Name} stray piece"));
        var left = -(pieces.Sum(static piece => piece.Cut.Bounds.Width + Apart) - Apart) / 2;
        stage.interactionObjects = [.. pieces.Select(piece =>
        {
            var width = piece.Cut.Bounds.Width;
            var answer = Piece(tray, piece.Look, piece.Cut, new(left + (width / 2), 0), piece.Name);
            left += width + Apart;
            answer.dropCouple = piece.Gap;
            return answer;
        })];
        return node.Add<PuzzlePicture>(puzzle =>
        {
            (puzzle.tray, puzzle.gaps) = (tray, [.. gaps.Values]);
            puzzle.lines = node.Picture(Lines(picture, cuts), Vector2.Zero, picture.Size.Y, LineOrder).Node;
            (puzzle.smoke, puzzle.sparks) = (node.Effect(Particles.Puff), node.Effect(Particles.Burst));
        });
    }

    private static UlviDrop Gap(Node puzzle, Shape cut, string name)
    {
        var (middle, size) = (cut.Bounds.Center, cut.Bounds.Size);
        var shape = cut.Move(-middle.X, -middle.Y);
        var look = Engine.Picture.Draw(name, size.X, size.Y, p =>
        {
            p.Fill(shape, Color.White);
            // The upper edge throws a shadow: one looks into it.
            p.Within(shape, p => p.Stroke(shape.Move(0, -Edge), Colors.Ink.WithAlpha(0.16f), Edge * 2));
            var dashes = shape.Edge((int)(2 * (size.X + size.Y) / DashLength) / 2 * 2);
            for (var i = 0; i < dashes.Count; i += 2)
                p.Stroke(Shape.Draw(line => line.Move(dashes[i].X, dashes[i].Y).Line(dashes[i + 1].X, dashes[i + 1].Y)), Colors.Ink.WithAlpha(0.55f), Edge);
        });
        var node = puzzle.Picture(look, middle, size.Y, GapOrder).Node;
        node.Add<Ulvi_SSM_Highlight>();
        return node.Add<UlviDrop>();
    }

    private static UlviObject Piece(Node tray, Picture picture, Shape cut, Vector2 at, string name)
    {
        var (middle, size) = (cut.Bounds.Center, cut.Bounds.Size + new Vector2(4 * Edge));
        var shape = cut.Move(-middle.X, -middle.Y);
        var look = Engine.Picture.Draw(name, size.X, size.Y, p =>
        {
            p.Stroke(shape.Move(0, -Edge / 2), Colors.Ink.WithAlpha(0.3f), 3 * Edge);
            p.Stroke(shape, Color.White, 2 * Edge);
            p.Within(shape, p => p.Draw(picture, Rect.Around(-middle, picture.Size)));
        });
        return tray.Picture(look, at, size.Y, PieceOrder).Node.Add<UlviObject>();
    }

    private static Picture Lines(Picture picture, IReadOnlyList<Shape> cuts) => Engine.Picture.Draw($"{picture.Name} lines", picture.Size.X, picture.Size.Y, p =>
    {
        foreach (var cut in cuts)
            p.Stroke(cut, Color.White.WithAlpha(0.7f), 4);
    });
}
