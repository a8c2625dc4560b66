namespace Tovana.Contents.Math.MM408;

/// <summary>Tells how hot it is, or how nice and cool.</summary>
public sealed class MM408_CharacterReaction : PlavoOpenWorldReactionObject
{
    public override void PlayReaction()
    {
        Node.Get<MM408_Character>()!.PlaySound();
        base.PlayReaction();
    }
}
