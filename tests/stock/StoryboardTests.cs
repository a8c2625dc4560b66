/*
 * Writes short storyboards, turns them into films and checks what is seen and heard at which time.
 * A test first puts its whole script into _story, then Shoot registers and loads it as a Film,
 * Build sets up the scene, and Steps moves the game's clock on. What happens in between is either
 * noted in _seen by actions within the script or read from the scene after a number of steps. The
 * constructor enters the game for each case, and Dispose leaves it before disposing it.
 */
namespace Tovana.Stock.Tests;

public sealed class StoryboardTests : IDisposable
{
    /// <summary>
    /// The seconds that are expected after a spoken line, and after the last thing in a film.
    /// </summary>
    private const float Breath = 0.3f, Ending = 1;

    private readonly Game _game = new();
    private readonly Game.Scope _here;
    private readonly Storyboard _story = new(Backdrops.Meadow);
    private readonly List<(string What, double Time)> _seen = [];

    public StoryboardTests() => _here = _game.Enter();

    public void Dispose()
    {
        _here.Dispose();
        _game.Dispose();
    }

    [Fact]
    public async Task WhatFollowsALineWaitsUntilItIsSpoken()
    {
        var bimo = _story.Add(Cast.Bimo, 0);
        See("start");
        bimo.Say("Hello! I am Bimo, and this is my house.");
        See("after the line");
        // A negative wait goes back in time: what follows comes a second before the previous
        // entry, although it is written after it.
        _story.Wait(-1);
        See("into the line");
        _story.At(7);
        See("at seven");
        // Asked for with the same words and speaker as in the story, so the expected times follow
        // the real length of the line.
        var line = (await _game.Services.Get<SoundStock>().Speech("Hello! I am Bimo, and this is my house.", Speaker.Bimo)).Length;

        var film = await Shoot();
        Play(film);

        Assert.Equal(7 + Ending, film.Length, 0.001);
        Assert.Equal(film.Length, film.Sound!.Length, 0.0001);
        Assert.Equal(["start", "into the line", "after the line", "at seven"], _seen.Select(static seen => seen.What));
        // A step is 1/60 s, about 0.017, so an action may be noticed up to one step late, but not
        // early.
        Assert.All(_seen.Zip([0, line + Breath - 1, line + Breath, 7]), static pair => Assert.InRange(pair.First.Time - pair.Second, -0.001, 0.02));
    }

    [Fact]
    public async Task WhoeverComesLaterIsNotThereBeforeAndSpeaksOnlyWhenHeHasArrived()
    {
        var vovev = _story.Add(Cast.Vovev, 300).Enter().Say("Here I am!");
        _story.Do(() => _seen.Add((vovev.Figure.State.Current()!.Animation!.Name, _game.Clock.Time)));
        var dozo = _story.Add(Cast.Dozo, -300);
        // This goes back to a time when Vovev is still on his way. The last check therefore stands
        // at 1 + 5 = 6 s, within the 7 s that are stepped below.
        _story.At(1);
        dozo.Vanish();
        _story.Wait(5);
        // The text is put together when the film gets there, not when the script is written, so it
        // shows the figures as they are at 6 s.
        _story.Do(() => _seen.Add(($"{dozo.Figure.Node.IsActive} {vovev.Figure.Node.LocalPosition.X} {vovev.Figure.State.Current()!.Animation!.Name}", 0)));
        var film = await Shoot();

        film.Build();
        Assert.Equal(["Dozo"], Shown());
        Steps(7);
        Assert.Equal(["idle", "False 300 idle"], _seen.Select(static seen => seen.What));
        // He runs for more than a second and a half.
        Assert.InRange(_seen[0].Time, 1.5 + (await _game.Services.Get<SoundStock>().Speech("Here I am!", Speaker.Vovev)).Length, 4);
    }

    [Fact]
    public async Task OnlyWhoeverComesAlongIsAtTheNextPlaceAndStandsOnItsGround()
    {
        var bimo = _story.Add(Cast.Bimo, 0);
        _story.Add(Cast.Dozo, 300);
        _story.At(1);
        _story.Change(Backdrops.Kitchen, bimo);
        _story.Add(Cast.Vezo, -300);
        _story.Add(Cast.Vovev, -300).Enter();
        bimo.Say("Here we are.");
        (await Shoot()).Build();
        Assert.Equal(["Bimo", "Dozo"], Shown());
        // Half a second past the change at 1 s, so those who were added after it are there and
        // Dozo, who was not taken along, is gone.
        Steps(1.5f);
        Assert.Equal(["Bimo", "Vezo", "Vovev"], Shown());
        Assert.Equal(Backdrops.Kitchen.Where(Place.Ground).Bottom, _game.Scenes.Find<SkeletonRenderer>()!.Node.LocalPosition.Y);
        Assert.Equal([Backdrops.Kitchen.Name], _game.Scenes.FindAll<Panorama>().Select(static place => place.Node.Name));
    }

    /// <summary>What somebody does before a line, how it is said, and what its body does in the first second, in the next, and after the line.</summary>
    [Theory]
    [InlineData("", null, "talk", "talk", "idle")]
    [InlineData("", "curious", "curious", "talk", "idle")]
    [InlineData("dance", null, "dance", "dance", "dance")]
    [InlineData("dance", "wrong", "wrong", "talk", "idle")]
    [InlineData("stay hang", null, "hang_talk", "hang_talk", "hang")]
    [InlineData("stay float", "surprise", "float_talk", "float_talk", "float")]
    public async Task WhoeverSpeaksMovesTheLipsFromTheFirstWordAndGoesOnWithWhatItDoes(string before, string? act, string first, string then, string after)
    {
        var sloth = _story.Add(Guests.Get("sloth"), 0);
        // Only two words match here, as in "stay hang". A single word is an act that goes on as
        // itself, and an empty text, which splits into one empty part, does nothing.
        if (before.Split(' ') is [_, var posture])
            sloth.Stay(posture);
        else if (before.Length > 0)
            sloth.Act(before, then: before);
        const string Line = "I like it up here, and I'll stay for a very, very long time.";
        sloth.Say(Line, act);
        // Keeps the film going after the line, so that there is time to see what the body returns
        // to.
        _story.Wait(3);
        var length = (await _game.Services.Get<SoundStock>().Speech(Line, Speakers.OfFigure("sloth"))).Length;
        (await Shoot()).Build();
        var figure = _game.Scenes.Find<SkeletonRenderer>()!;

        // At least three different attachments within half a second mean that the mouth is moving;
        // having none counts as one of them.
        Assert.True(Mouths(0.5f) > 2);
        Assert.Equal(first, Body());
        Steps(1.5f);
        Assert.True(Mouths(0.5f) > 2);
        Assert.Equal(then, Body());
        Assert.Equal(act == "wrong" ? Mood.Sad : Mood.Calm, figure.Feels());
        // So far 0.5 + 1.5 + 0.5 = 2.5 s have passed, so this stops 1 s after the end of the line:
        // later than the breath of 0.3 s, but before the three seconds of waiting are over.
        Steps(length - 1.5f);
        Assert.Equal(after, Body());

        string Body() => figure.State.Current()!.Name;

        int Mouths(float seconds)
        {
            var seen = new HashSet<string?>();
            for (var time = 0f; time < seconds; time += 1 / 60f)
            {
                _game.Step();
                seen.Add(figure.Skeleton.FindSlot("mouth")!.Attachment?.Name);
            }
            return seen.Count;
        }
    }

    [Fact]
    public async Task WhoeverIsMovedWalksAsFarAsThatAndLooksWhereItWasTurned()
    {
        var bimo = _story.Add(Cast.Bimo, 300);
        // The act would repeat walk without end, yet the body must come to rest when the slide of
        // one second is over.
        bimo.Face(_story.Add(Cast.Dozo, -300)).Act("walk", then: "walk").Slide(bimo.Middle - new Vector2(300, 0), 1);
        _story.Wait(2);
        bimo.Slide(bimo.Middle - new Vector2(100, 0), 1);
        _story.Wait(2);
        (await Shoot()).Build();
        var figure = _game.Scenes.Find<SkeletonRenderer>()!;
        var seen = new List<string>();
        for (var i = 0; i < 4; i++)
        {
            // The looks fall at 0.5, 1.5, 2.5 and 3.5 s: in the middle of each slide, which run
            // from 0 to 1 and from 2 to 3, and of each rest.
            Steps(i == 0 ? 0.5f : 1);
            seen.Add(figure.State.Current()!.Name);
        }
        Assert.Equal(["walk", "idle", "walk", "idle"], seen);
        Assert.Equal(-1, figure.Skeleton.ScaleX);
    }

    [Fact]
    public async Task WhatSomebodyThinksOfIsWhollyInThePicture()
    {
        // The picture reaches from -960 to 960 and from -540 to 540. At (880, 500) a figure stands
        // 80 from the right edge and 40 from the top, so its bubble has to find room further in.
        foreach (var (x, y, size) in new[] { (0f, -400f, 3f), (900, 300, 1), (-900, -300, 1.5f), (880, 500, 0.5f) })
            _story.Add(Cast.Bimo, x, y, size).Think(Pictures.Get("apple"));
        _story.Wait(1);
        (await Shoot()).Build();
        Steps(1);
        var thoughts = _game.Scenes.FindAll<SpriteRenderer>().Where(static one => one.Node.Name == "bubble").ToArray();
        Assert.Equal(4, thoughts.Length);
        Assert.All(thoughts, static thought => Assert.True(thought.Bounds is { Left: >= -960, Right: <= 960, Bottom: >= -540, Top: <= 540 }, $"{thought.Bounds}"));
    }

    [Fact]
    public async Task TheSoundtrackHoldsEachSoundAtItsTime()
    {
        _story.Wait(0.5f);
        _story.Sound("drum");
        var film = await Shoot();
        var samples = film.Sound!.Samples;
        // Two values belong to each moment, one for each channel, hence the doubling. The silence
        // is checked up to 4000 values, or 2000 moments, before the sound.
        var start = (int)(0.5f * SoundClip.StandardRate) * 2;
        Assert.Equal(0, samples[..(start - 4000)].Max(MathF.Abs));
        Assert.InRange(samples[start..(start + 20000)].Max(MathF.Abs), 0.05f, 1);
    }

    private IEnumerable<string> Shown() => _game.Scenes.FindAll<SkeletonRenderer>().Select(static figure => figure.Data!.Name);

    private void See(string what) => _story.Do(() => _seen.Add((what, _game.Clock.Time)));

    /// <summary>
    /// Call it when the script is complete, as the film is made from _story. The result still has
    /// to be built before it can be stepped.
    /// </summary>
    private async Task<Film> Shoot()
    {
        Storyboard.Add(_game, "story", () => _story);
        return (await _game.Assets.Load<Film>("story"))!;
    }

    private void Play(Film film)
    {
        film.Build();
        Steps((float)film.Length);
    }

    private void Steps(float seconds)
    {
        for (var time = 0f; time < seconds; time += 1 / 60f)
            _game.Step();
    }
}
