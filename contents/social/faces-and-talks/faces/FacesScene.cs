namespace Tovana.Contents.Social.Faces;

/// <summary>A lecture about faces. It lends its sounds to all of them.</summary>
[SoundsOf(typeof(Booth))]
public abstract class FacesScene : FriendQuizScene;
