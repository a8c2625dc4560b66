namespace Tovana.Contents.Math.MM404;

/// <summary>A field of snow.</summary>
public sealed class MM404_Stage : BuildingStage
{
    private const float ShortRide = 350, OverFeet = 90;

    /// <summary>Whose wish is to be carried about.</summary>
    public MM404_Object vezo = null!;

    public MM404_BimosSkinController bimo = null!;

    private OpenWishes Wishes => field ??= new(Guides);

    protected override string Intro => MM404_SoundKey.kr_m_na_151;

    protected override string[] Prompts { get; } = [MM404_SoundKey.kr_mm404_na2_01, MM404_SoundKey.kr_mm404_na2_02];

    protected override string[] Praise { get; } = [MM404_SoundKey.kr_math_na_47_b, MM404_SoundKey.kr_math_na_45_a];

    protected override string NotForFriends => MM404_SoundKey.NotForFriends;

    protected override string DropSound(PlavoPlacementObject thing, bool isNew) => thing switch
    {
        FigurePart => "",
        MM404_Object { objectType: <= EMM404_ObjectType.MiniSnowman2 } => MM404_SoundKey.mm404_02_snowdrop,
        _ => MM404_SoundKey.mm404_03_snowdrophard,
    };

    protected override void OnPlaceObject(PlavoPlacementObject thing, bool isNew)
    {
        if (thing == vezo)
            Guides.ClearGuide(Guides.guides.IndexOf(vezo.Node.Get<PlavoOpenWorldGuideObject>()!));
        if (isNew && WhoWantsOther(thing) is { } friend)
            AskAgain(friend).Forget();
    }

    protected override Vector3? BestPlaceFor(int objectType) => base.BestPlaceFor(objectType) ?? (SnowParts.IsHat(objectType) ? bimo.Head : null);

    protected override void Write(PlavoPlacementObject thing, BuiltThing record)
    {
        base.Write(thing, record);
        if (thing.Node == bimo.Node && bimo.CurrentSkin > 0)
            record.parts = [bimo.CurrentSkin];
    }

    protected override void Read(PlavoPlacementObject thing, BuiltThing record)
    {
        base.Read(thing, record);
        if (thing.Node == bimo.Node && record.parts.Length > 0 && looks.TryGetValue(record.parts[0], out var hat))
            bimo.SetupSkin(hat, isGiven: false);
    }

    /// <summary>Who is nearest of those who wish for a snowman, if this is one, and too big or too small for whoever still waits.</summary>
    private PlavoOpenWorldGuideObject? WhoWantsOther(PlavoPlacementObject thing)
    {
        var friends = Guides.guides.FindAll(static guide => guide.wish((int)EMM404_ObjectType.MiniSnowman1) || guide.wish((int)EMM404_ObjectType.Snowman1));
        return friends.Exists(guide => guide.wish(thing.GetObjectType()))
            && friends.MinBy(guide => MathF.Abs(guide.Node.Position.X - thing.Node.Position.X)) is { GuideState: EGuideState.Mark } friend && !friend.wish(thing.GetObjectType()) ? friend : null;
    }

    private async Task AskAgain(PlavoOpenWorldGuideObject friend)
    {
        await SoundLoader.Quiet(Visit);
        if (friend.GuideState == EGuideState.Mark && Interact!.CanInteract)
            Wishes.Remind(friend, MM404_SoundKey.kr_mm404_na2_01);
    }

    /// <summary>Carrying Vezo a little way.</summary>
    public Move? CarryVezo()
    {
        var from = vezo.Node.Position;
        var to = from + new Vector3(from.X < 0 ? ShortRide : -ShortRide, OverFeet, 0);
        return Bring(vezo, () => to);
    }
}
