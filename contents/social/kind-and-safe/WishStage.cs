using Tovana.Modules.Talks;

namespace Tovana.Contents.Social.KindAndSafe;

/// <summary>One friend wants something, and the other one doesn't. The child finds the words that keep both happy; a tap is enough.</summary>
public abstract class WishStage : MomentStage
{
    /// <summary>How the friends come together, before anybody speaks.</summary>
    public Func<WishStage, Task> comes = static _ => Task.CompletedTask;

    /// <summary>How they go on when the right words were said.</summary>
    public Func<WishStage, Task> goesOn = static _ => Task.CompletedTask;

    protected WishStage() => answersTaps = true;

    /// <summary>Ends with the stage.</summary>
    public CancellationToken Now => Visit;

    /// <summary>Says a line to its end.</summary>
    public Task Tell(string line) => Say(line);

    protected sealed override async Task GoOn()
    {
        speaker.Feel(Mood.Calm);
        await goesOn(this);
        Cheer();
    }
}
