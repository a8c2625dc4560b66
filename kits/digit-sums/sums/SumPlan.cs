namespace Tovana.Modules.DigitSums;

/// <summary>Chooses the sums of a game, and remembers for each child what its game means for the next one.</summary>
public abstract class SumPlan
{
    /// <summary>How many sums a game has.</summary>
    public abstract int Count { get; }

    /// <summary>Draws the sums of the next game.</summary>
    public abstract IReadOnlyList<MO686_QuizInfo> Next();

    /// <summary>A sum has been answered, with or without a mistake.</summary>
    public virtual void SetSuccessData(int index, bool successOn) { }

    /// <summary>All of them have been answered.</summary>
    public virtual void Finish(IReadOnlyList<bool> results) { }
}
