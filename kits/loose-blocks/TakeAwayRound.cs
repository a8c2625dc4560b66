namespace Tovana.Modules.LooseBlocks;

/// <summary>Somebody takes some of more than ten blocks away in a box.</summary>
/// <param name="Wish">The key of what the friend would like to have.</param>
/// <param name="Touch">The key of the line that asks the child to touch the ten.</param>
/// <param name="Broken">What is said when the ten has fallen apart.</param>
/// <param name="Task">How many blocks go into the box.</param>
/// <param name="Rest">What is left of the ten, and what lay beside it.</param>
public sealed record TakeAwayRound(int Whole, int Taken, Backdrop Where, SkeletonData Friend, string Wish, string Touch, string Broken, string Task, string Rest)
{
    public int Left => Whole - Taken;

    public string Sum => $"{Whole} - {Taken} = {Left}";
}
