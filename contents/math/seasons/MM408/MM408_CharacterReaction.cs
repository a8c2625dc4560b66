namespace Tovana.Contents.Math.MM408;

/// <summary>Tells how hot it is, or how nice and cool.</summary>
public sealed class MM408_CharacterReaction : PlavoOpenWorldReactionObject
{
    /// <summary>Shows it without a word.</summary>
    public void PlayQuietly() => base.PlayReaction();

    public override void PlayReaction()
    {
        Node.Get<MM408_Character>()!.PlaySound();
        base.PlayReaction();
    }
}
