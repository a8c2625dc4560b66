namespace Tovana.Contents.Social.SE621.Scripts;

/// <summary>A friend does something that the other one doesn't like. What can the other one say?</summary>
public sealed class SE621_Stage : ReplyStage
{
    protected override bool EndsWithMistake => true;

    /// <summary>The friend is sorry, and is forgiven.</summary>
    protected override void Hear()
    {
        friend.Feel(Mood.Sad);
        speaker.Feel(Mood.Calm);
        Act(friend, "nod");
    }
}
