namespace Tovana.Modules.Talks;

/// <summary>
/// A moment between two friends who stand side by side. The scene tells how it comes to it and how it goes on; for the child a tap on the words is enough.
/// </summary>
public abstract class PairStage : MomentStage
{
    public const float Ground = -215;
    public const int Order = 30;

    private const float Tail = 0.6f, CheerSeconds = 0.5f, ShadeSeconds = 0.5f;

    /// <summary>Where the two stand.</summary>
    public static readonly Vector2 Left = new(-430, Ground), Right = new(400, Ground);

    private static readonly Vector2 s_bubble = new(-130, 225);

    private static readonly Picture s_shade = Picture.Draw("shade behind words", Backdrop.Width, Backdrop.Height, static p =>
        p.Fill(Shape.Box(Rect.Around(default, new(Backdrop.Width, Backdrop.Height))), Color.Rgb(0x2A2550).WithAlpha(0.22f)));

    private SpriteRenderer _shade = null!;

    /// <summary>How the friends come together, before anybody speaks.</summary>
    public Func<PairStage, Task> comes = static _ => Task.CompletedTask;

    /// <summary>How they go on when the right words were said.</summary>
    public Func<PairStage, Task> goesOn = static _ => Task.CompletedTask;

    protected PairStage() => answersTaps = true;

    /// <summary>Puts both into a place, and lays out what the one at the left could say.</summary>
    /// <param name="lines">The keys of what is said at first, as the task, as the friend's answer to the right words, and at the end.</param>
    public void Meet(Backdrop place, SkeletonData speaker, SkeletonData friend, (string Hi, string Task, string Reply, string Recap) lines, Saying right, Saying wrong)
    {
        place.AddTo(Node);
        Meet(speaker, Left, friend, Right, Order);
        this.friend.Skeleton.ScaleX = -1;
        Tell(lines.Hi, lines.Task, lines.Reply, lines.Recap);
        words = WordCards.Add(Node, speaker, s_bubble, -Tail, right, wrong);
    }

    /// <summary>Ends with the stage.</summary>
    public CancellationToken Now => Visit;

    /// <summary>Says a line to its end.</summary>
    public Task Tell(string line) => Say(line);

    protected override void OnCreate()
    {
        base.OnCreate();
        _shade = Node.Picture(s_shade, default, order: Order + 10);
        _shade.ExSetAlpha(0);
        // Words are needed: nobody is led to the other one, and nothing is handed over.
        foreach (var one in new[] { speaker, friend })
            StaysHere(one.Node, Talk_SoundKey.Words);
    }

    protected sealed override void StepBack(bool isChoosing) => _shade.FadeTo(isChoosing ? 1 : 0, ShadeSeconds);

    protected sealed override async Task GoOn()
    {
        speaker.Feel(Mood.Calm);
        friend.Feel(Mood.Calm);
        await goesOn(this);
        Cheer();
        await Pause(CheerSeconds);
    }
}
