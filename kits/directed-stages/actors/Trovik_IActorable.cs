namespace Tovana.Modules.Common.Trovik;

/// <summary>Something that a directed stage shows, hides and moves.</summary>
public interface Trovik_IActorable
{
    Node Node { get; }

    SequenceLayer SequenceLayer { get; }

    /// <summary>By this name the script calls it; several may share one.</summary>
    string SequenceTag { get; }

    /// <summary>Back to how it was before the stage began.</summary>
    void OnReset();
}
