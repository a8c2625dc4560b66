namespace Tovana.Contents.Math.MN630.Scripts;

/// <summary>Takes the numbers that are smaller than the one shown, or those that are bigger.</summary>
public sealed class MN630_Card : Component
{
    public CardType cardType;
    public DropPlace place = null!;

    /// <summary>Who collects them.</summary>
    public SkeletonRenderer character = null!;

    public bool IsFull => !place.IsFree;

    public bool IsPair(int pivot, int number) => cardType == CardType.Smaller ? number < pivot : number > pivot;
}
