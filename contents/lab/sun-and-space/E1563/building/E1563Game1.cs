namespace Tovana.Contents.Exp.E1563;

/// <summary>The child puts the four parts of the machine onto the mast.</summary>
public sealed class E1563Game1 : PartStage
{
    private const float JoySeconds = 1, LookSeconds = 1, BreathSeconds = 0.5f;

    public SkeletonRenderer bimo = null!, dozo = null!;
    public IReadOnlyList<SkeletonRenderer> frogs = [];

    protected override PartSounds Sounds { get; } = new(E1563_SoundKey.MapTile, E1563_SoundKey.Reset, E1563_SoundKey.Wheel, E1563_SoundKey.GameClear);

    protected override float BreakSeconds => 2;

    protected override float SeeSeconds => 1;

    protected override Task Come() => Task.CompletedTask;

    protected override async Task Enjoy()
    {
        await Pause(LookSeconds);
        await Say(smile);
        await Pause(BreathSeconds);
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        Node.Effect(Particles.Clear).PlayOnce();
        foreach (var friend in frogs.Append(hero).Append(bimo).Append(dozo))
            friend.State.Set(0, "dance", loop: true);
        await Say(E1563_SoundKey.Bimo6);
        await Say(E1563_SoundKey.Dozo1);
        await Pause(JoySeconds);
    }
}
