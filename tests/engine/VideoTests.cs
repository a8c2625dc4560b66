namespace Tovana.Engine.Tests;

/// <summary>Films are red at first and blue from half a second on.</summary>
public sealed class VideoTests : PictureTests
{
    private const float Tick = 1 / 60f;

    private readonly List<(VideoEvent What, VideoError Error)> _told = [];
    private readonly VideoPlayer _player;

    private static Sprite White { get; } = new(Picture.Draw("white", 16, 9, static p => p.Fill(Shape.Box(new(-8, -4.5f, 16, 9)), Color.White)));

    public VideoTests()
    {
        Add("film", 1);
        Game.Assets.Add("broken", static () => new Film("broken", 1, static () => throw new InvalidOperationException("no scene")));
        _player = new Node("player").Add<VideoPlayer>();
        _player.Told += (what, error) => _told.Add((what, error));
    }

    [Theory]
    [InlineData("videos/film.mp4", true, VideoError.None)]
    [InlineData("/elsewhere/missing.mp4", true, VideoError.LoadFailed)]
    [InlineData("broken", true, VideoError.DecodeFailed)]
    [InlineData("", false, VideoError.LoadFailed)]
    [InlineData(null, false, VideoError.LoadFailed)]
    public void EachOpeningTellsEitherItsFirstPictureOrOneError(string? path, bool isAccepted, VideoError error)
    {
        Assert.Equal(isAccepted, _player.Open(path));
        Steps(10);
        Assert.Equal(
            (error == VideoError.None ? 1 : 0, error == VideoError.None ? 0 : 1),
            (_told.Count(static told => told.What == VideoEvent.FirstFrameReady), _told.Count(static told => told.What == VideoEvent.Error)));
        Assert.Equal((error, error == VideoError.None, false), (_told[^1].Error, _player.CanPlay, _player.IsPlaying));
        Assert.Equal(error == VideoError.None ? Red : null, _player.Texture?.GetPixel(960, 540));
    }

    [Fact]
    public void ItShowsEachMomentAndItsLengthExactlyAndALoopShowsItsEndForOneFrame()
    {
        Open("film");
        _player.Play();
        Steps(29);
        Assert.Equal((29 * Tick, Red), (_player.Time, _player.Texture!.GetPixel(960, 540)), Near);
        Steps(1);
        Assert.Equal(Blue, _player.Texture.GetPixel(960, 540));
        Steps(100);
        Assert.Equal((1, false, 1), (_player.Time, _player.IsPlaying, Count(VideoEvent.FinishedPlaying)));

        (_player.Loop, _player.Rate) = (true, 2);
        _player.Play();
        Steps(30);
        Assert.Equal((1, true), (_player.Time, _player.IsPlaying));
        Steps(1);
        Assert.Equal((0, true, Red), (_player.Time, _player.IsPlaying, _player.Texture.GetPixel(960, 540)));
        Assert.Equal(1, Count(VideoEvent.FinishedPlaying));
    }

    [Fact]
    public void ItGoesOnWhereItStoppedAndCanBeSoughtBothWays()
    {
        Open("film");
        _player.Play();
        Steps(15);
        _player.Stop();
        Steps(60);
        Assert.Equal(0.25, _player.Time, 0.001);
        _player.Play();
        Steps(6);
        Assert.Equal(0.35, _player.Time, 0.001);
        Assert.Equal(2, Count(VideoEvent.Started));

        _player.Seek(9);
        Assert.Equal((1, Blue), (_player.Time, _player.Texture!.GetPixel(960, 540)));
        _player.Rewind();
        Steps(5);
        Assert.Equal((0, Red, false, 2), (_player.Time, _player.Texture.GetPixel(960, 540), _player.IsPlaying, Count(VideoEvent.FinishedSeeking)));
    }

    [Fact]
    public void TheSoundKeepsToThePicture()
    {
        Open("film");
        _player.Seek(0.5);
        _player.Volume = 0.5f;
        _player.Play();
        Steps(15);
        var sound = _player.Node.Get<SoundSource>()!;
        Assert.Equal((0.75f, 0.5f), (sound.Time, sound.Volume), (a, b) => MathF.Abs(a.Item1 - b.Item1) < 0.01f && a.Item2 == b.Item2);
        _player.Stop();
        Steps(2);
        Assert.False(sound.IsPlaying);
    }

    /// <summary>A film that goes on and on while a child touches something would keep all of that faint.</summary>
    [Theory]
    [InlineData(false, 0.5f)]
    [InlineData(true, 0.15f)]
    public void EffectsGiveWayToAFilmOnlyWhereSomebodySpeaksInIt(bool speaks, float expected)
    {
        var cue = new SoundClip("cue", new float[9]);
        Game.Assets.Add("spoken", () => new Film("spoken", 2, static () => new Node("camera").Add<Camera>())
        {
            Sound = new SoundClip("spoken", new float[2 * SoundClip.StandardRate]) { Parts = [(1, speaks ? cue.SpokenBy("Bimo") : cue)] },
        });
        Open("spoken");
        _player.Play();
        new Node("pop").Add<SoundSource>().PlayOnce(new SoundClip("pop", [.. Enumerable.Repeat(0.5f, SoundClip.StandardRate)]));
        var heard = 0f;
        Game.Sound.Heard += piece => heard = piece[^1];
        Steps(30);
        Assert.Equal(expected, heard, 0.01f);
    }

    [Fact]
    public void ACanvasShowsOneOfSeveralPlayersAndTheLastPictureAfterItsEnd()
    {
        var other = new Node("other").Add<VideoPlayer>();
        other.Open("film");
        Open("film");
        other.Seek(1);
        var image = Show();
        image.Default = White;
        Assert.Equal(Red, ColorAt(0, 0));
        image.Player = other;
        Assert.Equal(Blue, ColorAt(0, 0));
        other.Close();
        Assert.Equal(Blue, ColorAt(0, 0));
        image.Player = null;
        Assert.Equal(Color.White, ColorAt(0, 0));
    }

    /// <summary>What lies at rest is kept, and has to go as soon as it changes.</summary>
    [Fact]
    public void OnlyWhatChangesInAFilmIsDrawnAnewAndLooksAsIfAllWere()
    {
        Game.Assets.Add("flight", static () => new Film("flight", 2, static () =>
        {
            new Node("camera").Add<Camera>();
            var ground = new Node("ground").Add<SpriteRenderer>(static ground => (ground.Sprite, ground.Color) = (Plain(2500), Blue));
            new Sequence(ground.Node).At(1, () => ground.Color = Green);
            new Node("balloon").Add<SpriteRenderer>(static balloon => (balloon.Sprite, balloon.SortingOrder) = (Plain(300), 1)).Node.MoveBy(new Vector2(600, 0), 2);
        }));
        Open("flight");
        Show();
        using var surface = new BitmapSurface(480, 270);
        Game.Screen.Surface = surface;
        _player.Play();
        for (var frame = 1; frame < 110; frame++)
        {
            Steps(1);
            using var seen = surface.Capture();
            using var whole = Game.Screen.DrawWhole();
            Assert.Equal(whole.GetPixels(), seen.GetPixels());
            // At first pictures get their own size.
            if (frame is > 20 and < 55)
                Assert.InRange(surface.ChangedShare, 0.001f, 0.1f);
        }
    }

    [Fact]
    public void AFilmGetsThirtyPicturesASecondHoweverMuchOfItMoves()
    {
        Game.Assets.Add("ride", static () => new Film("ride", 2, static () =>
        {
            new Node("camera").Add<Camera>();
            new Node("ground").Add<SpriteRenderer>(static ground => ground.Sprite = Plain(2500)).Node.MoveBy(new Vector2(600, 0), 2);
        }));
        Open("ride");
        Show();
        using var surface = new BitmapSurface(480, 270);
        Game.Screen.Surface = surface;
        _player.Play();
        // The last touch is long ago.
        Steps(70);
        Assert.InRange(surface.ChangedShare, 0.5f, 1);
        Assert.Equal(30, new Pace(Game).Follow());
    }

    /// <summary>A window is seldom as wide as a film: a narrow bar is filled, a wide one stays.</summary>
    [Theory]
    [InlineData(1920, 1040, true)]
    [InlineData(1920, 1200, true)]
    [InlineData(1920, 800, false)]
    [InlineData(1920, 1440, false)]
    public void AFilmFillsAWindowThatIsNearlyOfItsShape(int width, int height, bool isFilled)
    {
        new Node("image", UiNodes.Canvas("canvas").Node).Add<VideoImage>(static image => image.Default = White).Fill();
        Game.Screen.SetWindow(width, height);
        Assert.Equal(isFilled, ColorAt(4 - ((int)Game.Screen.Width / 2), 530) == Color.White);
    }

    [Theory]
    [InlineData(1440, 1080)]
    [InlineData(2400, 1080)]
    public void WhereBarsWouldBeTheFilmsOutermostColorsGoOn(int width, int height)
    {
        Add("wide film", 1, size: 2500);
        Open("wide film");
        // A cloud, or a tree at the side: nobody wants to see it twice.
        using (_player.World!.Enter())
            foreach (var (x, y) in new[] { (0, 400), (800, 0) })
                Box(Green, order: 1).Node.LocalPosition = new(x, y, 0);
        Show();
        Game.Screen.SetWindow(width, height);
        var corner = new Vector2(4 - ((int)Game.Screen.Width / 2), 530);
        Assert.Equal(Red, ColorAt((int)corner.X, (int)corner.Y));
        Assert.Equal(Red, height > width * 9 / 16 ? ColorAt(0, 530) : ColorAt((int)-corner.X, 0));
        _player.Seek(0.7);
        Assert.Equal(Blue, ColorAt((int)corner.X, (int)corner.Y));
    }

    [Fact]
    public void NothingIsToldOfAVideoThatWasClosedMeanwhile()
    {
        var film = new TaskCompletionSource<Film>();
        Game.Assets.Add("late", () => film.Task);
        _player.Open("late");
        _player.Close();
        film.SetResult(new Film("late", 1, static () => { }));
        Steps(5);
        Assert.Empty(_told);
        Assert.False(_player.CanPlay);
    }

    private static bool Near((double Time, Color Color) a, (double Time, Color Color) b) => Math.Abs(a.Time - b.Time) < 1e-4 && a.Color == b.Color;

    private void Add(string name, double length, int size = 100) => Game.Assets.Add(name, () => new Film(name, length, () =>
    {
        new Node("camera").Add<Camera>();
        var box = new Node("box").Add<SpriteRenderer>(box => (box.Sprite, box.Color) = (Plain(size), Red));
        new Sequence(box.Node).At(0.5f, () => box.Color = Blue);
    })
    {
        Sound = new SoundClip(name, new float[(int)(length * SoundClip.StandardRate)]),
    });

    private void Open(string name)
    {
        _player.Open(name);
        Steps(2);
    }

    private VideoImage Show() => new Node("image", UiNodes.Canvas("canvas").Node).Add<VideoImage>(image => image.Player = _player).Fill();

    private int Count(VideoEvent what) => _told.Count(told => told.What == what);

    private void Steps(int count)
    {
        for (var i = 0; i < count; i++)
            Game.Step(Tick);
    }
}
