namespace Tovana.SchoolDebug.Robot;

/// <summary>Takes pictures of a lecture while it is played: each stage when the child's turn comes, after the answer, and at its end.</summary>
public sealed class StageAlbum : IDisposable
{
    private const int Height = 540, Columns = 3, LooksBetweenPictures = 5;
    private const float Gap = 16;

    private readonly Game _game;
    private readonly SortedDictionary<int, Texture?[]> _stages = [];
    private int _looks, _triesBefore;

    public StageAlbum(LectureRun run)
    {
        _game = run.Game;
        run.Watched += Look;
    }

    /// <summary>All pictures, a row for each stage.</summary>
    public Picture ToPicture()
    {
        var cell = new Vector2(Height * _game.Screen.Aspect, Height);
        var size = new Vector2(Columns * (cell.X + Gap), _stages.Count * (cell.Y + Gap));
        return Picture.Draw("stages", size.X, size.Y, painter =>
        {
            painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, size)), Color.White);
            var top = size.Y / 2;
            foreach (var row in _stages.Values)
            {
                top -= cell.Y + Gap;
                for (var i = 0; i < Columns; i++)
                    if (row[i] is { } picture)
                        painter.Draw(new Sprite(picture), new Rect((-size.X / 2) + (i * (cell.X + Gap)) + (Gap / 2), top + (Gap / 2), cell.X, cell.Y));
            }
        });
    }

    public void Dispose()
    {
        foreach (var picture in _stages.Values.SelectMany(static row => row))
            picture?.Dispose();
    }

    private void Look(IShowsStage lecture)
    {
        if (!_stages.TryGetValue(lecture.StageNow, out var row))
            (_stages[lecture.StageNow], _triesBefore) = (row = new Texture?[Columns], lecture.Tries);
        var isOpen = lecture.IsOpen;
        if (isOpen && row[0] is null)
            row[0] = Take();
        else if (row[0] is not null && row[1] is null && (!isOpen || lecture.Tries > _triesBefore))
            row[1] = Take();
        else if (row[1] is not null && ++_looks % LooksBetweenPictures == 0)
        {
            row[2]?.Dispose();
            row[2] = Take();
        }
    }

    private Texture Take() => _game.Screen.TakePicture(Height);
}
