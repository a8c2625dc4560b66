namespace Tovana.Stock;

/// <summary>A film at a glance: a picture every few seconds, with its time.</summary>
public static class FilmSheet
{
    private const int Height = 540, Columns = 4;
    private const float Gap = 16, LabelSize = 30;

    /// <summary>Plays the film of this name in a game that knows it; null when there is none.</summary>
    public static Picture? Draw(Game game, string name, float seconds = 2)
    {
        using var here = game.Enter();
        var player = new Node("player").Add<VideoPlayer>();
        new Node("image", UiNodes.Canvas("film", CanvasMode.Overlay).Node).Add<VideoImage>(image => image.Player = player).Fill();
        player.Open(name);
        if (!game.StepUntil(() => player.CanPlay, 5))
            return null;
        var pictures = new List<(double Time, Texture Picture)>();
        for (var time = 0d; time < player.Length; time += seconds)
            pictures.Add(Take(time));
        pictures.Add(Take(player.Length));
        return ToPicture(pictures);

        (double Time, Texture Picture) Take(double time)
        {
            player.Seek(time);
            return (time, game.Screen.TakePicture(Height));
        }
    }

    private static Picture ToPicture(List<(double Time, Texture Picture)> pictures)
    {
        var cell = new Vector2(pictures[0].Picture.Width, Height) + new Vector2(Gap);
        var size = cell * new Vector2(Columns, (pictures.Count + Columns - 1) / Columns);
        return Picture.Draw("film", size.X, size.Y, p =>
        {
            p.Fill(Shape.Box(Rect.Around(Vector2.Zero, size)), Color.White);
            for (var i = 0; i < pictures.Count; i++)
            {
                var corner = new Vector2(i % Columns * cell.X, -((i / Columns) + 1) * cell.Y) + new Vector2((Gap - size.X) / 2, (Gap + size.Y) / 2);
                p.Draw(new Sprite(pictures[i].Picture), new Rect(corner.X, corner.Y, cell.X - Gap, Height));
                p.Fill(Shape.Box(new(corner.X, corner.Y, 110, 44), 10), Color.White.WithAlpha(0.8f));
                p.Text($"{pictures[i].Time:0.0}", new(corner.X, corner.Y, 110, 44), new TextStyle { Size = LabelSize, Color = Color.Black, Align = new(0.5f) });
            }
        });
    }
}
