namespace Tovana.Contents.Social.SE422;

/// <summary>Somebody does what isn't safe. The child finds out who, and they do it safely.</summary>
public sealed class SE422_Stage : CareStage
{
    protected override (string Wrong, string Right, string Clear) Sounds { get; } = (SE422_SoundKey.ld401_03_fail, SE422_SoundKey.found, SE422_SoundKey.mn401_02_stageclear);
}
