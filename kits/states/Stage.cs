namespace Tovana.Modules.Common.Trovik;

/// <summary>What is asked at a time, and how many right answers that needs.</summary>
public sealed class Stage : StageBase
{
    public int requiredCorrect = 1;

    public IReadOnlyList<Item> items = [];

    public int currCorrect { get; private set; }

    public bool isClear => currCorrect >= requiredCorrect;

    public void AddCorrect() => currCorrect = System.Math.Min(currCorrect + 1, requiredCorrect);
}
