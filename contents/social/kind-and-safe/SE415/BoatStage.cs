namespace Tovana.Contents.Social.SE415.Scripts;

/// <summary>A boat hardly moves, until there are enough friends to row it.</summary>
public sealed class BoatStage : SE415_Stage
{
    private const float TrySeconds = 2.4f, Way = 130, AwaySeconds = 3.2f, Away = 1700, OarHeight = 260;

    public Ride boat = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        Row(hero);
    }

    protected override async Task Try()
    {
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.wave_0);
        await Task.WhenAll(Say(SE415_SoundKey.narr_17), boat.Node.MoveBy(new(Way, 0), TrySeconds).Finished(Visit));
        hero.Feel(Mood.Tired);
        await Say(SE415_SoundKey.narr_18);
    }

    protected override void Join(SkeletonRenderer helper, int number)
    {
        boat.Take(helper.Node, number + 1);
        Row(helper);
    }

    protected override Task Manage()
    {
        hero.Feel(Mood.Glad);
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.wave_1);
        return Task.WhenAll(Say(SE415_SoundKey.narr_20), boat.Node.MoveBy(new(Away, 0), AwaySeconds).Ease(Ease.InQuad).Finished(Visit));
    }

    private static void Row(SkeletonRenderer friend) => friend.Hold(Things.Oar(), OarHeight);
}
