namespace Tovana.Contents.Social.SE407.Scripts;

/// <summary>What one of the two friends is asked for.</summary>
public sealed class QuizData
{
    /// <summary>Who likes something.</summary>
    public SkeletonRenderer chaSpine = null!;

    /// <summary>The <see cref="IAnswer.index"/> of the right picture; <see cref="SE407_Stage.Friend"/> where it is no thing, but the other friend.</summary>
    public int answerIndex;

    /// <summary>What the friend does with it.</summary>
    public string correctAnimName = "smile";

    /// <summary>The keys of what it says about it, of the question, of its thanks, and of what is heard then.</summary>
    public string hint = "", question = "", thanks = "", sound = "";

    /// <summary>Why the other pictures are wrong, by their index.</summary>
    public Dictionary<int, string> replies = [];
}
