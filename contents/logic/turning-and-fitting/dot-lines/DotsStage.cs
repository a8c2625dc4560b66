namespace Tovana.Contents.Logic.DotLines;

/// <summary>The child joins dots, and what it has drawn comes true. Unless a lecture knows better, each dot belongs to its neighbours in the list.</summary>
public abstract class DotsStage : AskingStage
{
    private const int OverDots = 100;
    private const float SuccessSeconds = 0.5f, BlameSeconds = 0.6f;

    private readonly HashSet<(int From, int To)> _lines = [];
    private Tween? _growth;

    public DotBoard dots = null!;

    /// <summary>What the dots stand for.</summary>
    public Node clearImage = null!;

    /// <summary>What is said when a line misses out a dot.</summary>
    public string reply = "";

    protected abstract DotSounds Sounds { get; }

    /// <summary>The key of what is said when a line ends beside all dots, or a dot is only touched.</summary>
    protected virtual string WhereTo => DotsStage_SoundKey.ToNextDot;

    /// <summary>Whether one hears the hand reach a dot.</summary>
    protected virtual bool ShowsAloud => true;

    /// <summary>How long that takes to appear for which the dots stand.</summary>
    protected virtual float AppearSeconds => 1;

    /// <summary>How long the dots take to go meanwhile.</summary>
    protected virtual float GoSeconds => 0.1f;

    /// <summary>How many lines are drawn.</summary>
    protected int Joined { get; private set; }

    protected override bool IsBegun => Joined > 0;

    /// <summary>How many lines there are to draw.</summary>
    protected virtual int Lines => dots.Places.Count - 1;

    /// <summary>The dots that the hand joins in the first stage, for a child who hasn't begun.</summary>
    protected virtual int[] Example => Drawn;

    /// <summary>The dots that are joined in the end.</summary>
    protected virtual int[] Drawn => [.. Enumerable.Range(0, dots.Places.Count)];

    protected override async Task Run()
    {
        await Open();
        if (_growth is null)
            ShowDots();
        GiveTask(task);
    }

    /// <summary>They come with the task, unless the lecture shows them before.</summary>
    protected void ShowDots()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Appear);
        _growth = dots.Node.PopUp();
    }

    /// <summary>There, and back again where the child may begin at the other end, too.</summary>
    protected override async Task ShowWay(CancellationToken token)
    {
        // As long as they grow, the hand doesn't know where they will be.
        while (_growth is { IsActive: true })
            await Wait.NextFrame(token);
        await (IsFirstStage && Joined == 0 ? dots.Show(shareData!.HandGuide!, Example, token, andBack: Belongs(Example[^1], Example[^2])) : base.ShowWay(token));
    }

    protected override void OnCreate()
    {
        (dots.Node.IsSwitchedOn, clearImage.IsSwitchedOn) = (false, false);
        dots.StartsAt = dot => !IsFinished(dot);
        dots.Joins = Belongs;
        dots.Joined += Join;
        if (ShowsAloud)
            dots.Shown += isStart => SoundLoader.PlaySfxFromKey(isStart ? Sounds.Touch : Sounds.Connect);
        dots.Began += _ => SoundLoader.PlaySfxFromKey(Sounds.Touch);
        dots.Touched += () =>
        {
            SoundLoader.PlaySfxFromKey(Sounds.Touch);
            // Whoever only touches them hears that a line is to be drawn.
            SoundLoader.PlayFromKeyIfNonePlaying(WhereTo);
        };
        dots.Retraced += () => SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        dots.Missed += (from, to) => Miss(from, to).Forget();
        dots.Lost += () =>
        {
            SoundLoader.PlaySfxFromKey(Sounds.Back);
            SoundLoader.PlayFromKey(WhereTo);
        };
    }

    /// <summary>Shows what is missing.</summary>
    protected abstract Task Open();

    /// <summary>It begins to appear: what happens until the next stage.</summary>
    protected abstract Task Clear();

    /// <summary>Whether a line may lead from one dot to another now.</summary>
    protected virtual bool Belongs(int from, int to) => Math.Abs(from - to) == 1;

    /// <summary>Whether all lines of a dot are drawn. Then none begins there any more, and so none can be wrong.</summary>
    protected virtual bool IsFinished(int dot) => Array.TrueForAll(Drawn, other => !Belongs(dot, other) || _lines.Contains((dot, other)));

    /// <summary>Whether that line is drawn already.</summary>
    protected bool IsDrawn(int from, int to) => _lines.Contains((from, to));

    /// <summary>Why a line was wrong. The middle one of three dots is the top of a bridge or a roof: as soon as a line leads there, nobody misses it out any more.</summary>
    protected virtual string Reason(int from, int to) => IsBegun && dots.Places.Count == 3 ? DotsStage_SoundKey.FromTop : reply;

    protected virtual void Join(int from, int to)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Connect);
        _lines.UnionWith([(from, to), (to, from)]);
        if (++Joined < Lines)
            return;
        dots.LetGo();
        Finish().Forget();
    }

    private async Task Finish()
    {
        CloseTurn();
        // It comes true when the finger is lifted.
        await Wait.While(() => Game.Input.IsDown(), Visit);
        Hit();
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        foreach (var dot in Drawn)
            Node.Effect(Particles.Burst, order: OverDots).PlayOnce(dots.Places[dot]);
        await Pause(SuccessSeconds);
        dots.Node.ExFadeActive(false, GoSeconds);
        clearImage.ExFadeActive(true, AppearSeconds);
        await Clear();
        CompleteStage();
    }

    /// <summary>The wrong line is seen for a moment; what is said about it holds nobody up.</summary>
    private async Task Miss(int from, int to)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        dots.Blame(from, to);
        MissAndReply(Reason(from, to)).Forget();
        await Pause(BlameSeconds);
        dots.Forgive();
    }
}
