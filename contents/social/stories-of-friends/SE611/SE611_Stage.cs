namespace Tovana.Contents.Social.SE611.Scripts;

/// <summary>Somebody only hints at what it wants. The child finds out what is meant, and it comes true.</summary>
public abstract class SE611_Stage : DeedQuiz, IShowsOnCard
{
    protected SE611_Stage() => shuffles = true;

    Node IShowsOnCard.OnCard => friend.Node;
}
