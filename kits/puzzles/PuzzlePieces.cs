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
    public static PuzzlePicture Puzzle(this UlviPuzzleQnAStage stage, Picture picture, Vector2 at, IReadOnlyList<Shape> cuts, IReadOnlyList<int> loose, Vector2 row)
    {
        var node = new Node("puzzle", stage.Node) { LocalPosition = new(at, 0) };
        node.Picture(picture, Vector2.Zero, picture.Size.Y, PictureOrder);
        var tray = new Node("pieces", stage.Node) { LocalPosition = new(row, 0) };
        var gaps = loose.Order().ToDictionary(static i => i, i => Gap(node, cuts[i], $"{picture.Name} gap {i}"));
        var left = -(loose.Sum(i => cuts[i].Bounds.Width + Apart) - Apart) / 2;
        stage.interactionObjects = [.. loose.Select(i =>
        {
            var width = cuts[i].Bounds.Width;
            var piece = Piece(tray, picture, cuts[i], new(left + (width / 2), 0), $"{picture.Name} piece {i}");
            left += width + Apart;
            piece.dropCouple = gaps[i];
            return piece;
        })];
        return stage.puzzle = node.Add<PuzzlePicture>(puzzle =>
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
