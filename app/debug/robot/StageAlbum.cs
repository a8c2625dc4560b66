namespace Tovana.SchoolDebug.Robot;

/// <summary>
/// Takes pictures of a lecture while it is played. A row for each stage: when the child's turn comes, after an answer, and twice towards the end.
/// A stage in which the child only watches shows its course.
/// </summary>
public sealed class StageAlbum : IDisposable
{
    private const int Height = 540, Columns = 4, LooksBetweenPictures = 5, LastPictures = 8, PicturesAfterLast = 2;
    private const float Gap = 16;

    private readonly Game _game;
    private readonly SortedDictionary<int, Row> _rows = [];
    private int _looks;

    public StageAlbum(LectureRun run)
    {
        _game = run.Game;
        run.Watched += Look;
    }

    /// <summary>All pictures, a row for each stage.</summary>
    public Picture ToPicture()
    {
        var cell = new Vector2(Height * _game.Screen.Aspect, Height);
        var size = new Vector2(Columns * (cell.X + Gap), _rows.Count * (cell.Y + Gap));
        return Picture.Draw("stages", size.X, size.Y, painter =>
        {
            painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, size)), Color.White);
            var top = size.Y / 2;
            foreach (var row in _rows.Values)
            {
                top -= cell.Y + Gap;
                var left = (-size.X / 2) + (Gap / 2);
                foreach (var picture in row.Chosen)
                {
                    if (picture is not null)
                        painter.Draw(new Sprite(picture), new Rect(left, top + (Gap / 2), cell.X, cell.Y));
                    left += cell.X + Gap;
                }
            }
        });
    }

    public void Dispose()
    {
        foreach (var row in _rows.Values)
            row.Dispose();
    }

    private void Look(IShowsStage lecture)
    {
        if (!_rows.TryGetValue(lecture.StageNow, out var row))
            _rows[lecture.StageNow] = row = new Row(lecture.Tries);
        if (row.Turn is null && lecture.IsOpen)
            row.Begin(Take());
        else if (row.Turn is not null && row.Answer is null)
            row.Answer = !lecture.IsOpen || lecture.Tries > row.TriesBefore ? Take() : null;
        else if (++_looks % LooksBetweenPictures == 0)
            row.Add(Take());
    }

    private Texture Take() => _game.Screen.TakePicture(Height);

    private sealed class Row(int triesBefore) : IDisposable
    {
        private readonly List<Texture> _last = [];

        public int TriesBefore => triesBefore;
        public Texture? Turn { get; private set; }
        public Texture? Answer { get; set; }

        // The very last ones often show an empty stage.
        public Texture?[] Chosen => Turn is null
            ? [.. _last.Where((_, i) => i % (LastPictures / Columns) == 0).Take(Columns)]
            : [Turn, Answer, _last.FirstOrDefault(), _last.Count > PicturesAfterLast ? _last[^(PicturesAfterLast + 1)] : null];

        /// <summary>The child's turn: what it saw before isn't needed.</summary>
        public void Begin(Texture turn)
        {
            _last.ForEach(static picture => picture.Dispose());
            _last.Clear();
            Turn = turn;
        }

        public void Add(Texture picture)
        {
            _last.Add(picture);
            if (_last.Count <= LastPictures)
                return;
            _last[0].Dispose();
            _last.RemoveAt(0);
        }

        public void Dispose()
        {
            foreach (var picture in _last.Append(Turn).Append(Answer))
                picture?.Dispose();
        }
    }
}
