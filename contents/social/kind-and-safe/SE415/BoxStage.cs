namespace Tovana.Contents.Social.SE415.Scripts;

/// <summary>A box is too heavy for one.</summary>
public sealed class BoxStage : SE415_Stage
{
    private const float LookSeconds = 1, RestSeconds = 2, TrySeconds = 2, FallSeconds = 0.3f, LiftSeconds = 0.5f, Up = 60, CarrySeconds = 8, Away = 1500;

    public Node box = null!;

    /// <summary>How far the hero gets with it.</summary>
    public float way;

    // There is only one thing to do.
    public BoxStage() => noReactionGuideInterval = Hesitation.Short;

    protected override Node Goal => box;

    protected override bool AreThere => true;

    protected override async Task Try()
    {
        var ground = box.Position.Y;
        await Pause(LookSeconds);
        var said = Say(SE415_SoundKey.narr_0);
        await Lift(hero);
        await Hear(SE415_SoundKey.walking, Carry(way, TrySeconds, hero));
        await box.MoveYTo(ground, FallSeconds).Ease(Ease.InQuad).Finished(Visit);
        SoundLoader.PlaySfxFromKey(SE415_SoundKey.drop);
        hero.State.PlayOnce("stagger");
        hero.Feel(Mood.Tired);
        await said;
        await Pause(RestSeconds);
        await Say(SE415_SoundKey.narr_2);
    }

    protected override void Join(SkeletonRenderer helper, int number) => helper.State.PlayOnce("greeting");

    protected override async Task Manage()
    {
        hero.Feel(Mood.Glad);
        await Task.WhenAll(Say(SE415_SoundKey.narr_4), Lift(hero, helpers[0]));
        // One still sees them when all is said.
        Carry(Away, CarrySeconds, hero, helpers[0]).Forget();
        await Hear(SE415_SoundKey.leaving, Say(SE415_SoundKey.narr_6));
    }

    /// <summary>Their hands are at the sides of the box.</summary>
    private Task Lift(params SkeletonRenderer[] carriers)
    {
        foreach (var carrier in carriers)
            carrier.State.Set(0, "push", loop: true);
        return box.MoveBy(new(0, Up), LiftSeconds).Finished(Visit);
    }

    private Task Carry(float far, float seconds, params SkeletonRenderer[] carriers)
    {
        foreach (var carrier in carriers)
            carrier.Node.MoveBy(new(far, 0), seconds).Ease(Ease.Linear);
        return box.MoveBy(new(far, 0), seconds).Ease(Ease.Linear).Finished(Visit);
    }
}
