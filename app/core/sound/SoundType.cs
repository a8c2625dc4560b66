namespace Tovana.Common.Script.Manager;

/// <summary>The channel on which a sound plays.</summary>
public enum SoundType
{
    BGM,
    Sfx,
    Narration,
}
