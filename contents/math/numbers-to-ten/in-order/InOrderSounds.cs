namespace Tovana.Contents.Math.InOrder;

/// <summary>What all lectures of this kind have in their sound tables.</summary>
internal static class InOrderSounds
{
    public const string Clear = "mn401_02_stageclear";
}
