using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.Bench;

/// <summary>How long the pictures of all films take on a computer without a graphics card: more moves there than in lectures.</summary>
internal static class FilmPictures
{
    private const int FramesPerSecond = 30;

    /// <summary>The films of a lecture are much alike: so many seconds of the first one are measured, from this second on.</summary>
    private const int Seconds = 4, Begin = 2;

    public static void Measure(IEnumerable<Lecture> lectures) =>
        PictureTimes.Print("a picture of a film", lectures.Select(static lecture => (lecture.Code, TimeOf(lecture))));

    /// <summary>The milliseconds that a frame takes on average: a film runs on whatever it shows.</summary>
    private static double TimeOf(Lecture lecture)
    {
        using var game = new Game();
        using var here = game.Enter();
        Fonts.AddTo(game);
        var (name, write) = lecture.Videos.First();
        Storyboard.Add(game, name, write);
        var player = new Node("player").Add<VideoPlayer>();
        new Node("image", UiNodes.Canvas("film", CanvasMode.Overlay).Node).Add<VideoImage>(image => image.Player = player).Fill();
        player.Open(name);
        game.StepUntil(() => player.CanPlay, 5);
        player.Play();
        player.Seek(Begin);
        using var surface = new BitmapSurface(PictureTimes.Width, PictureTimes.Height);
        game.Screen.Surface = surface;
        return Enumerable.Range(0, Effort.Times(Seconds * FramesPerSecond)).Select(_ => PictureTimes.Of(game, 1f / FramesPerSecond)).Average();
    }
}
