namespace Tovana.Modules.Common.Sequences;

/// <summary>A friend looks at something, and the child follows its eyes and touches it.</summary>
public abstract class GazeStage : VaskStageBase<ShareData>
{
    private const int Behind = 5, Glances = 2, Calls = 2;
    private const float SecondsToArrive = 1, LookSeconds = 0.7f, GlanceSeconds = 0.5f, CallSeconds = 1, Swelling = 1.1f;

    public SkeletonRenderer hero = null!;

    /// <summary>Looks there, too, when it is found; null where the friend is alone.</summary>
    public SkeletonRenderer? other;

    /// <summary>The friend's lines: what is asked while it looks, and what it says in the end.</summary>
    public string question = "", thanks = "";

    /// <summary>The friend's hints: its eyes go to the other side, or higher, or lower than what was touched.</summary>
    public string otherSide = "", higher = "", lower = "";

    private ParticleSystem _sparkle = null!;

    /// <summary>All choices swell together.</summary>
    private Tween? _call;

    /// <summary>The effects of a thing that appears, and of a wrong and a right one.</summary>
    protected abstract (string Thing, string Wrong, string Right) Sounds { get; }

    /// <summary>Whether the friend is full of joy as long as one sees it.</summary>
    protected virtual bool StaysGlad => false;

    protected override float RestSeconds => 0.3f;

    /// <summary>Until the friend looks there again.</summary>
    protected override float SecondsAfterMistake => 1;

    protected override void OnCreate()
    {
        base.OnCreate();
        _sparkle = Node.Effect(Particles.Stars, order: 40);
        // Whoever touches anything beside the choices sees from what to choose.
        var place = new Node("beside the choices", Node) { LocalPosition = new(0, 0, Behind) };
        place.Area(new(Backdrop.Width, Screen.Height));
        WhenTapped(place, Call);
        // Whoever has been told to follow the eyes may touch them.
        foreach (var friend in new[] { hero, other }.OfType<SkeletonRenderer>())
        {
            var room = friend.LocalBounds;
            friend.Node.Area(room.Size, room.Center);
            WhenTapped(friend.Node, () =>
            {
                Call();
                SoundLoader.PlayFromKeyIfNonePlaying(GazeStage_SoundKey.Friend);
            });
        }
    }

    private void Call()
    {
        if (_call is { IsActive: true })
            return;
        SoundLoader.PlaySfxFromKey(Sounds.Thing);
        choices.ForEach(choice => _call = choice.Pulse(length: CallSeconds, times: Calls));
    }

    /// <summary>Whoever hesitates sees the friend look up, and there again: its eyes tell, and nothing else does.</summary>
    protected sealed override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token, choices, Swelling);
        for (var i = 0; i < Glances; i++)
        {
            hero.LookAt(null);
            try
            {
                await Wait.Seconds(GlanceSeconds, token);
            }
            finally
            {
                // Whoever touches something meanwhile still has to see where the eyes go.
                if (hero.Alive() && StageResult is { correctCount.Value: 0 })
                    hero.LookAt(answers[0]);
            }
            await Wait.Seconds(GlanceSeconds, token);
        }
        await Hint(token);
    }

    protected override async Task Appear()
    {
        // One sees the friend before anything comes.
        if (IsFirstStage)
            await Pause(SecondsToArrive);
        await ShowChoices(Sounds.Thing);
        BeginTask(question);
        // Nobody can answer before the eyes have got there.
        hero.LookAt(answers[0]);
        await Pause(LookSeconds);
        OpenTurn(question);
    }

    protected sealed override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        choice.SayNo();
        foreach (var friend in new[] { hero, other })
            friend?.State.PlayOnce("wrong");
        var way = answers[0].Position - choice.Position;
        return Say(MathF.Abs(way.X) > 1 ? otherSide : way.Y > 0 ? higher : lower);
    }

    protected sealed override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        _sparkle.PlayOnce(choice.Position);
        other?.LookAt(choice);
        await Enjoy(choice);
        foreach (var friend in new[] { hero, other })
            friend?.LookAt(null);
        hero.Feel(Mood.Glad);
        if (StaysGlad)
            hero.State.Set(0, "correct", loop: true);
        else
            hero.State.PlayOnce("correct");
        other?.State.PlayOnce("clear");
        await Say(thanks);
    }

    /// <summary>What becomes of the thing that was found, before the friend says thanks. The others go.</summary>
    protected abstract Task Enjoy(Node choice);
}
