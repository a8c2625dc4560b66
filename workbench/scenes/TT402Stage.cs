namespace Tovana.SchoolDebug.Scenes;

public sealed class TT402Stage : ToolStage
{
    private static readonly Vector2 s_middle = new(240, 10), s_size = new(1120, 630);

    private VideoPlayer Player { get; set; } = null!;

    protected override Task Run()
    {
        Player = new Node("player", Node).Add<VideoPlayer>(static player => player.Loop = true);
        Player.Told += OnTold;
        new Node("film", Canvas.Node).Add<VideoImage>(image => image.Player = Player).Place(Corner.Middle, s_middle, s_size);
        Button("play", Player.Play);
        Button("stop", Player.Stop);
        Button("from the start", () => Player.Rewind(stops: false));
        Button("loop on or off", () => Player.Loop = !Player.Loop);
        Button("what does it have?", () => Text = Player.ExHasValidTexture() ? "A film, and a picture of it." : Player.ExHasValidMedia() ? "A film." : "Nothing.");
        var films = Lectures.All.SelectMany(static lecture => lecture.Videos.Keys).Distinct().Order();
        List(films.Select(film => (film, (Action)(() => Open(film)))));
        Text = "Which film?";
        return Task.CompletedTask;
    }

    private void Open(string film)
    {
        if (!Player.Open(film))
            Text = $"{film} names no film.";
        else
            Text = film;
    }

    private void OnTold(VideoEvent what, VideoError error)
    {
        Text = $"{Text.Split(':')[0]}: {what}{(error == VideoError.None ? "" : $", {error}")}";
        if (what == VideoEvent.ReadyToPlay)
            Player.Play();
    }
}
