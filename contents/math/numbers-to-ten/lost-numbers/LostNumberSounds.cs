namespace Tovana.Contents.Math.LostNumbers;

/// <summary>What all lectures of this kind have in their sound tables.</summary>
internal static class LostNumberSounds
{
    public const string Clear = "mn401_02_stageclear";
}
