namespace Tovana.Contents.Coding.IfThisThenThat;

/// <summary>A story that waits for the child: it goes on when a thing is touched.</summary>
public abstract class OpeningStage : StageBase
{
    /// <summary>What the child touches.</summary>
    protected abstract Node Starter { get; }

    /// <summary>Ends when the child has done what this line asks for.</summary>
    protected async Task Ask(string line)
    {
        GiveTask(line);
        await Touch(Starter);
    }
}
