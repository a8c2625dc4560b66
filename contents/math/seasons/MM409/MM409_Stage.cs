namespace Tovana.Contents.Math.MM409;

/// <summary>A field in autumn.</summary>
public sealed class MM409_Stage : BuildingStage
{
    private const int WishForSky = 0, WishForLeaves = 2;

    public ChangingSky sky = null!;
    public MM409_TreeReaction treeReaction = null!;

    protected override string Intro => MM409_SoundKey.kr_math_na_28_b;

    protected override string[] Prompts { get; } = [MM409_SoundKey.kr_math_na_29_b, MM409_SoundKey.kr_math_na_31_b];

    protected override string[] Praise { get; } = [MM409_SoundKey.kr_math_na_30_b];

    protected override string NotForFriends => MM409_SoundKey.NotForFriends;

    protected override Task Run()
    {
        sky.ChangeState += () => Guides.ClearGuide(WishForSky);
        treeReaction.Reaction += () => Guides.ClearGuide(WishForLeaves);
        return base.Run();
    }

    /// <summary>First the child looks at the field, and hears why it needs scarecrows.</summary>
    protected override async Task Introduce()
    {
        foreach (var line in new[] { MM409_SoundKey.kr_m_na_150_01, Intro })
        {
            await Pause(1);
            // Somebody may tell a wish meanwhile.
            await SoundLoader.Quiet(Visit);
            if (!HasBegun)
                await Say(line);
        }
    }

    protected override string DropSound(PlavoPlacementObject thing, bool isNew) => isNew ? MM409_SoundKey.mm409_03_smalldrop : MM409_SoundKey.mm409_02_drop;
}
