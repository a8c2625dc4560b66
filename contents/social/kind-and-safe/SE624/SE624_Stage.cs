using Tovana.Modules.Talks;

namespace Tovana.Contents.Social.SE624.Scripts;

/// <summary>Somebody asks for something that the boy doesn't want. He shakes his head, but that isn't enough: he needs words.</summary>
public sealed class SE624_Stage : MomentStage
{
    /// <summary>What the friend offers or does before it asks.</summary>
    public Func<SE624_Stage, Task> comes = static _ => Task.CompletedTask;

    /// <summary>How the two go on when the boy has said no.</summary>
    public Func<SE624_Stage, Task> goesOn = static _ => Task.CompletedTask;

    public SE624_Stage() => answersTaps = true;

    protected override (SkeletonRenderer Who, string Line) Clue => (friend, hi);

    public CancellationToken Now => Visit;

    public Task Tell(string line) => Say(line);

    protected override async Task Happen()
    {
        await comes(this);
        await Say(hi);
        SoundLoader.PlaySfxFromKey(SE624_SoundKey.doridori);
        speaker.State.PlayOnce("refusal");
    }

    protected override async Task GoOn()
    {
        await goesOn(this);
        Cheer();
    }
}
