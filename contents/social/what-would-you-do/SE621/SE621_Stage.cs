namespace Tovana.Contents.Social.SE621.Scripts;

/// <summary>A friend does something that the other one doesn't like. What can the other one say?</summary>
public sealed class SE621_Stage : ReplyStage;
