namespace Tovana.Contents.Coding.C0362;

/// <summary>Something on the belt that needs water or warmth.</summary>
public abstract class C0362TargetObject : Component
{
    /// <summary>The tool that it needs.</summary>
    public abstract ETool Id { get; }

    /// <summary>The keys of what is said about it.</summary>
    public abstract (string Done, string Wanted) Words { get; }

    /// <summary>It answers the tool that it needs, or the other one.</summary>
    public abstract Task SetAnswer(bool isRight, CancellationToken run);

    public abstract void Renew();
}
