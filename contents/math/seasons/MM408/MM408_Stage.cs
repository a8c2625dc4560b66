namespace Tovana.Contents.Math.MM408;

/// <summary>A hot day at the pool. Everybody may go in, and nothing is refused there.</summary>
public sealed class MM408_Stage : ItemStage
{
    /// <summary>Whether a friend has been put down, and not a thing.</summary>
    private bool _isFriendPlaced;

    protected override string Intro => MM408_SoundKey.kr_m_na_148_01;

    protected override string[] Prompts { get; } = [MM408_SoundKey.kr_mm408_na2_02, MM408_SoundKey.kr_mm408_na2_03];

    protected override string DropSound(PlavoPlacementObject thing, bool isNew) => MM408_SoundKey.mm402_02_object;

    protected override string EquipSound(bool isNew) => MM408_SoundKey.mm408_02_object;

    protected override void OnPlaceObject(PlavoPlacementObject thing, bool isNew)
    {
        _isFriendPlaced = thing is ItemFriend;
        base.OnPlaceObject(thing, isNew);
    }

    protected override void OnStands(ItemFriend friend, bool hasGot)
    {
        // Whoever is carried into the pool cools down there, also where something floats that they pick up.
        hasGot &= !(_isFriendPlaced && friend.IsOverWater);
        if (friend.IsOverWater && !hasGot)
            SoundLoader.PlaySfxFromKey(MM408_SoundKey.mm408_03_splash);
        // Whoever has just got something to cool down doesn't go on complaining, and nobody asks for what the child has done.
        if ((hasGot && SoundLoader.IsSaying(((MM408_Character)friend).hotSound)) || (friend.IsOverWater && SoundLoader.IsSaying(MM408_SoundKey.kr_mm408_na2_02)))
            SoundLoader.StopNarration();
        // Whoever still waits for something else doesn't say how nice this is.
        if (hasGot && Guides.guides.Any(guide => guide.GuideState != EGuideState.None && guide.wantsItself && guide.Node == friend.Node && !friend.Has(guide)))
            ((MM408_CharacterReaction)friend.Reaction).PlayQuietly();
        else if (friend.IsOverWater || hasGot)
            friend.Reaction.PlayReaction();
        else
            ((MM408_Character)friend).PlaySound();
        if (hasGot && OpenWish(friend) is not null)
            SoundLoader.PlayFromKey(MM408_SoundKey.SomethingElse);
    }
}
