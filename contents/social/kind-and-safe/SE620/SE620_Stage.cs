namespace Tovana.Contents.Social.SE620.Scripts;

/// <summary>Somebody can't do it alone. The child finds out that a teacher can help; twice it says the words for that aloud.</summary>
public sealed class SE620_Stage : DeedQuiz, IShowsOnCard
{
    private const float Beside = 390, AfterWords = 0.5f, SecondsAtEnd = 1;

    public SkeletonRenderer teacher = null!;

    /// <summary>What happens before the friend speaks.</summary>
    public Func<SE620_Stage, Task> opening = static _ => Task.CompletedTask;

    /// <summary>The keys of what the friend says to the teacher, and of how the child is asked to say it.</summary>
    public string request = "", invitation = "";

    /// <summary>Hears the child; null where the friend speaks for itself.</summary>
    public VoiceTurn? mic;

    /// <summary>Whether the friend stays where it is, since the way isn't safe, and calls.</summary>
    public bool calls;

    /// <summary>What the teacher does then.</summary>
    public Func<SE620_Stage, Task> helps = static _ => Task.CompletedTask;

    /// <summary>The key of what the friend says at the end, after the teacher.</summary>
    public string closing = "";

    public SE620_Stage() => targetScale = 1.85f;

    Node IShowsOnCard.OnCard => Node;

    /// <summary>Ends with the stage.</summary>
    public CancellationToken Now => Visit;

    /// <summary>The teacher goes to where she is needed, and turns round to it.</summary>
    public async Task SendTeacher(float x)
    {
        await teacher.Go(teacher.Node.Position with { X = x }, Gait.Run, Visit);
        teacher.Skeleton.ScaleX = 1;
    }

    /// <summary>Says a line to its end.</summary>
    public Task Tell(string line) => Say(line);

    protected override async Task Tell()
    {
        await opening(this);
        await base.Tell();
    }

    protected override async Task Act()
    {
        // Nobody shall talk into a recording.
        CloseTurn();
        if (calls)
            friend.State.PlayOnce("shout");
        else
            await friend.Go(friend.Node.Position with { X = teacher.Node.Position.X - Beside }, Gait.Run, Visit);
        if (mic is null)
            await Say(request);
        else
            await Speak(mic);
        teacher.State.PlayOnce("nod");
    }

    protected override async Task GoOn()
    {
        await helps(this);
        BeHelped();
        if (closing.Length > 0)
        {
            await Say(closing);
            await Pause(SecondsAtEnd);
        }
        await base.GoOn();
    }

    private async Task Speak(VoiceTurn mic)
    {
        await Say(invitation);
        if (await mic.Listen(Index, request, Visit) is { } said)
            await mic.PlayBack(said, Speakers.OfFigure(friend.Data!.Name), Visit);
        else
            await Say(request);
        mic.Hide();
        SoundLoader.PlaySfxFromKey(SE620_SoundKey.success);
        successParticle?.PlayOnce(friend.Bone("face").Position);
        await Pause(AfterWords);
    }
}
