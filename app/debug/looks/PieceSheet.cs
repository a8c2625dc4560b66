/*
 * Builds the samples whose names contain one of the words, or all without words, in a grid in the
 * current game. Only when all stand there does it step the game, so they have the same age in the
 * one photo that becomes the picture.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>Things that move, fill and open, each as it looks after a while: "pieces", "pieces wheel".</summary>
public static class PieceSheet
{
    private const int Columns = 4;
    private const float Width = 1300, Height = 1080, PixelsPerUnit = 0.5f, Step = 1 / 30f;

    public static Picture Draw(string[] words)
    {
        var cells = PieceSamples.All.Where(cell => words.Length == 0 || words.Any(word => cell.Name.Contains(word, StringComparison.OrdinalIgnoreCase))).ToArray();
        var columns = Math.Min(Columns, Math.Max(1, cells.Length));
        // Rounds up: 5 cells in 4 columns take (5 + 3) / 4 = 2 rows. Without cells one empty place
        // remains.
        var rows = Math.Max(1, (cells.Length + columns - 1) / columns);
        var game = Game.Current;
        game.Screen.FixAspect(columns * Width / (rows * Height));
        new Node("Camera").Add<Camera>(camera => (camera.Size, camera.Background) = (rows * Height / 2, Color.Rgb(0xCDE7F5)));
        for (var i = 0; i < cells.Length; i++)
        {
            // Centred on the origin, first row on top: of 8 cells, i = 5 lies at x = (1 - 1.5) *
            // 1300 = -650, y = (0.5 - 1) * 1080 = -540.
            var cell = new Node(cells[i].Name) { Position = new((i % columns - ((columns - 1) / 2f)) * Width, (((rows - 1) / 2f) - (i / columns)) * Height, 0) };
            cell.Words(cells[i].Name, new(0, (-Height / 2) + 40), 44, Colors.Ink, order: 500);
            cells[i].Build(cell);
        }
        for (var time = 0f; time < PieceSamples.Seconds; time += Step)
            game.Step(Step);
        var photo = new Sprite(game.Screen.TakePicture((int)(rows * Height * PixelsPerUnit)));
        return Picture.Draw("pieces", photo.Size.X, photo.Size.Y, painter => painter.Draw(photo, Rect.Around(Vector2.Zero, photo.Size)));
    }
}
