namespace Tovana.Contents.Logic.LM413;

/// <summary>Something that happens while the child has to remember.</summary>
public interface IDelayAction
{
    /// <summary>Lasts until it is over, and what is said of it, too.</summary>
    Task Run(Task words, CancellationToken token);
}
