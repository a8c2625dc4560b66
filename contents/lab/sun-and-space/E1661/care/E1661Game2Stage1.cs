namespace Tovana.Contents.Exp.E1661;

/// <summary>The child puts the hose on the tank, and lets the water run.</summary>
public sealed class E1661Game2Stage1 : FennikExpStage
{
    private const int DrinkTrack = 1;
    private const float DrinkSeconds = 3, StartSeconds = 0.5f, RunSeconds = 1.3f, PressSeconds = 0.3f;

    /// <summary>How often the tank pumps as long as the water runs.</summary>
    private const int Strokes = 8;

    public SkeletonRenderer lina = null!;
    public E1661TubeItem tube = null!;
    public DropPlace socket = null!;
    public Node tank = null!, button = null!;
    public ParticleSystem drops = null!;

    protected override void OnCreate()
    {
        tube.Sounds(E1661_SoundKey.Wheel, E1661_SoundKey.Down);
        // Who brings it to the thirsty astronaut hears at once where it has to be first.
        tube.Slipped += static _ => SoundLoader.PlayFromKeyIfNonePlaying(E1661_SoundKey.FindHose);
        WhenTapped(button, () => SoundLoader.PlayFromKey(tube.Place is null ? E1661_SoundKey.TubeFirst : ""));
        StaysHere(tank);
    }

    protected override Func<Storyboard> FirstFilm => StationStory.IsThirsty;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        expShare.EndVideo(0);
        SoundLoader.PlayBgm(E1661_SoundKey.BGM001);
        GiveTask(E1661_SoundKey.FindHose);
        ShowHow();
        await Wait.While(() => tube.Place is null, Visit);
        CloseTurn();
        Hit();
        await Pause(StartSeconds);
        GiveTask(E1661_SoundKey.PressButton);
        button.Pulse();
        await Touch(button);
        SoundLoader.PlaySfxFromKey(E1661_SoundKey.Example);
        button.Pulse(0.84f, PressSeconds);
        await Pause(StartSeconds);
        SoundLoader.PlaySfxFromKey(E1661_SoundKey.Water);
        tank.Pulse(1.025f, (RunSeconds + DrinkSeconds) / Strokes, Strokes);
        await tube.RunWater(RunSeconds, Visit);
        var drink = lina.State.Set(DrinkTrack, "drink");
        // As long as the water runs, the tube is at her mouth.
        drink.TimeScale = drink.Duration / DrinkSeconds;
        SoundLoader.PlaySfxFromKey(E1661_SoundKey.Sip);
        await Pause(DrinkSeconds);
        lina.State.SetEmpty(DrinkTrack);
        drops.PlayOnce(lina.Bone("hand").Position);
        await Say(E1661_SoundKey.Drinks);
        CompleteStage();
    }
}
