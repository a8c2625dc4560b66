namespace Tovana.Contents.Math.Clocks;

/// <summary>Photos of a day, which lie on a table beside the child's own clock. A lecture lists them, and says what is heard.</summary>
public abstract class PhotoScene : ClockScene
{
    private const int CameraOrder = 30;

    protected abstract IReadOnlyList<Photo> Photos { get; }

    /// <summary>Where the hands come to rest: every so many minutes.</summary>
    protected abstract int Step { get; }

    /// <summary>The key of a line that tells how the hands are turned.</summary>
    protected abstract string Hint { get; }

    /// <summary>How often something bursts around a photo that comes to life.</summary>
    protected virtual int Bursts => 1;

    /// <summary>On what the photos lie.</summary>
    protected abstract void AddTable(Node stage);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3B0));
        foreach (var photo in Photos)
            scene.Stage<PhotoStage>(stage =>
            {
                AddTable(stage.Node);
                stage.clock = AddClock(stage.Node, default);
                (stage.clock.step, stage.hint, stage.bursts, stage.showsTime) = (Step, Hint, Bursts, Step < TurningClock.Hour);
                if (Step < TurningClock.Hour)
                    stage.clock.ShowMinutes();
                stage.sign = TimeSign.Add(stage.Node, new(432, -290), order: 25);
                stage.photo = Moment.Add(stage.Node, default, MomentFrame.Photo, photo.Place, photo.Look, photo.Tell);
                stage.camera = stage.Node.Picture(Pictures.Get("camera"), new(432, 350), 220, CameraOrder).Node;
                stage.flash = stage.Node.Picture(s_flash, default, order: CameraOrder + 1);
                stage.party = stage.Node.Effect(Particles.Clear, order: CameraOrder + 2);
                (stage.time, stage.start) = (photo.Time, photo.Start);
                (stage.opening, stage.question, stage.answer, stage.noise, stage.words) = (photo.Opening, photo.Question, photo.Answer, photo.Noise, photo.Words);
            });
    }

    /// <summary>Puts a table with food before those who eat.</summary>
    protected static void Serve(Moment moment, float x, params string[] food)
    {
        var at = new Vector2(x, -440);
        moment.Thing(Things.Table(), at, 270);
        foreach (var (i, place) in Arrange.Row(food.Length, 150).Index())
            moment.Thing(Pictures.Get(food[i]), at + place + new Vector2(0, 205), 120);
    }

    private static readonly Picture s_flash = Picture.Draw("flash of a camera", Backdrop.Width, Backdrop.Height, static p => p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.White));

    /// <summary>A photo, and when it was taken.</summary>
    /// <param name="Time">The time that is asked for, in minutes since midnight.</param>
    /// <param name="Start">The time from which the child turns the clock there.</param>
    /// <param name="Look">The point of the place that lies in the middle of the photo.</param>
    /// <param name="Tell">Brings in who is there, and what happens.</param>
    /// <param name="Noise">The key of what is heard when it comes to life, and then that of what somebody says.</param>
    /// <param name="Opening">The key of what is said before the question.</param>
    protected sealed record Photo(
        int Time, int Start, Backdrop Place, Vector2 Look, Action<Moment> Tell, string Question, string Answer, string Noise, string Words, string Opening = "");
}
