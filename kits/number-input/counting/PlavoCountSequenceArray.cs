namespace Tovana.Modules.Common.Plavo.NumberInput;

/// <summary>The steps of a sum, one after the other.</summary>
public sealed class PlavoCountSequenceArray(params IReadOnlyList<ICountSequence> countSequences)
{
    private int _done;

    /// <summary>The step that plays, or will play next; null after the last.</summary>
    public ICountSequence? Current => _done < countSequences.Count ? countSequences[_done] : null;

    /// <summary>Plays the next step to its end. False when there is none.</summary>
    public async Task<bool> MoveNextAsync(CancellationToken token)
    {
        if (Current is not { } next || token.IsCancellationRequested)
            return false;
        await next.PlaySequence(token);
        _done++;
        return true;
    }

    /// <summary>Helps with the step that plays.</summary>
    public Task PlayHint(CancellationToken token) => Current?.PlayHint(token) ?? Task.CompletedTask;
}
