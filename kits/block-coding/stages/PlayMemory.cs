namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Outlives the stages of a lecture, and knows whether the child has found the button that runs scripts.</summary>
internal sealed class PlayMemory : Component
{
    public bool HasPlayed { get; set; }
}
