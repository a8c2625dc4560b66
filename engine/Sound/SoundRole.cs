namespace Tovana.Engine;

/// <summary>What a sound is for. Music and effects become softer while a voice speaks.</summary>
public enum SoundRole
{
    Effect,
    Voice,
    Music,
}
