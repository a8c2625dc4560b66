namespace Tovana.Stock;

/// <summary>What a storyboard has put into one world of its film: each showing has its own.</summary>
internal sealed class FilmSet
{
    public Dictionary<Actor, ActorPart> Parts { get; } = [];
    public Camera Camera { get; set; } = null!;
    public SkeletonRenderer? Hand { get; set; }
}
