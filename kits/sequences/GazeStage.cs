namespace Tovana.Modules.Common.Sequences;

/// <summary>A friend looks at something, and the child follows its eyes and touches it.</summary>
public abstract class GazeStage : VaskStageBase<ShareData>
{
    private const int Dots = 8, DotsOfHint = 3, DotOrder = 45, Behind = 5;
    private const float DotSize = 26, DotSeconds = 0.14f, LookSeconds = 0.8f;

    public SkeletonRenderer hero = null!;

    /// <summary>Looks there, too, when it is found; null where the friend is alone.</summary>
    public SkeletonRenderer? other;

    /// <summary>The friend's lines: what is asked while it looks, and what it says in the end.</summary>
    public string question = "", thanks = "";

    /// <summary>The friend's hints: its eyes go to the other side, or higher, or lower than what was touched.</summary>
    public string otherSide = "", higher = "", lower = "";

    private static readonly Picture s_dot = Picture.Draw("dot of a look", 26, 26, static p => p.Solid(Shape.Circle(default, 10), Color.White, 3));

    private ParticleSystem _sparkle = null!;

    /// <summary>The effects of a thing that appears, and of a wrong and a right one.</summary>
    protected abstract (string Thing, string Wrong, string Right) Sounds { get; }

    protected override void OnCreate()
    {
        base.OnCreate();
        _sparkle = Node.Effect(Particles.Stars, order: 40);
        // Whoever touches the friend, or anything beside the choices, sees from what to choose.
        var place = new Node("beside the choices", Node) { LocalPosition = new(0, 0, Behind) };
        place.Area(new(Backdrop.Width, Screen.Height));
        WhenTapped(place, () =>
        {
            SoundLoader.PlaySfxFromKey(Sounds.Thing);
            choices.ForEach(static choice => choice.Pulse());
        });
    }

    /// <summary>Whoever hesitates sees that eyes lead somewhere: dots leave them, and the child has to go on from there.</summary>
    protected sealed override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        var look = new Node("look", Node);
        try
        {
            var (eyes, thing) = (hero.Bone("face").Position.AsVector2(), answers[0].Position.AsVector2());
            for (var i = 1; i <= DotsOfHint; i++)
            {
                look.Picture(s_dot, Vector2.Lerp(eyes, thing, i / (Dots + 1f)), DotSize, DotOrder).Node.PopUp();
                await Wait.Seconds(DotSeconds, token);
            }
            await Wait.Seconds(LookSeconds, token);
        }
        finally
        {
            look.Destroy();
        }
        await Hint(token);
    }

    protected override async Task Appear()
    {
        hero.LookAt(answers[0]);
        await Task.WhenAll(ShowChoices(Sounds.Thing), Say(question));
    }

    protected override Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        choice.SayNo();
        var way = answers[0].Position - choice.Position;
        return Say(MathF.Abs(way.X) > 1 ? otherSide : way.Y > 0 ? higher : lower);
    }

    protected sealed override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        _sparkle.PlayOnce(choice.Position);
        HideOthers(choice);
        other?.LookAt(choice);
        await Enjoy(choice);
        foreach (var friend in new[] { hero, other })
            friend?.LookAt(null);
        hero.Feel(Mood.Glad);
        hero.State.PlayOnce("correct");
        other?.State.PlayOnce("clear");
        await Say(thanks);
    }

    /// <summary>What becomes of the thing that was found, before the friend says thanks.</summary>
    protected abstract Task Enjoy(Node choice);
}
