namespace Tovana.Contents.Social.SE619.Scripts;

/// <summary>Something has gone wrong, or somebody is alone. What can one say now?</summary>
public sealed class SE619_Stage : ReplyStage;
