namespace Tovana.Contents.Math.MM402;

/// <summary>The beach.</summary>
public sealed class MM402_Stage : ItemStage
{
    /// <summary>Who wants to sit in the shade, to get a castle, to go into the sea, and to come out.</summary>
    private const int WishForShade = 0, WishForCastle = 1, WishToSwim = 2, WishToDry = 3;

    private const float SunSeconds = 2, FewestSecondsBetweenGulls = 10, MostSecondsBetweenGulls = 25;

    private static readonly Picture s_sunlight = Picture.Draw("sunlight", 700, 900, static p =>
    {
        foreach (var width in new[] { 1, 0.6f })
            p.Fill(Shape.Polygon(new(-60 * width, 450), new(60 * width, 450), new(330 * width, -450), new(-330 * width, -450)),
                Paint.Linear(new(0, 450), new(0, -450), Color.Rgb(0xFFF3A8, 0.75f), Color.Rgb(0xFFF3A8, 0)));
    });

    public PlavoOpenWorldSky skyClickableObject = null!;

    private OpenWishes Wishes => field ??= new(Guides);

    protected override string Intro => MM402_SoundKey.kr_m_na_146_01;

    protected override string[] Prompts { get; } = [MM402_SoundKey.kr_mm402_na2_01, MM402_SoundKey.kr_mm402_na2_02, MM402_SoundKey.kr_mm402_na2_03];

    protected override Task Run()
    {
        // Who bathes misses neither shade nor a castle.
        foreach (var wish in new[] { WishForShade, WishForCastle })
            Guides.guides[wish].isContent = () => IsOverWater(wish);
        UpdateWishToSwim();
        skyClickableObject.OnClick += (pointer, _) => Shine(pointer.WorldPosition.X);
        SoundLoader.PlaySfxLoopFromKey(MM402_SoundKey.mm402_08_waveloop_02);
        HearGulls().Forget();
        return base.Run();
    }

    protected override string DropSound(PlavoPlacementObject thing, bool isNew) => isNew ? MM402_SoundKey.mm402_02_object : "";

    protected override string EquipSound(bool isNew) => isNew ? "" : MM402_SoundKey.mm402_02_object;

    protected override bool MayLie(ItemThing item) => !water!.Holds(item.Node.Position);

    /// <summary>A sunshade is nothing for the water.</summary>
    protected override bool Takes(ItemFriend friend, ItemThing item) => item.item.LetsSwim || !friend.IsOverWater;

    protected override void OnPlaceObject(PlavoPlacementObject thing, bool isNew)
    {
        base.OnPlaceObject(thing, isNew);
        if (thing is MM402_Object { IsInWater: true } castle)
            castle.Node.Get<PlavoOpenWorldReactionObject>()!.PlayReaction();
        // Whoever hears that something else is wished for looks at the bubble, and needn't hear the wish on top.
        else if (isNew && thing is MM402_Object && !SoundLoader.IsSaying(MM402_SoundKey.SomethingElse))
            Wishes.Compare(thing);
    }

    /// <summary>Whoever sits in the shade, the wish for it has come true.</summary>
    protected override void OnTaken(ItemFriend friend, FriendItem item)
    {
        if (item.Type == (int)EMM402_ObjectType.Parasol)
            Guides.ClearGuide(WishForShade);
    }

    protected override void OnUnwanted() => SoundLoader.PlayFromKey(MM402_SoundKey.SomethingElse);

    protected override void OnStands(ItemFriend friend, bool hasGot)
    {
        if (friend.IsOverWater || hasGot)
            friend.Reaction.PlayReaction();
        if (hasGot && (StillWaits(friend) || StillCannotSwim(friend)))
            SoundLoader.PlayFromKey(MM402_SoundKey.SomethingElse);
        if (friend.IsOverWater)
            SoundLoader.PlaySfxFromKey(MM402_SoundKey.mm402_03_uptothewater);
        if (friend.objectType == (int)EMM402_ObjectType.Ch1)
            UpdateWishToSwim();
        if (friend.objectType == (int)EMM402_ObjectType.Ch1 && friend.IsOverWater)
            Guides.ClearGuide(WishToSwim);
        // Only his feet are wet yet.
        else if (!hasGot && friend is MM402_Character { objectType: (int)EMM402_ObjectType.Ch1, CanSwim: true } && Guides.guides[WishToSwim] is { GuideState: EGuideState.Mark } wish)
            wish.Tell();
        else if (friend.objectType == (int)EMM402_ObjectType.Dodu && !friend.IsOverWater)
            Guides.ClearGuide(WishToDry);
    }

    protected override void OnRefused(Drop drop)
    {
        // Who comes right out of the box is back in it, and can't be given anything yet.
        if (drop.Piece is MM402_Character { CanSwim: false, IsOverWater: true } friend)
            SoundLoader.PlayFromKeyIfNotSaying(friend.IsNew ? MM402_SoundKey.SandFirst : MM402_SoundKey.kr_m_na_147_02);
        // What one needs for the sea isn't put into the sea: a friend takes it there.
        else if (drop.Piece is ItemThing { item: { LetsSwim: true, Type: var type } })
            SoundLoader.PlayFromKeyIfNotSaying(type == (int)EMM402_ObjectType.Goggles ? MM402_SoundKey.GiveThem : MM402_SoundKey.GiveIt);
        else if (drop.Piece is ItemThing shade && Node.FindAll<MM402_Character>(Among.Active).Any(friend => friend.IsOverWater && friend.Area.Contains(MiddleOf(shade))))
            SoundLoader.PlayFromKeyIfNotSaying(MM402_SoundKey.OutFirst);
        else if (drop.Piece is ItemThing or MM402_Object)
            SoundLoader.PlayFromKeyIfNotSaying(MM402_SoundKey.NotInWater);
    }

    /// <summary>Whoever has asked for shade may be in the water by now.</summary>
    protected override void OnLeft(ItemThing item)
    {
        if (!item.item.LetsSwim && Guides.guides[WishForShade].GuideState == EGuideState.Mark && IsOverWater(WishForShade))
            SoundLoader.PlayFromKeyIfNotSaying(MM402_SoundKey.OutFirst);
    }

    /// <summary>Who has his ring, perhaps since the last visit, only wants to be carried.</summary>
    private void UpdateWishToSwim()
    {
        var wish = Guides.guides[WishToSwim];
        var canSwim = wish.Node.Get<MM402_Character>()!.CanSwim;
        wish.guideNarrationKey = canSwim ? MM402_SoundKey.CarryMe : MM402_SoundKey.kr_mm402_na_03;
        wish.bubble.Change(canSwim ? Pictures.Get("water wave") : BeachThings.Get(EMM402_ObjectType.LifeGuard).Picture);
    }

    protected override bool HasAskedFor(ItemFriend friend, ItemThing item) => base.HasAskedFor(friend, item) || (item.item.LetsSwim && StillCannotSwim(friend));

    /// <summary>Whether somebody has asked for something to swim with, and hasn't got it.</summary>
    private bool StillCannotSwim(ItemFriend friend) =>
        Guides.guides[WishToSwim] is { GuideState: EGuideState.Mark } wish && wish.Node == friend.Node && friend is MM402_Character { CanSwim: false };

    private bool IsOverWater(int wish) => Guides.guides[wish].Node.Get<ItemFriend>()!.IsOverWater;

    private void Shine(float x)
    {
        SoundLoader.PlaySfxFromKey(MM402_SoundKey.mm402_17_sun);
        var light = Node.Picture(s_sunlight, new(x, 90), order: -900).Node;
        light.ExSetAlpha(0);
        light.ExFadeTo(1, SunSeconds / 2).OnComplete(() => light.ExFadeTo(0, SunSeconds / 2).OnComplete(light.Destroy));
    }

    private async Task HearGulls()
    {
        SoundLoader.PlaySfxFromKey(MM402_SoundKey.mm402_09_gulls01);
        for (var i = 0; ; i++)
        {
            await Wait.Seconds(Game.Random.Range(FewestSecondsBetweenGulls, MostSecondsBetweenGulls), Visit);
            SoundLoader.PlaySfxFromKey(i % 2 == 0 ? MM402_SoundKey.mm402_09_gulls01 : MM402_SoundKey.mm402_09_gulls04);
        }
    }
}
