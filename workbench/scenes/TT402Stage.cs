/*
 * Plays the films that lectures name, in a looping player whose image lies on the canvas. Open
 * only asks for a film; the rest follows from the player's events. OnTold starts it at
 * ReadyToPlay, and at FirstFrameReady switches the image on and raises FilmShown. PutAway stops
 * the player and hides the image until another first frame comes.
 */
namespace Tovana.SchoolDebug.Scenes;

public sealed class TT402Stage : ToolStage
{
    private static readonly Vector2 s_middle = new(0, 10), s_size = new(896, 504);

    /// <summary>Its first picture is seen.</summary>
    public event Action? FilmShown;

    private VideoPlayer Player { get; set; } = null!;
    private VideoImage Film { get; set; } = null!;

    /// <summary>Until another film is chosen.</summary>
    public void PutAway()
    {
        Player.Stop();
        Film.Node.IsSwitchedOn = false;
    }

    protected override Task Run()
    {
        Player = new Node("player", Node).Add<VideoPlayer>(static player => player.Loop = true);
        Player.Told += OnTold;
        // Starts switched off, since there is no picture to show before the first frame.
        Film = new Node("film", Canvas.Node, active: false).Add<VideoImage>(image => image.Player = Player).Place(Corner.Middle, s_middle, s_size);
        Button("play", Player.Play);
        Button("stop", Player.Stop);
        Button("from the start", () => Player.Rewind(stops: false));
        Button("loop on or off", () => Player.Loop = !Player.Loop);
        Button("what does it have?", () => Text = Player.ExHasValidTexture() ? "A film, and a picture of it." : Player.ExHasValidMedia() ? "A film." : "Nothing.");
        // A film that several lectures use is listed once, and the first in order is opened at the
        // start.
        string[] films = [.. Lectures.All.SelectMany(static lecture => lecture.Videos.Keys).Distinct().Order()];
        List(films.Select(film => (film, (Action)(() => Open(film)))));
        Open(films[0]);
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
        // Keeps only what stands before the first colon, so that a new event replaces the last one
        // instead of being added to it.
        Text = $"{Text.Split(':')[0]}: {what}{(error == VideoError.None ? "" : $", {error}")}";
        if (what == VideoEvent.ReadyToPlay)
            Player.Play();
        if (what != VideoEvent.FirstFrameReady)
            return;
        Film.Node.IsSwitchedOn = true;
        FilmShown?.Invoke();
    }
}
