namespace Tovana.Modules.Common.Plavo.NumberInput;

/// <summary>One step on the way through a sum.</summary>
public interface ICountSequence
{
    /// <summary>Ends when the next step may come.</summary>
    Task PlaySequence(CancellationToken token);

    /// <summary>Helps a child who doesn't find its way through this step.</summary>
    Task PlayHint(CancellationToken token);
}
