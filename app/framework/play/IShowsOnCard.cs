namespace Tovana.Common.Script.BaseFramework.Lecture.Play;

/// <summary>Says what the lecture is about, where the child first touches something else. The picture of its card shows it.</summary>
public interface IShowsOnCard
{
    /// <summary>The thing, with all below it; null for whatever the child does next.</summary>
    Node? OnCard => null;

    /// <summary>What has to be seen beside it, so that one understands it: the other glass, the animal that wants it.</summary>
    IEnumerable<Node> WithIt => [];

    /// <summary>What many lectures have, and no card needs: keys, blocks, a pad to write on.</summary>
    IEnumerable<Node> NotOnCard => [];

    /// <summary>Whether there is something to see already. An empty page tells nothing.</summary>
    bool IsWorthShowing => true;
}
