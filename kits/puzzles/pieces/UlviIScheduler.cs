namespace Tovana.Modules.Ulvi.Contents;

/// <summary>Hears how a child gets on with the pieces of an <see cref="UlviScheduler"/>. A piece without a place of its own has no question.</summary>
public interface UlviIScheduler
{
    /// <summary>The child has taken or tapped a piece.</summary>
    void OnInteractionBegin(Node answerObject, Node? questionObject, bool isDrag);

    void OnInteractionEnded(Node answerObject, Node? questionObject, bool isDrag);

    /// <summary>A piece has found its place.</summary>
    /// <param name="completedCount">How many have, with this one.</param>
    /// <param name="all">Whether it was the last.</param>
    void OnComplete(Node answerObject, Node? questionObject, int completedCount, bool all);

    /// <summary>It lies there now.</summary>
    void OnCompleteMoveEnded(Node answerObject, Node? questionObject, int completedCount, bool all);

    void OnWrong(Node go);
}
