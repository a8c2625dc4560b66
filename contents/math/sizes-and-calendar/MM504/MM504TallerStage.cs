namespace Tovana.Contents.Math.MM504.Scripts;

/// <summary>Two friends water their sunflowers, and the child touches the taller one.</summary>
public sealed class MM504TallerStage : StageBase
{
    private const float CanHeight = 90, StepSeconds = 1;

    /// <summary>Where the spout of a can is, seen from whoever holds it, and how steeply the water leaves it.</summary>
    private static readonly Vector2 s_spout = new(112, 92);
    private const float Steepness = 55;

    /// <summary>The taller one, and the other.</summary>
    public GrowingPlant tall = null!, small = null!;

    /// <summary>The key of the task.</summary>
    public string task = "";

    private IEnumerable<SkeletonRenderer> Friends => Node.FindAll<SkeletonRenderer>();

    protected override async Task Run()
    {
        foreach (var plant in new[] { tall, small })
            plant.Popped += static () => SoundLoader.PlaySfxFromKey(MM504_SoundKey.Grow);
        foreach (var friend in Friends)
        {
            // Its spout looks at the flower.
            friend.Skeleton.ScaleX = -MathF.Sign(friend.Node.Position.X);
            friend.Hold(Things.WateringCan(Colors.Blue), CanHeight);
        }
        await Task.WhenAll(Say(MM504_SoundKey.Stage2_Narration9), Water().Heard(MM504_SoundKey.Pour));
        foreach (var friend in Friends)
            friend.Hold(null);
        BeginTask(task);
        foreach (var plant in new[] { tall, small })
            plant.Node.Pulse(length: 1, times: 3);
        await Find([tall.Node, small.Node], right: tall.Node, why: MM504_SoundKey.Stage5_Narration2, react: _ => Regret());
        SoundLoader.PlaySfxFromKey(MM504_SoundKey.Success);
        FriendOf(tall).State.PlayOnce("greeting");
        await Pause(1);
        tall.Node.Pulse(length: 1, times: 2);
        small.Node.Pulse(length: 1, times: 2).After(2);
        await Say(MM504_SoundKey.Stage2_Narration7);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MM504_SoundKey.StageClear);
        await Pause(1);
        CompleteStage();
    }

    private void Regret()
    {
        SoundLoader.PlaySfxFromKey(MM504_SoundKey.BlockFail);
        foreach (var friend in Friends)
            friend.State.PlayOnce("wrong");
        SwellForHelp(tall.Node);
    }

    private async Task Water()
    {
        var streams = Friends.Select(Pour).ToArray();
        await Pause(StepSeconds);
        await Task.WhenAll(tall.GrowTo(PlantKind.Steps, StepSeconds), small.GrowTo(PlantKind.Steps - 2, StepSeconds));
        Array.ForEach(streams, static stream => stream.Stop());
    }

    /// <summary>From the can into the bed.</summary>
    private ParticleSystem Pour(SkeletonRenderer friend)
    {
        var side = MathF.Sign(friend.Node.Position.X);
        var stream = Particles.Sprinkler with { Direction = 90 + (side * (90 - Steepness)), Spread = 10, Speed = (430, 480), Life = 0.53f, Area = default };
        var water = Node.Effect(stream, at: friend.Node.LocalPosition.AsVector2() + new Vector2(-side * s_spout.X, s_spout.Y), order: 12);
        water.PlayOnce();
        return water;
    }

    private SkeletonRenderer FriendOf(GrowingPlant plant) => Friends.MinBy(friend => Vector3.Distance(friend.Node.Position, plant.Node.Position))!;
}
