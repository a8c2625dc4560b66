namespace Tovana.Contents.Math.MM407;

/// <summary>The garden.</summary>
public sealed class MM407_Stage : PlavoOpenWorldStage<MM407_SaveData>, IShowsOnCard
{
    /// <summary>Whose wish is that the panda comes along.</summary>
    private const int WishForVeziz = 3;

    private const float BesideFlower = 150;

    public PlavoOpenWorldGuideObject dozoGuideObject = null!;

    private OpenWishes Wishes => field ??= new(Guides);

    protected override string Intro => MM407_SoundKey.kr_m_na_145;

    protected override string[] Prompts { get; } = [MM407_SoundKey.kr_mm407_na2_01, MM407_SoundKey.kr_mm407_na2_02];

    Node? IShowsOnCard.OnCard => Node.FindAll<MM407_Flower>(Among.Active).MaxBy(static flower => flower.GetPetalType)?.Node;

    bool IShowsOnCard.IsWorthShowing => Node.FindAll<MM407_Flower>(Among.Active).Any(static flower => flower.GetPetalType >= 0);

    protected override Task Run()
    {
        dozoGuideObject.Cleared += Thank;
        return base.Run();
    }

    protected override string DropSound(PlavoPlacementObject thing, bool isNew) => MM407_SoundKey.mm407_03_smalldrop;

    protected override void OnPlaceObject(PlavoPlacementObject thing, bool isNew)
    {
        if (isNew)
            Wishes.Compare(thing);
        if (isNew && thing.IsAlive)
            thing.Node.Get<PlavoOpenWorldReactionObject>()?.PlayReaction();
        else if (thing.GetObjectType() == (int)EMM407_ObjectType.Veziz)
            Guides.ClearGuide(WishForVeziz);
    }

    /// <summary>Petals don't hang in the air.</summary>
    protected override void OnRefused(Drop drop)
    {
        if (drop.Piece is MM407_Petal)
            SoundLoader.PlayFromKeyIfNotSaying(MM407_SoundKey.GoesOnFlower);
    }

    protected override void Write(PlavoPlacementObject thing, MM407_SaveData record) => record.petalType = (thing as MM407_Flower)?.GetPetalType ?? -1;

    protected override void Read(PlavoPlacementObject thing, MM407_SaveData record)
    {
        if (thing is MM407_Flower flower && FlowerPictures.IsPetal(record.petalType))
            flower.SetPetal(record.petalType);
    }

    /// <summary>Petals belong on a flower that has none.</summary>
    protected override Vector3? BestPlaceFor(int objectType) =>
        FlowerPictures.IsPetal(objectType) ? Node.FindAll<MM407_Flower>().FirstOrDefault(static flower => flower.GetPetalType < 0)?.Heart : null;

    /// <summary>A flower comes first, and then its petals.</summary>
    protected override PlavoObjectSample Choose(PlavoObjectSample[] samples)
    {
        var needsPetals = Node.FindAll<MM407_Flower>().Any(static flower => flower.GetPetalType < 0);
        return Array.Find(samples, sample => FlowerPictures.IsPetal(sample.Next!.ObjectType) == needsPetals) ?? samples[0];
    }

    /// <summary>Beside the flower that is seen best.</summary>
    public Vector3 AmongFlowers()
    {
        var middle = Game.Screen.MainCamera!.Node.Position.X;
        var flower = Node.FindAll<MM407_Flower>().MinBy(flower => MathF.Abs(flower.Node.Position.X - middle));
        return (flower?.Heart ?? new(middle, customShareData.openWorldMap.Ground.Center.Y, 0)) + new Vector3(BesideFlower, 0, 0);
    }

    /// <summary>Once, when the child has been praised.</summary>
    private void Thank()
    {
        dozoGuideObject.Cleared -= Thank;
        Tell().Forget();

        async Task Tell()
        {
            await Pause(1);
            await SoundLoader.Quiet(Visit);
            SoundLoader.PlayFromKey(MM407_SoundKey.kr_mm407_na2_03);
        }
    }
}
