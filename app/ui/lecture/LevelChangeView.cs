using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>Tells a child that it has grown: friends run by, and behind them the old age turns into the new one.</summary>
internal sealed class LevelChangeView : Component
{
    private const string Words = "LevelChangeSubTitle";
    private const float RunSeconds = 9.6f, ConfirmAfter = 1.5f, StepsVolume = 0.6f, FriendsApart = 330, FriendsY = 120, Beyond = 1700;
    private const int Runners = 9;
    private const float HillWidth = 2700, HillHeight = 330, BandWidth = 1060, BandHeight = 104, ConfirmSize = 200;

    private static readonly Picture s_hill = Picture.Draw("hill", HillWidth, HillHeight, static p =>
        p.Fill(Shape.Circle(new(0, (HillHeight / 2) - 5000), 5000), Color.White));

    private static readonly Dictionary<string, Look> s_levels = new()
    {
        [KidLevel.FourAge] = new("4 – 5", Color.Parse("#f4fae3"), Color.Parse("#40bdba"), Color.Parse("#cfe9a8")),
        [KidLevel.SixAge] = new("6 – 7", Color.Parse("#ebecff"), Color.Parse("#6a5ad8"), Color.Parse("#cdc8f8")),
        [KidLevel.SchoolCourse] = new("1  2  3", Color.Parse("#f4fae3"), Color.Parse("#40bdba"), Color.Parse("#cfe9a8")),
    };

    private readonly TaskCompletionSource _done = new();
    private Image _ground = null!, _hill = null!;
    private TextGraphic _title = null!;
    private Node? _steps;

    /// <summary>Ends when the child has pressed the button, or when the view is taken away before.</summary>
    public static Task Show(Canvas canvas, LectureStateOption option)
    {
        var view = canvas.Box("LevelChange").Fill().Node.Add<LevelChangeView>();
        view.Play(LookOf(option.to), LookOf(option.from), option.isNew);
        return view._done.Task;
    }

    protected override void OnDestroy()
    {
        StopSteps();
        _done.TrySetResult();
    }

    private static Look LookOf(string? level) => s_levels[KidLevel.ToEKidLevel(level).ToKidLevel()];

    private void Play(Look before, Look after, bool isNew)
    {
        _ground = Node.Rect!.Panel(before.Ground, name: "BG").Fill();
        _hill = _ground.Image(new Sprite(s_hill)).Place(new(0.5f, 0), new(0, HillHeight / 2), new(HillWidth, HillHeight));
        _hill.Color = before.Hill;
        _title = _ground.Text(before.Title, name: "Title").Place(new(0.5f), new(0, 290), new(1200, 380));
        _title.Style = new() { Font = Fonts.Bold, Size = 300, Color = before.Text };

        var runners = _ground.Box("Runners").Place(new(0.5f, 0), new(-Beyond, 0), Vector2.Zero);
        for (var i = 0; i < Runners; i++)
            runners.Friend(Cast.All[i], "run", new(0.5f), new(-i * FriendsApart, FriendsY), 0.9f);
        PlaySteps().Forget();
        runners.MoveXTo(Beyond + (Runners * FriendsApart), RunSeconds).Ease(Ease.Linear);
        new Sequence(Node)
            .Wait(RunSeconds / 2).Then(() => Change(after, isNew))
            .Wait(ConfirmAfter).Then(() => Offer(isNew))
            .At(RunSeconds, () =>
            {
                StopSteps();
                runners.Node.Destroy();
                Celebrate();
            });
    }

    /// <summary>The friends are heard for as long as they run.</summary>
    private async Task PlaySteps()
    {
        var steps = await Game.Services.Get<SoundStock>().Effect("run");
        if (!Lifetime.HasEnded)
            _steps = SoundManager.Instance.PlaySfxLoop(steps, StepsVolume);
    }

    private void StopSteps()
    {
        _steps?.Destroy();
        _steps = null;
    }

    private void Change(Look after, bool isNew)
    {
        (_ground.Color, _hill.Color, _title.Text, _title.Style) = (after.Ground, after.Hill, after.Title, _title.Style with { Color = after.Text });
        _title.Node.PunchScale();
        Celebration.Begin(_ground.Canvas!, LectureStateCompleteTempType.Temp2.particleType);
        Game.PlayEffect("fanfare");
        if (!isNew)
            return;
        var band = _ground.Panel(after.Text, BandHeight / 2, "SubTitle").Place(new(0.5f), new(0, 75), new(BandWidth, BandHeight));
        band.Text(Game.Locales.Text(Words)).Fill(40, 0, 40, 0).Style = new() { Font = Fonts.Bold, Size = 46, Color = Color.White, Shrinks = true };
        PopupCanvas.Pop(band);
    }

    /// <summary>The child needn't wait for the last of the friends.</summary>
    private void Offer(bool isNew)
    {
        // The fanfare is over.
        if (isNew)
            this.AskAloud(Words).Forget();
        PopupCanvas.Pop(_ground.RoundButton(Icons.Confirm, Palette.Green, ConfirmSize, () => _done.TrySetResult(), TouchSounds.Choice).Place(new(0.5f, 0), new(0, 200), new(ConfirmSize)));
    }

    /// <summary>Two friends stay until the child goes on.</summary>
    private void Celebrate()
    {
        _ground.Friend(Cast.Bimo, "dance", new(0.5f, 0), new(-430, FriendsY), 0.92f);
        _ground.Friend(Cast.Vezez, "dance", new(0.5f, 0), new(430, FriendsY), 0.92f);
    }

    private sealed record Look(string Title, Color Ground, Color Text, Color Hill);
}
