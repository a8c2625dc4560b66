namespace Tovana.Common.Script.BaseFramework.Lecture.Play;

/// <summary>Says what the lecture is about, where the child first touches something else. The picture of its card shows it.</summary>
public interface IShowsOnCard
{
    /// <summary>The thing, with all below it.</summary>
    Node? OnCard { get; }

    /// <summary>Whether there is something to see already. An empty page tells nothing.</summary>
    bool IsWorthShowing => true;
}
