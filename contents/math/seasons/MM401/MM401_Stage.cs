using static Tovana.Contents.Math.MM401.EMM401_ObjectType;

namespace Tovana.Contents.Math.MM401;

/// <summary>A valley in which spring begins.</summary>
public sealed class MM401_Stage : PlavoOpenWorldStage<PlacedThing>, IShowsOnCard
{
    private const int WishForBlossoms = 3, Reminders = 2;

    /// <summary>How often it was said where blossoms belong that lie in the grass: they may stay there.</summary>
    private int _inGrass;

    /// <summary>Shown where a blossom is hung up.</summary>
    public ParticleSystem leafParticle = null!;

    private OpenWishes Wishes => field ??= new(Guides);

    protected override string Intro => MM401_SoundKey.kr_m_na_144;

    protected override string[] Prompts { get; } = [MM401_SoundKey.kr_math_na_06_b, MM401_SoundKey.kr_math_na_09_b];

    Node? IShowsOnCard.OnCard => Node.FindAll<PlantedTree>().MaxBy(static tree => tree.Hung.Count())?.Node;

    protected override string DropSound(PlavoPlacementObject thing, bool isNew) =>
        (EMM401_ObjectType)thing.GetObjectType() is CherryBlossomTree01 or CherryBlossomTree02 or MagnoliaTree01 or MagnoliaTree02 ? MM401_SoundKey.mm401_02_drop : MM401_SoundKey.mm401_03_smalldrop;

    /// <summary>The fir trees, too, are trees, but have no blossoms.</summary>
    protected override void OnRefused(Drop drop)
    {
        if (drop.Piece is HangingThing thing && !Wishes.Decline(thing, MM401_SoundKey.kr_math_na_06_b))
            SoundLoader.PlayFromKeyIfNotSaying(MM401_SoundKey.WhichTree);
    }

    protected override void OnPlaceObject(PlavoPlacementObject thing, bool isNew)
    {
        if (isNew)
            Wishes.Compare(thing);
        if (thing is HangingThing { Tree: not null })
        {
            thing.Node.Pulse(1.3f);
            leafParticle.PlayOnce(thing.Node.Position);
            if (!isNew)
                Guides.ClearGuide(WishForBlossoms);
        }
        else if (thing is HangingThing && _inGrass < Reminders && Guides.guides[WishForBlossoms].GuideState != EGuideState.None)
        {
            _inGrass++;
            SoundLoader.PlayFromKeyIfNotSaying(MM401_SoundKey.WhichTree);
        }
        else if (isNew)
            thing.Node.Get<MM401_Dandelion>()?.PlayReaction();
    }

    /// <summary>Blossoms belong into a tree.</summary>
    protected override Vector3? BestPlaceFor(int objectType) =>
        SpringPictures.IsBlossom(objectType) ? PlantedTree.Emptiest()?.FreePlace() : objectType < (int)Dandelion ? PlantedTree.FreeGround() : null;
}
