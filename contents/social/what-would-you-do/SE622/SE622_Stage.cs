namespace Tovana.Contents.Social.SE622.Scripts;

/// <summary>Something has gone wrong for a friend. Which words are kind?</summary>
public sealed class SE622_Stage : ReplyStage;
