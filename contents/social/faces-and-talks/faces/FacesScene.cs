namespace Tovana.Contents.Social.Faces;

/// <summary>A lecture about faces. It lends its sounds to all of them.</summary>
public abstract class FacesScene : FriendQuizScene;
