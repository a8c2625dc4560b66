namespace Tovana.Contents.Math.MN408.Scripts;

/// <summary>What a friend says.</summary>
public enum EMN408CharacterSoundType
{
    Narration,
    Success,
    Fail,
    Eat,
}
